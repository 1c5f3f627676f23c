/*
 * Lays out buttons in equal shares of a row and moves the surplus into a popup menu in the last
 * place. Presses in the row and in the menu go to separate callbacks, and their indexes count from
 * different starts. Without buttons it draws nothing.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { DEVICE_WIDTH } from '../../device';
import { Popup } from '../../overlays/Popup/Popup';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { cardMetrics } from '../parts/cardMetrics';

export interface CardButton {
  name?: string;
  /** The style of the label. */
  textStyle?: StyleProp<Themed<TextStyle>>;
}

interface Props<Button> {
  buttons?: readonly Button[] | null;
  /**
   * The index is the button's place in `buttons` as passed in. An object that occurs twice reports
   * its first place.
   */
  onPress?: (button: Button, index: number) => void;
  /** The index counts from the first entry of the menu. */
  onMenuPress?: (button: Button, index: number) => void;
  onMorePress?: () => void;
}

/**
 * Counts the menu as well, so a menu leaves three places for buttons.
 */
const slots = 4;

/** The row of buttons at the foot of a card. Those without room in it go into a menu. */
export function BottomButtons<Button extends CardButton>(props: Props<Button>) {
  const { onPress, onMenuPress, onMorePress } = props;
  const buttons = entriesOf(props.buttons);
  if (buttons.length === 0) return null;
  const hasMenu = buttons.length > slots;
  // Four buttons are all shown. Of five, three are shown and two go into the menu, whose first
  // entry has index 0.
  const shown = hasMenu ? buttons.slice(0, slots - 1) : buttons;
  const inMenu = buttons.slice(shown.length);
  // Five buttons make four places of 25% each, two buttons make two of 50%.
  const width = `${100 / (shown.length + (hasMenu ? 1 : 0))}%` as const;
  // A button without a name keeps an empty entry in the menu, because `onClick` finds the button
  // by its position. The border on the right is left out only for the button that ends the row.
  return (
    <View style={styles.row}>
      {shown.map((button, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          style={[styles.slot, { width }, (hasMenu || index < shown.length - 1) && styles.line]}
          onPress={() => onPress?.(button, props.buttons!.indexOf(button))}
        >
          <Text numberOfLines={1} style={[styles.label, button.textStyle]}>
            {button.name}
          </Text>
        </TouchableOpacity>
      ))}
      {hasMenu && (
        <Popup
          data={inMenu.map(({ name = '' }) => name)}
          itemWidth={(DEVICE_WIDTH - 2 * cardMetrics.margin) / slots}
          trianglePosition="center"
          style={[styles.slot, { width }]}
          onShow={onMorePress}
          onClick={(_name, index) => onMenuPress?.(inMenu[index]!, index)}
        >
          <Text style={styles.label}>更多</Text>
        </Popup>
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 0.5, borderColor: '$border_color' },
  slot: { height: 36, padding: 5, alignItems: 'center', justifyContent: 'center' },
  line: { borderRightWidth: 0.5, borderColor: '$border_color' },
  label: { color: '$text_color_secondary', fontSize: '$font_size_sm' },
});
