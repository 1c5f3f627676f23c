/** A line in the debug log, for whoever tunes a gesture; released apps stay silent. */
export function trace(...facts: unknown[]): void {
  if (__DEV__) console.debug(...facts);
}
