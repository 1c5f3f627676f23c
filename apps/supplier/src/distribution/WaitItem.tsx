/*
 * Draws one order line as a card with a checkbox, its texts and a button for entering the
 * quantity. The card holds no state: the tick and the entered weight come from the parent, and
 * taps go back to it with the line or its id. The unit is added to the weight here, except to a
 * dash, which is shown bare.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '../ui/Button';
import { ImageCheckBox } from '../ui/ImageCheckBox';
import type { DistributionOrderItem } from './api';
import { cardStyles } from './cardStyles';
import { LineText } from './LineText';

interface Props {
  item: DistributionOrderItem;
  /** What has been entered for the line, or "-". */
  weight: string;
  /**
   * A tap on the box only calls selectItem; the tick changes when the parent passes a new value.
   */
  selectImg: boolean;
  selectItem: (id: DistributionOrderItem['omcOrderItemId']) => void;
  /**
   * Gets the weight without its unit and with a dash left in, the form that showModal of
   * InputModal accepts.
   */
  showInput: (line: DistributionOrderItem, weight: string) => void;
  goDetail: (line: DistributionOrderItem) => void;
}

/** A line whose arrival the supplier has not confirmed yet. */
export const WaitItem = ({ item, weight, selectImg, selectItem, showInput, goDetail }: Props) => (
  <View style={cardStyles.card}>
    <View style={styles.row}>
      <ImageCheckBox
        checked={selectImg}
        onChange={() => selectItem(item.omcOrderItemId)}
        style={styles.box}
      />
      <Pressable style={styles.text} onPress={() => goDetail(item)}>
        <LineText line={item} arrived={weight === '-' ? weight : weight + item.skuPriceUnit} />
      </Pressable>
    </View>
    <View style={cardStyles.footer}>
      <Button
        title="输入到货量"
        style={cardStyles.fullText}
        containerStyle={[cardStyles.button, cardStyles.full]}
        onPress={() => showInput(item, weight)}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { alignSelf: 'stretch' },
  text: { flex: 1, paddingVertical: 12, paddingRight: 15 },
});
