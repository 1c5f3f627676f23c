export type LampItem = string | { label?: string };

export const labelOf = (item: LampItem): string => (typeof item === 'string' ? item : (item.label ?? ''));
