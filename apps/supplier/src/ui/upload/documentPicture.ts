import { screenWidth } from '@zv/app-theme';

/** For the `Uploader` of a scanned document: as wide as the page, and sharp enough to read its stamp. */
export const documentPicture = {
  width: screenWidth - 40,
  maxSize: 2048,
  limit: 10_240,
  supportRule: ['jpg', 'bmp', 'jpeg', 'png'],
};
