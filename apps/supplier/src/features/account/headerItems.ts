import { groupedYuan } from '../../core/format/decimals';
import type { SupplierMoney } from './api';

/** A figure of the header, and the screen that it opens. */
export interface HeaderItem {
  title: string;
  value?: number | string | null;
  spm?: string;
  screen?: string;
  data?: object;
}

/** Formatted as on the screens that the figures open. */
const amount = (money?: number | string | null) => ((money ?? '') === '' ? undefined : groupedYuan(money));

/** Before the first answer only the titles show. A supplier without a wallet sees only its deposit. */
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
      // The screen shows this record and loads nothing itself.
      screen: deposit ? 'MarginBalance' : undefined,
      data: deposit ?? undefined,
    },
  ];
}
