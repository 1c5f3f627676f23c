import { shortToast } from '@zv/toasts';
import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { isFailure } from '../../core/server/envelope';
import { tracking } from '../../core/usage/tracking';
import { RefreshList, type RefreshListHandle, type RefreshListProps } from '../../ui/lists/RefreshList';
import { fetchQuotableGoods, type Online, type QuoteRequest, type SpInfoItem, submitQuote } from './api';
import { Header } from './Header';
import { PriceModal, type PriceModalHandle } from './PriceModal';
import { QuotationItem } from './QuotationItem';

const mostQuotes = 4;
const filterIds = { 1: 'n.4102.8629.0', 0: 'n.4102.8630.0' };
const quoteIds = { 1: 'n.4285.8215.0', 0: 'n.4286.8215.0' };

/** A running bid takes any number of quotes. */
const canQuote = ({ state, offerNum }: SpInfoItem) =>
  state === 1 || (offerNum != null && offerNum >= 0 && offerNum < mostQuotes);

/** The goods that the supplier may quote a price for. */
export function Quotation({ ref }: { ref?: Ref<Pick<RefreshListHandle<SpInfoItem>, 'refresh'>> }) {
  const [isOnline, setIsOnline] = useState<Online>(1);
  const list = useRef<RefreshListHandle<SpInfoItem>>(null);
  const priceModal = useRef<PriceModalHandle>(null);
  const refresh = () => list.current?.refresh();
  useImperativeHandle(ref, () => ({ refresh }), []);

  const fetchGoods: RefreshListProps<SpInfoItem>['onFetch'] = async (_page, deliver, endFetch) => {
    const goods = await fetchQuotableGoods().catch(() => undefined);
    if (goods) deliver(goods);
    else endFetch();
  };
  function handleOnlineChange(chosen: Online) {
    tracking.click(filterIds[chosen]);
    setIsOnline(chosen);
    refresh();
  }
  const showModal = useCallback(
    (item: SpInfoItem) => {
      tracking.click(quoteIds[isOnline]);
      if (canQuote(item)) priceModal.current?.showModal(item);
      else shortToast('报价次数已达上限', { position: 'center' });
    },
    [isOnline],
  );

  async function submitQuotation(quote: QuoteRequest): Promise<boolean> {
    try {
      const answer = await submitQuote(quote);
      if (isFailure(answer)) {
        shortToast(answer.error?.msg ?? '', { position: 'center' });
        return false;
      }
      shortToast('报价成功');
    } catch {
      // Whether the quote reached the server shows in the list that is loaded now.
    }
    refresh();
    return true;
  }

  return (
    <>
      <Header isOnline={isOnline} isOnlineChange={handleOnlineChange} />
      <PriceModal ref={priceModal} submitQuotation={submitQuotation} />
      <RefreshList
        ref={list}
        pagination={false}
        keyExtractor={(_row, index) => String(index)}
        onFetch={fetchGoods}
        item={row =>
          row.skuIsOnline === isOnline ? <QuotationItem item={row} showModal={showModal} /> : null
        }
      />
    </>
  );
}
