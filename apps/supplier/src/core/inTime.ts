/** In milliseconds. */
const longest = 8000;

/**
 * The answer, or a failure after 8 seconds. Some answers never come, such as the position of a phone without
 * reception.
 */
export function inTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), longest);
  });
  return Promise.race([answer, limit]).finally(() => clearTimeout(timer));
}
