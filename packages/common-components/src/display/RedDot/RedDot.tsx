import type { ComponentProps } from 'react';
import { CStyleSheet, Text, View } from '../../primitivesIndex';

type Style = ComponentProps<typeof View>['style'];

interface Props {
  value?: number | string;
  /** A plain dot, whatever the value. */
  showWithoutValueText?: boolean;
  style?: Style;
  dotWrap?: Style;
}

const textOf = (value?: number | string) => (Number(value) > 99 ? '99+' : String(value || 0));

/** The first character needs the most room, because of the round ends. */
const widthOf = ({ length }: string) => 14 + (length < 3 ? 3 : 5) * (length - 1);

/** A count on a red dot, with "99+" for more than 99. Nothing is shown for 0. */
export function RedDot({ value = 0, showWithoutValueText = false, style, dotWrap }: Props) {
  const text = textOf(value);
  const width = showWithoutValueText ? 14 : text === '0' ? 0 : widthOf(text);
  return (
    <View style={style}>
      <View style={[styles.dot, dotWrap, { width }]}>
        {!showWithoutValueText && (
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  dot: {
    height: 14,
    borderRadius: 7,
    backgroundColor: '$warning_color',
    alignItems: 'center',
    justifyContent: 'center',
    // The dot for 0 has no width, but its text does.
    overflow: 'hidden',
  },
  text: { fontSize: '$font_size_tag', color: '$text_color_revert' },
});
