import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { View } from 'react-native';
import { figure } from '../../core/format/words';
import { NavBar } from '../../ui/headers/NavBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import { useTabFilters } from '../../ui/tabs/useTabFilters';
import { blocks } from '../../ui/theme/blocks';
import { LoanAmount } from './LoanAmount';
import { LoanDetailList } from './LoanDetailList';
import { loanTabs } from './loanTabs';
import { useContractPicker } from './useContractPicker';

const tabs = [1, 2, 3] as const;

declare module '@zv/host' {
  interface ScreenParams {
    LoanDetail: { contractNo?: string };
  }
}

/** One loan contract, day by day: what was lent, repaid and settled as interest. */
export function LoanDetail({ history, params }: ScreenProps<'LoanDetail'>) {
  /** The newest figures of the disbursement tab, for the header. */
  const [latest, setLatest] = useState<{ loaned?: string; deposit?: string }>({});
  const [contractNo, setContractNo] = useState('');
  // A tab changes to the chosen contract when it is opened.
  const { tab, filters, show, attach } = useTabFilters(tabs.length, () => ({ contractNo: '' }));

  function choose(chosen: string) {
    setContractNo(chosen);
    show(tab, { contractNo: chosen });
  }
  const { asked, picker, right } = useContractPicker({
    onContracts: ([first]) => choose(params.contractNo || first.contractNo),
    onChoose: choose,
  });

  return (
    <View style={blocks.page}>
      <NavBar navTitle="泽链贷" onLeftPress={() => history.goBack()} {...right} />
      <LoanAmount
        caption="当日放款金额(元)"
        amount={figure(latest.loaned)}
        note={`保证金${figure(latest.deposit)}元`}
      />
      <ScrollableTabView
        onChangeTab={at => show(at, { contractNo })}
        pages={tabs.map((index, at) => ({
          label: loanTabs[index].label,
          content: (
            <LoanDetailList
              ref={list => attach(at, list?.onHeaderRefresh)}
              index={index}
              // The first tab always has the chosen contract, because the header shows its figures.
              contractNo={at === 0 ? contractNo : filters[at]!.contractNo}
              contracts={asked}
              callbackParent={index === 1 ? (loaned, deposit) => setLatest({ loaned, deposit }) : undefined}
            />
          ),
        }))}
      />
      {picker}
    </View>
  );
}
