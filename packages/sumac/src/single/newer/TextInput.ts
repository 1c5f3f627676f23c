/*
 * Binds the text input to the newer release, so `useRelease` inside it returns `newer`.
 */
import { bindRelease } from '../../foundation/release';
import { newer } from '../../releases';
import { TextInput as Shared } from '../../TextInput/TextInput';

export const TextInput = bindRelease(newer)(Shared);
