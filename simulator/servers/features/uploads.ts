import { Refusal } from '../call';
import type { OpenHandlers } from '../jsonApis';
import { grantUpload } from '../uploads';

/** Applicants send pictures before they have an account: it is enough that somebody has signed in on the phone. */
export const open: OpenHandlers = {
  '/public/getOssToken': world => {
    if (world.tickets.size === 0) throw new Refusal('登录已过期，请重新登录', 8014);
    return { ossAuth: grantUpload(world) };
  },
};
