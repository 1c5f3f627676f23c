import type { ScreenProps } from '@zv/host';
import { ComplaintStatistics } from './features/complaints/ComplaintStatistics';
import { StarLens } from './features/figures/StarLens';

/** The dashboard with its third page, which is another feature's. */
export const StarLensPage = (props: ScreenProps) => <StarLens {...props} Complaints={ComplaintStatistics} />;
