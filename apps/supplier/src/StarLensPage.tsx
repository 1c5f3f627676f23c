import type { ScreenProps } from '@zv/host';
import { ComplaintStatistics } from './features/complaints/ComplaintStatistics';
import { StarLens } from './features/figures/StarLens';

/** The dashboard. Its third page is passed in, since features don't import each other. */
export const StarLensPage = (props: ScreenProps) => <StarLens {...props} Complaints={ComplaintStatistics} />;
