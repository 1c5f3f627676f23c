export { ProgressQuota } from './ProgressQuota';
export { QuotaHorizontal, QuotaVertical1, QuotaVertical2 } from './TextQuota';
