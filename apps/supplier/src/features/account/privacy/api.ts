import { api } from '../../../core/server/api';
import { accepted } from '../../../core/server/envelope';

/** The key for downloading the user's personal data. */
export const fetchDownloadKey = async (): Promise<string | undefined> =>
  (await accepted(api.downloadSupplierInfo<{ url?: string }>()))?.url;
