import { expect, test as plain } from '@playwright/test';

export * from '@playwright/test';

/** Fails, too, when anything on a page throws: the same error ends a released app. */
export const test = plain.extend<{ noErrors: undefined }>({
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
