import { DEVICE_WIDTH } from '../../device';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import { useFilerContext } from '../filterContext';

/** The menu of groups that a panel may have at its left. */
export const LEFT_MENU_WIDTH = 92;
const margin = 32;

/** Where a slider's bar lies until it has been measured. */
export function useSliderPlace() {
  const menu = useFilerContext().displayType === 'navigate' ? LEFT_MENU_WIDTH : 0;
  return { measureX: margin + menu, measureWidth: DEVICE_WIDTH - 2 * margin - menu };
}

export const sliderStyle = { marginHorizontal: margin };

/** A thumb over its value. A long value doesn't move the thumb. */
export const Thumb = ({ children }: { children?: string }) => (
  <View style={styles.thumb}>
    <CommonIcon name="ic_drag_fuse" size={33} color="$primary_color" />
    <View style={styles.place}>
      <Text style={styles.value}>{children ?? ''}</Text>
    </View>
  </View>
);

const styles = CStyleSheet.create({
  thumb: { width: 41, height: 50, alignItems: 'center', justifyContent: 'center' },
  // As wide as the room at the ends of the line.
  place: { width: 2 * margin, height: '$font_size_tag_line_height' },
  value: {
    textAlign: 'center',
    color: '$primary_color',
    fontSize: '$font_size_tag',
    lineHeight: '$font_size_tag_line_height',
  },
});
