const first = (text: string, part: RegExp) => part.exec(text)?.[1] ?? null;

/** The parts of an address. Callers rely on a path without slashes, and on values that are not decoded. */
export function parseUrl(url: string) {
  const text = `${url} `;
  const query = first(text, /\?([^#/\s]+)/);
  return {
    protocol: first(text, /^(.*):\/\//s),
    host: first(text, /:\/\/([^?#\s/]+)/),
    path: first(text, /\w(\/[^?#\s]*)/)?.replaceAll('/', '') ?? null,
    query:
      query === null
        ? null
        : (Object.fromEntries(query.split('&').map(pair => pair.split('='))) as Record<
            string,
            string | undefined
          >),
    hash: first(text, /#(\w+) $/),
  };
}
