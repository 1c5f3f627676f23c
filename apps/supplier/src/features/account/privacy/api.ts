import { api } from '../../../core/server/api';
import { accepted } from '../../../core/server/envelope';

/** The key to the download of what the platform holds about the user. */
export const fetchDownloadKey = async (): Promise<string | undefined> =>
  (await accepted(api.downloadSupplierInfo<{ url?: string }>()))?.url;
