export { GridAttentionQuotas } from './AttentionQuota';
export { DGridQuotas } from './DGridQuotas';
export { GridQuotas } from './GridQuotas';
export { Quotas } from './Quotas';
export { QuotaHorizontal } from './quotaLayoutsIndex';
export { GridStoreQuotas, StoreQuota } from './StoreQuota';
