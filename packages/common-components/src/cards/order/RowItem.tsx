/*
 * Draws a label on the left and its value on the right, followed by a small button if the record's
 * btn_type is a known one. The press is handed to the caller with the whole record.
 */
import { Button } from '../../forms/Button/Button';
import { CStyleSheet, Text, View } from '../../primitivesIndex';

/** The buttons that a row can have, by the server's names. */
const rowButtons: Record<string, string> = { clip: '复制' };

export interface RowRecord {
  title?: string | null;
  /**
   * Drawn without a check for emptiness, so a value of 0 is shown.
   */
  value?: string | number | null;
  value_color?: string | null;
  btn_type?: string | null;
}

interface Props<Row extends RowRecord> {
  data: Row;
  onPressBtn?: (pressed: { item: Row }) => void;
}

/** A label and its value. What the button does is the caller's business. */
export function RowItem<Row extends RowRecord>({ data, onPressBtn }: Props<Row>) {
  const { title, value, value_color, btn_type } = data;
  // The own-property check keeps a server value such as 'constructor' from finding what each
  // object inherits. A type that is not in the table, such as 'share', gives no button. A new
  // entry in the table is enough to show one, but its callers then have to tell the types apart by
  // item.btn_type.
  const button = btn_type && Object.hasOwn(rowButtons, btn_type) ? rowButtons[btn_type] : undefined;
  return (
    <View style={stylesRowItem.outBox}>
      <Text style={stylesRowItem.textTitle}>{title}</Text>
      <View style={stylesRowItem.rightBox}>
        <Text style={[stylesRowItem.textValue, value_color ? { color: value_color } : null]}>{value}</Text>
        {button && (
          <Button
            type="ghost-primary"
            radius={2}
            hitSlop={14}
            style={stylesRowItem.button}
            textStyle={{ fontSize: '$font_size_tag' }}
            onPress={() => onPressBtn?.({ item: data })}
          >
            {button}
          </Button>
        )}
      </View>
    </View>
  );
}

/**
 * The label takes at least 80 and at most half of the row, so short labels leave the values lined
 * up. The button is 16 high, and its hitSlop of 14 on each side makes 44.
 */
export const stylesRowItem = CStyleSheet.create({
  outBox: { marginTop: 16, flexDirection: 'row' },
  textTitle: {
    minWidth: 80,
    maxWidth: '50%',
    marginRight: 8,
    color: '$text_color_sub',
    fontSize: '$font_size_hint',
  },
  rightBox: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  textValue: {
    flexShrink: 1,
    color: '$text_color_secondary',
    fontSize: '$font_size_hint',
    fontWeight: 'bold',
    textAlign: 'right',
  },
  button: { height: 16, marginLeft: 4, paddingHorizontal: 4 },
});
