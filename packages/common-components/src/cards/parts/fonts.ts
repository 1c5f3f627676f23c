import settings from '@supplier/settings';

/** Carried by the native app. */
export const displayFont = settings.displayFont;
