/** JSON on lines of its own, four spaces a level. */
export function formatJson(json: string): string {
  let level = 0;
  const line = () => `\n${' '.repeat(4 * level)}`;
  const write = (token: string) => {
    if (token === '{' || token === '[') {
      level += 1;
      return token + line();
    }
    if (token === '}' || token === ']') {
      level = Math.max(0, level - 1);
      return line() + token;
    }
    if (token === ',') return token + line();
    if (token === ':') return ': ';
    return /^\s$/.test(token) ? '' : token;
  };
  // Matches a string at once, with its escaped quotes, and everything else character by character.
  return json.replace(/\\[\\"]|"(?:\\.|[^"\\])*"?|./gs, write);
}
