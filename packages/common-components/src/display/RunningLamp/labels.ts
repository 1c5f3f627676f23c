export type LampItem = string | { label?: string };

export const labelOf = (item: LampItem): string => (typeof item === 'string' ? item : (item.label ?? ''));

/** Extra room for a text in a row that is only as high as its letters, because phones clip it otherwise. */
export const outOfRow = { marginVertical: -6 };

/** How far a text may move during a press. With less, the phone would cancel the press. */
export const farthest = 10_000;
