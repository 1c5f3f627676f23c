import type { ScreenProps } from '@zv/host';
import { StarLens } from './features/figures/StarLens';
import { later } from './LaterPage';

const Complaints = later('用户反馈');

/** The dashboard with its third page, which is another feature's. */
export const StarLensPage = (props: ScreenProps) => <StarLens {...props} Complaints={Complaints as never} />;
