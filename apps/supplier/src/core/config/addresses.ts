import { envConfig } from './environment';

/** The address of a server's picture. The server sends a file's id or path, and sometimes a full address. */
export const pictureUrl = (picture?: string | null): string => {
  if (!picture) return '';
  return picture.startsWith('http') ? picture : envConfig.IMAGE_URL + picture;
};

/** Banners and messages contain addresses. Only web pages may be opened, never scripts or local files. */
export const isWebAddress = (url: unknown): url is string =>
  typeof url === 'string' && /^https?:\/\//i.test(url);
