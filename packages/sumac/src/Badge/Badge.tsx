import { useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import { badgeStyles } from './styles';

export interface BadgeProps {
  /** Without one the badge is a dot. */
  text?: number | string | null;
  /** A larger number is shown as this one and a plus sign. */
  overflowCount?: number;
  border?: boolean;
  borderColor?: string;
  /** Puts the badge in its place: it hangs at the top left of its frame, which takes no room. */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const circle: ViewStyle = { width: 16, height: 16 };

const isDigit = (text: BadgeProps['text']) => typeof text === 'number' && /^\d$/.test(String(text));

function shown(text: BadgeProps['text'], overflowCount?: number) {
  const overflows = typeof text === 'number' && overflowCount !== undefined && text > overflowCount;
  return overflows ? `${overflowCount}+` : text;
}

export function Badge({
  text,
  overflowCount,
  border = true,
  borderColor = '#FFFFFF',
  style,
  styles,
}: BadgeProps) {
  const { rules } = useRelease();
  const look = useStyleNew(badgeStyles, styles);
  const [height, setHeight] = useState(0);
  const dot = text === undefined || text === '';
  const digit = rules.badgeDigitCircle && isDigit(text);

  const shape = digit ? circle : { minWidth: height };
  return (
    <View style={[look.wrapper, style]}>
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          look.textWrapper,
          dot ? look.dotStyle : [{ borderRadius: height / 2 }, shape],
          border && { borderColor, borderWidth: 1 },
        ]}
      >
        {dot ? null : (
          <Text numberOfLines={1} style={[look.textStyle, digit && { paddingHorizontal: 0 }]}>
            {shown(text, overflowCount)}
          </Text>
        )}
      </View>
    </View>
  );
}
