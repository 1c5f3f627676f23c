/** Once what has been drawn so far can be seen: for work that a phone does beside the drawing, and a page in turn. */
export const painted = () => new Promise<void>(done => requestAnimationFrame(() => setTimeout(done, 0)));
