import { createHash } from 'node:crypto';

const isNumeric = (text: string) => !Number.isNaN(Number(text));
const fold = (text: string) => (isNumeric(text) ? text : text.toLowerCase());

/** Every value with its field name, in the order of the fields. */
function* walk(value: unknown, name = ''): Generator<[string, string]> {
  if (value === null || value === undefined) return;
  if (typeof value !== 'object') yield [name, fold(String(value))];
  else if (Array.isArray(value)) for (const item of value) yield* walk(item, name);
  else for (const [key, inner] of Object.entries(value)) yield* walk(inner, key);
}

/** Computes a body's digest again from the fields that arrived. */
export function isSigned(body: Record<string, unknown>, salts: string[], now = Date.now()): boolean {
  const { sign, file: _file, files: _files, ...fields } = body;
  const [digest, index, time] = String(sign ?? '').split(',');
  const salt = salts[Number(index)];
  if (!salt || Math.abs(now - Number(time)) > 10 * 60_000) return false;

  const counted: Record<string, unknown> = { ...fields, salt_index: Number(index), time_stamp: Number(time) };
  const sorted = Object.fromEntries(
    Object.keys(counted)
      .sort()
      .map(name => [name, counted[name]]),
  );
  const texts = new Map<string, string[]>();
  for (const [name, text] of walk(sorted)) {
    // Looks up the original name but stores the lower-case one, so with capitals only the last value counts.
    const before = texts.get(name) ?? [];
    texts.set(fold(name), [...before, text]);
  }
  const line = [...texts].map(([name, values]) => `${name}=${values.sort().join('-')}`).join('&');
  return (
    createHash('md5')
      .update(line + salt)
      .digest('hex') === digest
  );
}
