import { groupedYuan } from '../../core/format/decimals';
import type { SupplierMoney } from './api';

/** A figure of the header, and where it leads. */
export interface HeaderItem {
  title: string;
  value?: number | string | null;
  spm?: string;
  screen?: string;
  data?: object;
}

/** As on the pages that the figures lead to. */
const amount = (money?: number | string | null) => ((money ?? '') === '' ? undefined : groupedYuan(money));

/** Names without figures before the first answer; a supplier without a wallet has its deposit alone. */
export function getMineHeaderDefine(money: SupplierMoney = {}): HeaderItem[] {
  const { supWalletMap: wallet, supEnsureMoneyMap: deposit } = money;
  const balance: HeaderItem = {
    title: '账户余额',
    value: wallet?.code === 1 ? amount(wallet.balance) : wallet?.error || undefined,
    spm: 'n.4120.8316.0',
    screen: 'MyWallet',
    data: wallet ?? {},
  };
  return [
    ...(wallet?.code === -10 ? [] : [balance]),
    { title: '保证金', value: amount(deposit?.supEnsureMoney) },
    {
      title: '保证金余额',
      value: amount(deposit?.marginBalance),
      spm: 'n.4120.8317.0',
      // The page has no other figures than these.
      screen: deposit ? 'MarginBalance' : undefined,
      data: deposit ?? undefined,
    },
  ];
}
