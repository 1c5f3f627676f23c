import { useCallback, useState } from 'react';
import { tracking } from '../../core/usage/tracking';
import { GoodsStandardModal } from './GoodsStandardModal';

/** The sheet behind a line's "查看商品标准": `open(skuId)` reports the click and shows it, `sheet` draws it. */
export function useGoodsStandard(clickId: string) {
  const [skuId, setSkuId] = useState<number | string>('');
  const open = useCallback(
    (id: number | string) => {
      tracking.click(clickId);
      setSkuId(id);
    },
    [clickId],
  );
  // Each opening is a sheet of its own, so that a late answer never fills the next one.
  const sheet = Number(skuId) ? (
    <GoodsStandardModal key={skuId} skuId={skuId} closeModal={() => setSkuId('')} />
  ) : null;
  return { open, sheet };
}
