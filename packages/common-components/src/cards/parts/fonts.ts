import settings from '@supplier/settings';

/** This font comes with the native app. */
export const displayFont = settings.displayFont;
