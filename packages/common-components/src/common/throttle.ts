/** Lets a call through once more than `wait` milliseconds have passed since the last one. The others are dropped. */
export function throttle<Args extends unknown[]>(action: (...args: Args) => unknown, wait = 500) {
  let last: number | undefined;
  return function (this: unknown, ...args: Args): void {
    // Not `Date.now()`, which jumps when the user changes the phone's clock.
    const now = performance.now();
    if (last !== undefined && now - last <= wait) return;
    last = now;
    action.apply(this, args);
  };
}
