import { CellGroup as KitCellGroup } from '@zvrn/sumac/newer';
import { wrapKitControl } from '../../theme/wrapKitControl';

/** Cells with a line between each two. */
export const CellGroup = wrapKitControl(KitCellGroup);
