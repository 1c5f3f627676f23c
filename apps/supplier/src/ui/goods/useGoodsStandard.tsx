import { useCallback, useState } from 'react';
import { tracking } from '../../core/usage/tracking';
import { GoodsStandardModal } from './GoodsStandardModal';

/** The sheet behind the link "查看商品标准": `open(skuId)` reports the click and opens it, `sheet` renders it. */
export function useGoodsStandard(clickId: string) {
  const [skuId, setSkuId] = useState<number | string>('');
  const open = useCallback(
    (id: number | string) => {
      tracking.click(clickId);
      setSkuId(id);
    },
    [clickId],
  );
  // With the key each product gets a new sheet, so that a late answer never shows in the next one.
  const sheet = Number(skuId) ? (
    <GoodsStandardModal key={skuId} skuId={skuId} closeModal={() => setSkuId('')} />
  ) : null;
  return { open, sheet };
}
