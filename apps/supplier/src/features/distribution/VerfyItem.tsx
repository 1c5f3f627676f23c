/*
 * Draws one card for a group of lines that share a code, with a text block per line and one pair
 * of buttons for the group. An empty group gets no buttons, since there would be nothing to cancel
 * or check.
 */
import { StyleSheet, View } from 'react-native';
import { words } from '../../core/format/words';
import { ActionButton } from '../../ui/ActionButton';
import type { DistributionOrderItem } from './api';
import { cardStyles } from './cardStyles';
import { LineText } from './LineText';

interface Props {
  /** Lines that share one code. */
  item: DistributionOrderItem[];
  /**
   * This and startCheck get the whole group, because its lines share the code; goDetail gets the
   * one line that was tapped.
   */
  cancelVerify: (group: DistributionOrderItem[]) => void;
  startCheck: (group: DistributionOrderItem[]) => void;
  goDetail: (line: DistributionOrderItem) => void;
}

/** Lines that wait for the code that their merchant got. */
export const VerfyItem = ({ item, cancelVerify, startCheck, goDetail }: Props) => (
  <View style={cardStyles.card}>
    <View style={styles.lines}>
      {item.map(line => (
        <LineText
          key={line.omcOrderItemId}
          line={line}
          arrived={words`${line.distributeWeight}${line.skuPriceUnit}`}
          goDetail={goDetail}
        />
      ))}
    </View>
    {item.length > 0 && (
      <View style={cardStyles.footer}>
        <ActionButton title="取消验证码" look="outlined" onPress={() => cancelVerify(item)} />
        <ActionButton title="输入验证码" onPress={() => startCheck(item)} />
      </View>
    )}
  </View>
);

/**
 * There is no checkbox here to hold the texts off the left edge.
 */
const styles = StyleSheet.create({ lines: { paddingLeft: 15 } });
