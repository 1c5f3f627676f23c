import type { History } from '@zv/host';
import { View } from 'react-native';
import { EmptyView } from '../../ui/EmptyView';
import { NavBar } from '../../ui/headers/NavBar';
import { blocks } from '../../ui/theme/blocks';
import { ContractMonthList, type ContractMonthProps } from './ContractMonthList';

type Props = ContractMonthProps | { history: History; index?: undefined };

/** A tab of the contract's page. As a page of its own it has no contract and stays empty. */
export const LoanDetailList = (props: Props) =>
  props.index ? (
    <ContractMonthList {...props} />
  ) : (
    <View style={blocks.page}>
      <NavBar navTitle="贷款明细" onLeftPress={() => props.history.goBack()} />
      <EmptyView style={blocks.page} />
    </View>
  );
