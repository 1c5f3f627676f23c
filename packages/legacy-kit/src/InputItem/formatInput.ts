export type InputType = 'text' | 'number' | 'integer' | 'bankCard' | 'phone' | 'password' | (string & {});

interface Formatted {
  /** The text that the field shows. */
  text: string;
  /** The digits without blanks, for cards and phone numbers. */
  raw: string;
}

const phoneDigits = 11;
const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Types whose digits are shown in groups, with blanks between them. */
const grouped: Record<string, { limit: (maxLength?: number) => number; group: (digits: string) => string }> =
  {
    bankCard: {
      limit: maxLength => (maxLength && maxLength > 0 ? maxLength : Number.POSITIVE_INFINITY),
      group: digits => digits.replace(/(\d{4})(?=\d)/g, '$1 '),
    },
    phone: {
      limit: maxLength => Math.min(phoneDigits, maxLength && maxLength > 0 ? maxLength : phoneDigits),
      group: digits => digits.replace(/^(\d{3})(\d{1,4})(\d*)$/, '$1 $2 $3').trimEnd(),
    },
  };

export function formatInput(type: InputType, typed: string, maxLength?: number): Formatted {
  const text = typed.trim() === '' ? '' : typed;
  const rule = Object.hasOwn(grouped, type) ? grouped[type] : undefined;
  if (rule) {
    const raw = digitsOf(text).slice(0, rule.limit(maxLength));
    return { text: rule.group(raw), raw };
  }
  return { text: type === 'integer' ? digitsOf(text) : text, raw: '' };
}

/** The length of the longest text in the field. `maxLength` counts digits only, so the blanks are added. */
export function fieldLength(type: InputType, maxLength?: number): number | undefined {
  const rule = Object.hasOwn(grouped, type) ? grouped[type] : undefined;
  if (!rule || !maxLength || maxLength <= 0) return maxLength;
  return rule.group('0'.repeat(rule.limit(maxLength))).length;
}

/**
 * Where the cursor belongs after the blanks have moved: behind the same number of digits. Undefined at the
 * end of the text, where the field puts it by itself.
 */
export function cursorAfter(before: string, typed: string, shown: string): number | undefined {
  const shorter = Math.min(before.length, typed.length);
  let same = 0;
  while (same < shorter && before[same] === typed[same]) same += 1;
  let behind = 0;
  while (behind < shorter - same && before.at(-1 - behind) === typed.at(-1 - behind)) behind += 1;

  let digits = digitsOf(typed.slice(typed.length - behind)).length;
  if (digits === 0) return undefined;
  let at = shown.length;
  for (; digits > 0 && at > 0; at -= 1) if (/\d/.test(shown[at - 1]!)) digits -= 1;
  return at;
}
