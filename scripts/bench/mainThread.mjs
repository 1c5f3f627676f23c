// What a page costs its main thread. A trace counts the thread's own time, so that a busy machine changes
// little: the ratio of two pages stays, where their wall times swing by two.

const categories = ['disabled-by-default-devtools.timeline', 'blink.user_timing'];

/**
 * For the browser: a watched page reads its scripts a second time where their errors and timers want a place in
 * the source, which no visitor's page does. Noted with the first reading, the places cost it nothing.
 */
export const unwatched = '--js-flags=--no-enable-lazy-source-positions';

/** Runs in the page: marks the moment at which a text stands on it and has been painted, and says so. */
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

/** Milliseconds that the page's main thread works until the mark `name`, or from the mark `from` to it. */
export async function mainThreadTime(browser, page, name, work, from) {
  // Asking the page itself would run the browser tool's own scripts in the time that is measured.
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
