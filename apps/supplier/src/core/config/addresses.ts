import { envConfig } from './environment';

/** Where a picture is: the server keeps a file's id or path, and sometimes a whole address. None has none. */
export const pictureUrl = (picture?: string | null): string => {
  if (!picture) return '';
  return picture.startsWith('http') ? picture : envConfig.IMAGE_URL + picture;
};

/** Addresses come from banners and messages: only pages of the web are opened, never scripts or local files. */
export const isWebAddress = (url: unknown): url is string =>
  typeof url === 'string' && /^https?:\/\//i.test(url);
