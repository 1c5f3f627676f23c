/*
 * Lists the goods that can be quoted and carries a quote from the press on a row to the reloaded
 * list. A press passes the checks in `showModal`, then the sheet collects the amounts and hands
 * them to `submitQuotation`. An accepted quote is written into the loaded row at once, and a
 * reload then brings the server's figures. `useBidEnds` watches the same rows and reloads them
 * when bids have ended.
 */
import { shortToast } from '@zv/toasts';
import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { isFailure } from '../../core/server/envelope';
import { tracking } from '../../core/usage/tracking';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { useToday } from '../../ui/useToday';
import { fetchQuotableGoods, type Online, type QuoteRequest, type SpInfoItem, submitQuote } from './api';
import { isOver, useBidEnds } from './bids';
import { Header } from './Header';
import { PriceModal, type PriceModalHandle } from './PriceModal';
import { totalOf } from './priceEntry';
import { QuotationItem } from './QuotationItem';

/**
 * The day's limit for goods without a running bid. The button in `QuotationItem` writes the same 4
 * as text, so both must change together.
 */
const mostQuotes = 4;
const filterIds = { 1: 'n.4102.8629.0', 0: 'n.4102.8630.0' };
const quoteIds = { 1: 'n.4285.8215.0', 0: 'n.4286.8215.0' };

/** A running bid takes any number of quotes. */
const canQuote = ({ state, offerNum }: SpInfoItem) =>
  state === 1 || (offerNum != null && offerNum >= 0 && offerNum < mostQuotes);

/** The row after the server took a quote. The new status comes with the reload. */
function withQuote(row: SpInfoItem, quote: QuoteRequest): SpInfoItem {
  const price = Number(totalOf(quote));
  if (row.state === 1) return { ...row, price };
  // A row with `offerNum` 3 goes to 4, so `canQuote` refuses the next press even before the reload
  // has answered. Without a status, the corner of the card stays empty until then.
  return { ...row, todayDeclarePrice: price, offerNum: (row.offerNum ?? 0) + 1, status: undefined };
}

/** When each bid ends. If the server closes a bid late, it no longer sends the time. */
const ends = new Map<SpInfoItem['supplierContentId'], number>();

/** The goods that the supplier may quote a price for. */
export function Quotation({ ref }: { ref?: Ref<{ refresh: () => void }> }) {
  const [isOnline, setIsOnline] = useState<Online>(1);
  // Yesterday's quotes don't count for today.
  const today = useToday();
  const { list, reload } = usePages(fetchGoods, [isOnline, today], { whole: true });
  useBidEnds(list.pages);
  const priceModal = useRef<PriceModalHandle>(null);
  useImperativeHandle(ref, () => ({ refresh: reload }), [reload]);

  async function fetchGoods(): Promise<SpInfoItem[] | undefined> {
    const goods = await fetchQuotableGoods();
    // A row without an end time leaves the remembered one alone; a new time replaces it, so an
    // extended bid is followed.
    for (const { supplierContentId, endsAt } of goods ?? []) if (endsAt) ends.set(supplierContentId, endsAt);
    // A refused request stays undefined and doesn't turn into an empty list.
    return goods
      ?.filter(({ skuIsOnline }) => skuIsOnline === isOnline)
      .map(row => ({ ...row, endsAt: ends.get(row.supplierContentId) }));
  }
  function handleOnlineChange(chosen: Online) {
    tracking.click(filterIds[chosen]);
    // Setting the same value again would change nothing, so a press on the chosen button reloads
    // explicitly.
    if (chosen === isOnline) void reload();
    setIsOnline(chosen);
  }
  // Stays the same function between renders while its dependencies do, which lets the memoized
  // cards skip drawing.
  const showModal = useCallback(
    (item: SpInfoItem) => {
      tracking.click(quoteIds[isOnline]);
      // Comes before `canQuote`, which accepts any row in state 1, even one whose time has run
      // out.
      if (isOver(item)) {
        shortToast('竞价已结束', { position: 'center' });
        void reload();
      } else if (canQuote(item)) priceModal.current?.showModal(item);
      else if (!today.isOver()) shortToast('报价次数已达上限', { position: 'center' });
    },
    [isOnline, today, reload],
  );

  /** Reads the row as it was loaded last: the server may have given the bid more time. */
  function isBidOver(item: SpInfoItem): boolean {
    const isSame = ({ supplierContentId }: SpInfoItem) => supplierContentId === item.supplierContentId;
    const row = list.pages.state.rows.find(isSame) ?? item;
    // Only goods that were in a running bid when the sheet opened can be over: either the latest
    // row has left state 1 or its time is up. Other goods give false.
    return item.state === 1 && (row.state !== 1 || isOver(row));
  }
  async function submitQuotation(quote: QuoteRequest): Promise<boolean> {
    const answer = await submitQuote(quote);
    if (isFailure(answer)) {
      shortToast(answer.error?.msg ?? '', { position: 'center' });
      return false;
    }
    shortToast('报价成功');
    const isQuoted = ({ supplierContentId }: SpInfoItem) => supplierContentId === quote.supplierContentId;
    list.pages.change(row => (isQuoted(row) ? withQuote(row, quote) : row));
    // Not awaited, so the sheet can close without waiting for the goods.
    void reload();
    return true;
  }

  return (
    <>
      <Header isOnline={isOnline} isOnlineChange={handleOnlineChange} />
      <PriceModal
        ref={priceModal}
        isBidOver={isBidOver}
        submitQuotation={submitQuotation}
        showGoods={reload}
      />
      <RefreshList
        {...list}
        pagination={false}
        keyExtractor={({ supplierContentId }) => String(supplierContentId)}
        // Each load brings another time left.
        shownOf={row => ({ ...row, remaindTime: undefined, endsAt: undefined })}
        item={row => <QuotationItem item={row} showModal={showModal} />}
      />
    </>
  );
}
