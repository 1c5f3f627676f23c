import { nodeRequest } from '../../../core/server/clients';

/** What an appeal is made against. */
export interface Appealed {
  bmsItemId?: number | string;
}

interface Appeal extends Appealed {
  /** The disputed loss. */
  adjustQuality: string;
  adjustReason: string;
}

/** The path is assumed: the platform has yet to name the call. */
export const sendAppeal = (data: Appeal) =>
  nodeRequest({ url: '/bills/chargeReceipts/appeal', method: 'POST', data: { ...data } });
