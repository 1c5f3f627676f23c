import type { Handlers } from '../call';
import { grantUpload } from '../uploads';

export const supplier: Handlers = {
  '/public/getOssToken': ({ world }) => ({ ossAuth: grantUpload(world) }),
};
