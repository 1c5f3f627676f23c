import { Refusal } from '../call';
import type { OpenHandlers } from '../jsonApis';
import { grantUpload } from '../uploads';

/** Applicants upload pictures before they have an account, so a signed-in passport is enough. */
export const open: OpenHandlers = {
  '/public/getOssToken': world => {
    if (world.tickets.size === 0) throw new Refusal('登录已过期，请重新登录', 8014);
    return { ossAuth: grantUpload(world) };
  },
};
