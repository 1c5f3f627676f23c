/** Resolves after the next paint. Work that a phone does in parallel waits for it. */
export const painted = () => new Promise<void>(done => requestAnimationFrame(() => setTimeout(done, 0)));
