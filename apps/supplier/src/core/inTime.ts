/** In milliseconds. */
const longest = 8000;

/**
 * The answer, or a failure after 8 seconds: a phone without reception may search for its position for ever.
 */
export function inTime<Answer>(search: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), longest);
  });
  return Promise.race([search, limit]).finally(() => clearTimeout(timer));
}
