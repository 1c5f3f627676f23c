import type { Page } from '@playwright/test';

/** A browser has no on-screen keyboard of its own here: text fields now open one that covers the page's end. */
export const withKeyboard = (page: Page, height: number) =>
  page.addInitScript(covered => {
    const own = Object.getOwnPropertyDescriptor(VisualViewport.prototype, 'height')!;
    Object.defineProperty(VisualViewport.prototype, 'height', {
      get() {
        const isTyping = document.activeElement?.matches('input, textarea');
        return own.get!.call(this) - (isTyping ? covered : 0);
      },
    });
  }, height);
