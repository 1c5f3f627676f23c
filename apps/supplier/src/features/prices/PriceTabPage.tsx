/*
 * Puts the current prices and the quotation list under one title bar as sub-tabs. The page keeps a
 * handle to each list and calls `refresh` on the one that comes into view, both when the user
 * changes the sub-tab and when the page appears. The shown sub-tab also decides whether the title
 * bar offers the quote periods.
 */
import { host, useLifeCycle } from '@zv/host';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { NavBar } from '../../ui/headers/NavBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import type { TabPageProps } from '../../ui/tabs/tabPage';
import { blocks } from '../../ui/theme/blocks';
import { CurrentPrice } from './CurrentPrice';
import { Quotation } from './Quotation';

const subPages = [
  { label: '当前价格', List: CurrentPrice },
  { label: '报价', List: Quotation },
];
/**
 * The index of `Quotation` in `subPages`; it has to follow if the order there changes.
 */
const quotation = 1;

/** The second tab: what the platform pays now, and what the supplier asks for next. */
export function PriceTabPage({ ref, history }: TabPageProps) {
  // Filled by the ref callbacks below, by sub-tab index. An entry is missing before its list
  // mounts and null after it unmounts, hence the `?.` in `choose`.
  const lists = useRef<({ refresh: () => void } | null)[]>([]);
  const [shown, setShown] = useState(0);

  function choose(index: number) {
    setShown(index);
    lists.current[index]?.refresh();
  }
  function openPeriods() {
    history.push('QuoteDescription');
    tracking.click('n.4102.8213.0');
  }
  useLifeCycle(ref, {
    componentDidAppear() {
      // Coming back from another page reloads the sub-tab that was left open.
      choose(shown);
      setTimeout(() => host.SplashScreen?.hide(), 0);
    },
  });

  const isQuotation = shown === quotation;
  return (
    <View style={blocks.page}>
      <NavBar
        navTitle="商品报价"
        showLeftIcon={false}
        onLeftPress={() => {}}
        rightTitle={isQuotation && '报价周期'}
        onRightPress={isQuotation ? openPeriods : undefined}
      />
      <ScrollableTabView
        drawnAhead={1}
        onChangeTab={choose}
        pages={subPages.map(({ label, List }, index) => ({
          label,
          content: (
            <List
              ref={(list: { refresh: () => void } | null) => {
                lists.current[index] = list;
              }}
            />
          ),
        }))}
      />
    </View>
  );
}
