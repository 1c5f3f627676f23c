/** The answer if it is a list, otherwise an empty list. */
export const listOf = <Row>(answer: unknown): Row[] => (Array.isArray(answer) ? answer : []);

/** The original lengths of lists from which null entries were removed. */
const counts = new WeakMap<readonly unknown[], number>();

/** The number of rows that the server sent, null ones included. It tells whether a page is the last one. */
export const countSent = (rows: readonly unknown[]): number => counts.get(rows) ?? rows.length;

/**
 * Removes the null entries that servers sometimes send in lists of records. Lists of figures and texts keep
 * theirs, since another list may match them by index.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  if (Array.isArray(answer) && answer.includes(null) && answer.every(entry => typeof entry === 'object')) {
    counts.set(answer, answer.length);
    while (answer.includes(null)) answer.splice(answer.indexOf(null), 1);
  }
  for (const part of Object.values(answer)) withoutNulls(part);
  return answer;
}
