import { api } from '../../core/server/api';
import { accepted } from '../../core/server/envelope';

type Id = number | string;

/** 1: on sale, 0: not. */
export type Online = 0 | 1;

export interface CurrentPriceItem {
  luStandardItemId: Id;
  skuName: string;
  /** The goods' first-level class. */
  class1Str: string;
  /** In yuan; goods may have none yet. */
  currentPrice?: number | null;
  skuIsOnline: Online;
}

/** The state of a bid on one kind of goods. */
export interface BidState {
  supplierContentId: Id;
  /** 1: the bid is running and takes any number of quotes. */
  state?: number;
  price?: number;
}

/** Goods that the supplier may quote a price for. */
export interface SpInfoItem extends CurrentPriceItem, BidState {
  priceUnit: string;
  /** What was left of a running bid when the answer came, in seconds. */
  remaindTime?: number;
  /** When the bid ends, in Unix seconds. */
  endsAt?: number;
  status?: number;
  statusStr?: string;
  todayDeclarePrice?: number | null;
  /** Quotes given today. */
  offerNum?: number | null;
}

/** The amounts are sent as the user typed them. An empty text means no fee. */
export interface QuoteRequest {
  supplierContentId: Id;
  basePrice: string;
  transportationFee: string;
  packageProcessFee: string;
  status: 1;
}

export const fetchCurrentPrices = () =>
  api.srmSupPriceListCurrentPrice<CurrentPriceItem[] | null>({ itemStatus: '2' });

/** All quotable goods with the state of their bids; nothing when the server refused. */
export async function fetchQuotableGoods(): Promise<SpInfoItem[] | undefined> {
  const listed = await accepted(api.srmSupPriceListSpInfo<SpInfoItem[]>());
  if (listed === undefined) return undefined;
  const goods = listed ?? [];
  const answeredAt = Date.now() / 1000;
  const supplierContentIdStr = goods.map(({ supplierContentId }) => supplierContentId).join(',');
  const answer = await accepted(api.queryBiddingStatus<BidState[]>({ supplierContentIdStr }));
  if (answer === undefined) return undefined;
  const bids = new Map((answer ?? []).map(bid => [String(bid.supplierContentId), bid]));
  return goods.map(row => {
    const { state, price } = bids.get(String(row.supplierContentId)) ?? row;
    return { ...row, state, price, endsAt: row.remaindTime && answeredAt + Number(row.remaindTime) };
  });
}

export const submitQuote = (quote: QuoteRequest) => api.srmSupPriceSubmit({ ...quote });
