import { api } from '../../core/server/api';
import { accepted } from '../../core/server/envelope';

export interface FeedbackRecord {
  id: number;
  opinion?: string;
  userSolution?: string;
  /** When it was sent, in Unix seconds. */
  cT?: number;
  /** 1 to 4. */
  status?: number;
  /** The platform's answer. */
  remark?: string;
}

/** Resolves with the server's message, or with `undefined` after a refusal. */
export const submitFeedback = (opinion: string, userSolution: string) =>
  accepted(api.submitCEOFeedback<{ msg?: string }>({ opinion, userSolution }));

export const fetchFeedbackHistory = (page: number) =>
  accepted(api.getCEOFeedbackHistory<FeedbackRecord[]>({ page, pageSize: 20 }));
