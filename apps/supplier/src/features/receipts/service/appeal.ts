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

/** The platform hasn't named this call, so its path is assumed. */
export const sendAppeal = (data: Appeal) =>
  nodeRequest({ url: '/bills/chargeReceipts/appeal', method: 'POST', data: { ...data } });
