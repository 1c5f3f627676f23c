/*
 * Draws the card of one line in mode 1: a checkbox, the line's text and a button for entering the
 * quantity. It keeps no state: the tick and the weight come from the parent, and taps go back to
 * it. A weight of "-" is shown bare, while "12" gets the unit behind it. Through memo the card
 * draws again only when one of its props changes, so the callbacks should keep their identity.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '../../ui/ActionButton';
import { ImageCheckBox } from '../../ui/ImageCheckBox';
import type { DistributionOrderItem } from './api';
import { cardStyles } from './cardStyles';
import { LineText } from './LineText';

interface Props {
  item: DistributionOrderItem;
  /** The quantity that was entered for the line, or "-". */
  weight: string;
  selectImg: boolean;
  /**
   * Gets the weight too, so the receiver can tell from "-" that no quantity has been entered.
   */
  selectItem: (id: DistributionOrderItem['omcOrderItemId'], weight: string) => void;
  showInput: (line: DistributionOrderItem, weight: string) => void;
  goDetail: (line: DistributionOrderItem) => void;
}

/** A line whose arrival the supplier has not confirmed yet. */
export const WaitItem = memo(({ item, weight, selectImg, selectItem, showInput, goDetail }: Props) => (
  <View style={cardStyles.card}>
    <View style={styles.row}>
      <ImageCheckBox
        accessibilityLabel={item.skuName}
        checked={selectImg}
        onChange={() => selectItem(item.omcOrderItemId, weight)}
        style={styles.box}
      />
      <LineText
        line={item}
        arrived={weight === '-' ? weight : weight + item.skuPriceUnit}
        goDetail={goDetail}
      />
    </View>
    <View style={cardStyles.footer}>
      <ActionButton title="输入到货量" onPress={() => showInput(item, weight)} />
    </View>
  </View>
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // The whole left edge takes the tap.
  box: { alignSelf: 'stretch' },
});
