/*
 * Defines the tabs of a contract's month: their titles, and how server rows become a day with two
 * figures. Tabs 1 and 2 share one request through `daysBy` and differ in the figures they pick,
 * while tab 3 loads page by page. An undefined answer is passed on as undefined, which keeps it
 * apart from an empty month.
 */
import { plus, yuan } from '../../core/format/decimals';
import { type ContractMonth, type DfmBalance, fetchDays, fetchInterest } from './api';

/** 1 disbursements, 2 repayments, 3 interest */
export type LoanTab = 1 | 2 | 3;

export interface DayFigures {
  day: string;
  figures: [string, string];
}

export interface MonthPage {
  rows: DayFigures[];
  /** The newest day of the month. */
  newest?: DfmBalance;
}

interface Tab {
  label: string;
  titles: [string, string];
  /** One answer brings the whole month. */
  whole?: boolean;
  fetch: (month: ContractMonth, page: number) => Promise<MonthPage | undefined>;
}

const daysBy = (figuresOf: (day: DfmBalance) => DayFigures['figures']) => async (month: ContractMonth) => {
  const answer = await fetchDays(month);
  if (answer === undefined) return undefined;
  const days = answer?.rows ?? [];
  // `newest` is simply the first row, so it depends on the days arriving in descending order. In
  // an empty month it is undefined.
  return { rows: days.map(day => ({ day: day.cTStr, figures: figuresOf(day) })), newest: days[0] };
};

export const loanTabs: Record<LoanTab, Tab> = {
  1: {
    label: '放款明细',
    titles: ['放款金额', '融资余额'],
    whole: true,
    fetch: daysBy(day => [plus(day.loanMoneyStr, day.refundMoneyStr), yuan(day.endBalanceStr)]),
  },
  2: {
    label: '回款明细',
    titles: ['', '回款金额'],
    whole: true,
    fetch: daysBy(day => ['', yuan(day.repayMoneyStr)]),
  },
  3: {
    label: '利息明细',
    titles: ['', '结息金额'],
    async fetch(month, page) {
      const answer = await fetchInterest(month, page);
      if (answer === undefined) return undefined;
      const rows = answer?.rows ?? [];
      const days = rows.map(
        ({ cTStr, moneyStr }): DayFigures => ({ day: cTStr, figures: ['', yuan(moneyStr)] }),
      );
      // Keeps the server's own list, because `countSent` looks up how many rows came with it.
      return { rows: Object.assign(rows, days) };
    },
  },
};
