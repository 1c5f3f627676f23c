import { useState } from 'react';
import { makeLatest } from '../core/server/makeLatest';

/** `makeLatest` for a screen's own requests. */
export const useLatest = () => useState(makeLatest)[0];
