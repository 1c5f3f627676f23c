import { api } from '../../core/server/api';
import { accepted } from '../../core/server/envelope';

export interface PlatformMessage {
  id: number;
  title?: string;
  content?: string;
  publishDateStr?: string;
  /** The web page with the details. */
  url?: string;
  /** Set once the message has been read. */
  passportId?: number | string | null;
}

export const fetchMessages = (page: number) =>
  accepted(api.handMsgList<{ rows?: PlatformMessage[] }>({ page, pageSize: 20 }));

export const markRead = (id: number) => api.readForceMsg({ msgIds: id });
