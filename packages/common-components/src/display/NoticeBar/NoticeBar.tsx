import { NoticeBar as KitNoticeBar } from '@zvrn/sumac/newer';
import { wrapKitControl } from '../../theme/wrapKitControl';

/** A strip with a notice, which runs when it is too long. */
export const NoticeBar = wrapKitControl(KitNoticeBar);
