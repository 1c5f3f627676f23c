/*
 * Renders two equal halves with a thin divider, each showing the current choice. It keeps no
 * state: the open flags come from the parent, and a press only reports which half was meant.
 */
import { StyleSheet, View } from 'react-native';
import { DropDownButton } from '../../ui/DropDownButton';
import type { Option } from '../../ui/DropDownSelectList';
import { colors } from '../../ui/theme/colors';

/** Which of the two lists is meant. */
export const warehouseKind = 1;
/**
 * Must differ from warehouseKind, since the parent uses both as keys for its list handles.
 */
export const sortKind = 2;
/**
 * The union of the literals 1 and 2, so another number doesn't compile.
 */
export type ListKind = typeof warehouseKind | typeof sortKind;

interface Props {
  /**
   * Undefined until warehouses have loaded; that half then has no title.
   */
  checkedWarehouseData?: Option;
  checkedSortData: Option;
  isWarehouseListOpen: boolean;
  isSortListOpen: boolean;
  switchDropDownSelectList: (kind: ListKind) => void;
}

/** The chosen warehouse and order of the cards; a press opens the list to choose from. */
export const StockUpHeader = (props: Props) => (
  <View style={styles.row}>
    <DropDownButton
      style={styles.half}
      title={props.checkedWarehouseData?.name}
      isOpen={props.isWarehouseListOpen}
      onPress={() => props.switchDropDownSelectList(warehouseKind)}
    />
    <View style={styles.divider} />
    <DropDownButton
      style={styles.half}
      title={props.checkedSortData.name}
      isOpen={props.isSortListOpen}
      onPress={() => props.switchDropDownSelectList(sortKind)}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 48, backgroundColor: '#FFFFFF' },
  half: { flex: 1, height: '100%' },
  divider: { width: StyleSheet.hairlineWidth, height: 20, backgroundColor: colors.$borderC },
});
