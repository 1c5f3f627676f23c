export type LampItem = string | { label?: string };

export const labelOf = (item: LampItem): string => (typeof item === 'string' ? item : (item.label ?? ''));

/** Lets a text stick out of a row that is as high as its letters: a phone cuts off what has no room. */
export const outOfRow = { marginVertical: -6 };

/** How far a text may have run from where its run began: a phone measures there whether a finger is still on it. */
export const farthest = 10_000;
