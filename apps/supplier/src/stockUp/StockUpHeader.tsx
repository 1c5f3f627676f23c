/*
 * Draws a row of two equal halves, one naming the chosen warehouse and one the chosen sort order,
 * each with an arrow. The row holds no state: the choices and both open flags come in as props. A
 * press only passes `warehouseKind` or `sortKind` to `switchDropDownSelectList`, and an arrow
 * turns when the parent renders the row with a new flag.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { Option } from '../ui/DropDownSelectList';

/** Which of the two lists is meant. */
export const warehouseKind = 1;
export const sortKind = 2;
export type ListKind = typeof warehouseKind | typeof sortKind;

interface Props {
  /**
   * May be missing: the left half then shows its arrow without a name.
   */
  checkedWarehouseData?: Option;
  checkedSortData: Option;
  isWarehouseListOpen: boolean;
  isSortListOpen: boolean;
  switchDropDownSelectList: (kind: ListKind) => void;
}

/**
 * Returns an element, not a component, so the two constants below are made once and shared by both
 * halves. Without `flexShrink: 0` a long name could squeeze the arrow.
 */
const arrow = (path: string) => (
  <Svg width={12} height={8} viewBox="0 0 12 8" style={{ flexShrink: 0 }}>
    <Path d={path} fill="#999999" />
  </Svg>
);
/**
 * The tip is at (6, 1) and the base runs along y = 7 from x = 11 to x = 1.
 */
const arrowUp = arrow('M6 1l5 6H1z');
const arrowDown = arrow('M6 7L1 1h10z');

interface HalfProps {
  name?: string;
  isOpen: boolean;
  onPress: () => void;
}

const Half = ({ name, isOpen, onPress }: HalfProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ expanded: isOpen }}
    style={styles.half}
    onPress={onPress}
  >
    <Text style={styles.name} numberOfLines={1}>
      {name}
    </Text>
    {isOpen ? arrowUp : arrowDown}
  </Pressable>
);

/** The chosen warehouse and order of the cards; a press opens the list to choose from. */
export const StockUpHeader = (props: Props) => (
  <View style={styles.row}>
    <Half
      name={props.checkedWarehouseData?.name}
      isOpen={props.isWarehouseListOpen}
      onPress={() => props.switchDropDownSelectList(warehouseKind)}
    />
    <View style={styles.divider} />
    <Half
      name={props.checkedSortData.name}
      isOpen={props.isSortListOpen}
      onPress={() => props.switchDropDownSelectList(sortKind)}
    />
  </View>
);

/**
 * `Half` reads this constant only when it renders, after the module has loaded, so it can be
 * declared last.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 48, backgroundColor: '#FFFFFF' },
  half: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 12,
  },
  name: { flexShrink: 1, fontSize: 15, color: '#333333' },
  divider: { width: StyleSheet.hairlineWidth, height: 20, backgroundColor: '#E5E5E5' },
});
