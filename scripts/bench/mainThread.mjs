// Measures the work of a page's main thread with a trace. Unlike the elapsed time, it hardly changes on a
// busy machine.

const categories = ['disabled-by-default-devtools.timeline', 'blink.user_timing'];

/**
 * A browser flag. Without it, the trace makes the browser parse scripts twice to find source positions, which
 * a normal visit doesn't.
 */
export const unwatched = '--js-flags=--no-enable-lazy-source-positions';

/** Runs in the page: sets a mark when a text has been painted, and logs the mark's name. */
export function markWhenShown({ text, name }) {
  const mark = () =>
    requestAnimationFrame(() =>
      setTimeout(() => {
        performance.mark(name);
        console.debug(name);
      }),
    );
  const isShown = () => document.body?.textContent.includes(text);
  if (isShown()) return mark();
  const observer = new MutationObserver(() => {
    if (!isShown()) return;
    observer.disconnect();
    mark();
  });
  observer.observe(document, { childList: true, subtree: true });
}

/**
 * How many milliseconds the page's main thread works until the mark `name`, from the start or from the mark
 * `from`.
 */
export async function mainThreadTime(browser, page, name, work, from) {
  // Waits for the log, because a query in the page would run scripts during the measurement.
  const marked = page.waitForEvent('console', message => message.text() === name);
  await browser.startTracing(page, { categories });
  await work();
  await marked;
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString());
  const end = traceEvents.find(event => event.name === name);
  const start = from ? traceEvents.find(event => event.name === from).ts : 0;
  return traceEvents
    .filter(
      ({ name, pid, tid, ts }) =>
        name === 'RunTask' && pid === end.pid && tid === end.tid && ts >= start && ts < end.ts,
    )
    .reduce((sum, { tdur = 0 }) => sum + tdur / 1000, 0);
}
