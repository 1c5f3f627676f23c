/*
 * Draws a group of order lines as one card. A tap on a line opens that line alone, while the two
 * buttons below hand over the entire group, because its lines share one code. The arrived quantity
 * is the line's distributeWeight followed by its price unit. An empty group leaves an empty card
 * without buttons, so neither group callback can get an empty array from here.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '../ui/Button';
import type { DistributionOrderItem } from './api';
import { cardStyles } from './cardStyles';
import { LineText } from './LineText';

interface Props {
  /** Lines that share one code. */
  item: DistributionOrderItem[];
  /**
   * Gets the same array that came in as item, so the parent can act on the group as a whole.
   */
  cancelVerify: (group: DistributionOrderItem[]) => void;
  startCheck: (group: DistributionOrderItem[]) => void;
  goDetail: (line: DistributionOrderItem) => void;
}

/** Lines that wait for the code that their merchant got. */
export const VerfyItem = ({ item, cancelVerify, startCheck, goDetail }: Props) => (
  <View style={cardStyles.card}>
    {item.map(line => (
      <Pressable key={line.omcOrderItemId} style={styles.line} onPress={() => goDetail(line)}>
        <LineText line={line} arrived={`${line.distributeWeight}${line.skuPriceUnit}`} />
      </Pressable>
    ))}
    {item.length > 0 && (
      <View style={cardStyles.footer}>
        <Button
          title="取消验证码"
          style={cardStyles.outlinedText}
          containerStyle={[cardStyles.button, cardStyles.outlined]}
          onPress={() => cancelVerify(item)}
        />
        <Button
          title="输入验证码"
          style={cardStyles.fullText}
          containerStyle={[cardStyles.button, cardStyles.full]}
          onPress={() => startCheck(item)}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({ line: { paddingHorizontal: 15, paddingVertical: 12 } });
