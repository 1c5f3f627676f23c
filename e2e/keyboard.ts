import type { Page } from '@playwright/test';

/** Simulates an on-screen keyboard of this height, which opens for each text field. */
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
