import { words } from '../../core/format/words';
import type { DistributionOrderItem } from './api';

type Ordered = Pick<DistributionOrderItem, 'skuUnit' | 'skuPriceUnit' | 'expectNum' | 'expectWeight'>;

/** The ordered quantity in both units: "2箱/20斤", or "10斤" if they are the same. `gap` is put between them. */
export const orderedQuantity = (line: Ordered, gap = ''): string =>
  line.skuUnit === line.skuPriceUnit
    ? words`${line.expectNum}${gap}${line.skuUnit}`
    : words`${line.expectNum}${line.skuUnit}${gap}/${gap}${line.expectWeight}${line.skuPriceUnit}`;

/** What was ordered, in the unit that the supplier enters quantities in. */
export const orderedInPriceUnit = (line: Ordered): number =>
  Number((line.skuUnit === line.skuPriceUnit ? undefined : line.expectWeight) ?? line.expectNum);

/** An entered quantity; nothing if the text isn't digits with at most one point, such as "-5" and "1e3". */
export function readQuantity(text: string): number | undefined {
  const digits = text.trim();
  return /^(\d+\.?\d*|\.\d+)$/.test(digits) ? Number(digits) : undefined;
}
