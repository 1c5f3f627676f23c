/** For the `Uploader` of a scanned document: sharp enough to read its stamp. */
export const documentPicture = {
  maxSize: 2048,
  limit: 10_240,
  supportRule: ['jpg', 'bmp', 'jpeg', 'png'],
};
