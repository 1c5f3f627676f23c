import { observer } from 'mobx-react-lite';
import { Text, View } from 'react-native';
import { unitPrice } from '../../../core/format/decimals';
import { sessionStores } from '../../../core/session/sessionStores';
import { StandardLink } from '../../../ui/goods/StandardLink';
import type { BookingOrderItem, Id } from './api';
import { rowStyles } from './rowStyles';

interface Props {
  item: BookingOrderItem;
  onPressSku: (skuId: Id) => void;
}

const hidesPrices = 3;

/** A line's price, if the supplier may see it, and the link to its goods standard. */
export const PriceLine = observer(function PriceLine({ item: { lastPrice, skuId }, onPressSku }: Props) {
  const isShown =
    Number(sessionStores.userInfo.userInfo.sourceFrom) !== hidesPrices &&
    lastPrice !== null &&
    lastPrice !== undefined;
  return (
    <View style={[rowStyles.between, rowStyles.above]}>
      <Text style={rowStyles.grey}>{isShown ? `单价: ${unitPrice(lastPrice)}` : ''}</Text>
      <StandardLink onPress={() => onPressSku(skuId)} />
    </View>
  );
});

export const weighing = ({ isWeight }: BookingOrderItem) => (String(isWeight) === '0' ? '标品' : '生鲜');

/** The order's id as the supplier knows it. Sub-suppliers have ids of their own. */
export const orderIdOf = ({
  subSupplier,
  mnPoId,
  fProcurementOrder,
}: Pick<BookingOrderItem, 'subSupplier' | 'mnPoId' | 'fProcurementOrder'>) =>
  (subSupplier ? mnPoId : fProcurementOrder) ?? '';
