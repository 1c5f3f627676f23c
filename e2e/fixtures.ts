import { expect, type FrameLocator, type Page, test as plain } from '@playwright/test';

export * from '@playwright/test';

/** Short messages go by themselves, and a test may look only once a second: the page itself keeps their words. */
const keepMessages = () => {
  const told = new Set<string>();
  new MutationObserver(() => {
    for (const message of document.querySelectorAll('[role="alert"]')) told.add(message.textContent);
    document.documentElement?.setAttribute('data-told', [...told].join('\n'));
  }).observe(document, { childList: true, subtree: true });
};

/** Waits until a phone has shown a message, be it gone again: at any time since the page was loaded. */
export const hasTold = (phone: Page | FrameLocator, message: string) =>
  expect(phone.locator('html')).toHaveAttribute('data-told', new RegExp(message));

/** Fails, too, when anything on a page throws: the same error ends a released app. */
export const test = plain.extend<{ noErrors: undefined }>({
  context: async ({ context }, use) => {
    await context.addInitScript(keepMessages);
    await use(context);
  },
  noErrors: [
    async ({ context }, use) => {
      const thrown: unknown[] = [];
      context.on('weberror', error => thrown.push(error.error()));
      await use(undefined);
      expect(thrown, 'errors thrown on the page').toEqual([]);
    },
    { auto: true },
  ],
});
