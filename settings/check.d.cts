/*
 * Gives TypeScript the types of the two functions in `check.cjs`.
 */
import type { Settings } from './Settings';

export function settingsFile(name?: string): { file: string; settings: Settings };
export function faults(settings: unknown): string[];
