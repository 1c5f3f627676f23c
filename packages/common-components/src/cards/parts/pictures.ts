import settings from '@supplier/settings';

/** What cards show where a record brings no picture of its own. */
export const pictures = settings.cardPictures;
