/** In milliseconds: nobody waits longer for what has to be known before something can be sent. */
const longest = 8000;

/** The answer, or a failure once the user has waited long enough: a phone without reception may look for ever. */
export function inTime<Answer>(search: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), longest);
  });
  return Promise.race([search, limit]).finally(() => clearTimeout(timer));
}
