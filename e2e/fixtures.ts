import { expect, type FrameLocator, type Page, test as plain } from '@playwright/test';

export * from '@playwright/test';

/** Saves all short messages in the page, because they disappear before a slow test can see them. */
const keepMessages = () => {
  const told = new Set<string>();
  new MutationObserver(() => {
    for (const message of document.querySelectorAll('[role="alert"]')) told.add(message.textContent);
    document.documentElement?.setAttribute('data-told', [...told].join('\n'));
  }).observe(document, { childList: true, subtree: true });
};

/** Waits until the phone has shown a message at any time since the page was loaded. */
export const hasTold = (phone: Page | FrameLocator, message: string) =>
  expect(phone.locator('html')).toHaveAttribute('data-told', new RegExp(message));

/** Also fails if a page throws an error, because the same error would crash a released app. */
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
