/*
 * Draws a row of small outlined buttons from the records in `footData`, or nothing when there are
 * none. `entriesOf` yields the list to draw, and each record supplies its label, button type and
 * optional colours. A press goes back to the caller with the caller's own record and its place in
 * `footData`. Looks come from `footerLooks` merged with the caller's `styles`, and colours in the
 * record are laid over both.
 */
import { entriesOf } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { Button } from '../../forms/Button/Button';
import type { ButtonType } from '../../forms/Button/types';
import { CStyleSheet, View } from '../../primitivesIndex';

export interface FooterButton {
  title?: string;
  type?: ButtonType | null;
  /** The label's colour. */
  color?: string;
  borderColor?: string;
}

interface Props<Entry extends FooterButton> {
  data: { footData?: readonly Entry[] | null };
  /**
   * `index` is looked up by identity in `footData`, not taken from the drawn list, so it stays
   * right for the caller even if the two lists differ.
   */
  onPress?: (button: Entry, index: number) => void;
  styles?: NamedParts<typeof footerLooks>;
}

/** The buttons of an after-sale case. */
export function Footer<Entry extends FooterButton>({ data, onPress, styles }: Props<Entry>) {
  // The hook stands before the early return because React needs the same hooks to run on every
  // render, also when there are no buttons.
  const { footer, button, buttonText } = useNamedParts(footerLooks, styles);
  const buttons = entriesOf(data.footData);
  if (buttons.length === 0) return null;
  return (
    <View style={footer}>
      {buttons.map((record, index) => {
        const { title, type, color, borderColor } = record;
        // The gap belongs between buttons only: three of them get margins of 12, 12 and 0, which
        // leaves the last one flush with the right edge.
        const marginRight = index < buttons.length - 1 ? 12 : 0;
        return (
          <Button
            key={index}
            type={type}
            hitSlop={{ top: 8, bottom: 8, left: 6, right: 6 }}
            style={[button, { marginRight }, borderColor ? { borderColor } : null]}
            textStyle={[buttonText, color ? { color } : null]}
            onPress={() => onPress?.(record, data.footData!.indexOf(record))}
          >
            {title}
          </Button>
        );
      })}
    </View>
  );
}

export const footerLooks = CStyleSheet.create({
  footer: { marginTop: 12, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', rowGap: 8 },
  button: {
    width: 72,
    height: 28,
    borderWidth: 1,
    borderColor: '$border_color',
    borderRadius: '$borderRadius_s',
    backgroundColor: '$container_bg_color',
  },
  // A filled button type has a white label, which can't be read on this white button.
  buttonText: { color: '$text_color', fontSize: '$font_size_hint' },
});
