/** Whatever is no list counts as an empty one. */
export const listOf = <Row>(answer: unknown): Row[] => (Array.isArray(answer) ? answer : []);

/** How many entries lists have come with that held null ones. */
const counts = new WeakMap<readonly unknown[], number>();

/** As many as the server has sent, which tells whether a page is the last one. */
export const countSent = (rows: readonly unknown[]): number => counts.get(rows) ?? rows.length;

/**
 * Servers also send null among the records of a list: it is taken out of every list in an answer. Figures and texts keep their
 * places, since another list may go with them.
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
