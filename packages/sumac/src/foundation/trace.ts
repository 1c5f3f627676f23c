/** Writes to the debug log, which helps to tune gestures. Released apps write nothing. */
export function trace(...facts: unknown[]): void {
  if (__DEV__) console.debug(...facts);
}
