/** How one key of a record is edited. */
export interface KeyConfig {
  /** "object": the text is read as JSON. */
  type?: 'enum' | 'switch' | 'object';
  title?: string;
  hint?: string;
  enumList?: readonly string[];
}

export type Config = Readonly<Record<string, KeyConfig | undefined>>;
export type Values = Readonly<Record<string, unknown>>;

/** The record as it is edited: objects and numbers as texts. */
export const editable = (value: Values): Values =>
  Object.fromEntries(
    Object.entries(value).map(([key, given]) => {
      if (typeof given === 'object') return [key, JSON.stringify(given)];
      return [key, typeof given === 'number' ? String(given) : given];
    }),
  );

export function rowKind(given: unknown, config?: KeyConfig): 'choice' | 'switch' | 'text' {
  if (config?.type === 'enum') return 'choice';
  return typeof given === 'boolean' || config?.type === 'switch' ? 'switch' : 'text';
}

export const isOn = (edited: unknown) => edited !== 'false' && !!edited;

/**
 * Converts an edited value back to its original type. Throws if the text isn't valid JSON where it should be.
 */
export function readBack(edited: unknown, given: unknown, config?: KeyConfig): unknown {
  if (config?.type && config.type !== 'object') return edited;
  if (config?.type === 'object' || typeof given === 'object') return JSON.parse(String(edited));
  if (typeof given === 'boolean') return isOn(edited);
  return typeof given === 'number' ? Number(edited) : edited;
}

export function isReadable(edited: unknown, given: unknown, config?: KeyConfig): boolean {
  try {
    readBack(edited, given, config);
    return true;
  } catch {
    return false;
  }
}

/** The whole record with the original types; undefined while one of the texts can't be read. */
export function resultOf(edited: Values, given: Values, config: Config): Record<string, unknown> | undefined {
  const keys = Object.keys(edited);
  if (!keys.every(key => isReadable(edited[key], given[key], config[key]))) return undefined;
  return Object.fromEntries(keys.map(key => [key, readBack(edited[key], given[key], config[key])]));
}
