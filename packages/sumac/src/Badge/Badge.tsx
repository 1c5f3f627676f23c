import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import { badgeStyles } from './styles';

export interface BadgeProps {
  /** Without a text the badge is a dot. */
  text?: number | string | null;
  /** A larger number is shown as this one and a plus sign. */
  overflowCount?: number;
  border?: boolean;
  borderColor?: string;
  /** Places the badge. Its frame takes no space, and the badge is drawn at the frame's top left corner. */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const parts = StyleSheet.create({
  digit: { width: 16, height: 16, borderRadius: 8 },
  digitText: { paddingHorizontal: 0 },
  border: { borderWidth: 1, borderColor: '#FFFFFF' },
});

const isDigit = (text: BadgeProps['text']) => typeof text === 'number' && /^\d$/.test(String(text));

function shown(text: BadgeProps['text'], overflowCount?: number) {
  const overflows = typeof text === 'number' && overflowCount !== undefined && text > overflowCount;
  return overflows ? `${overflowCount}+` : text;
}

export function Badge({
  text,
  overflowCount,
  border = true,
  borderColor,
  style,
  styles: overrides,
}: BadgeProps) {
  const { rules } = useRelease();
  const styles = useStyleNew(badgeStyles, overrides);
  const dot = text === undefined || text === '';
  const digit = rules.badgeDigitCircle && isDigit(text);

  // The ends of a pill are round, so its height must be known. It is measured when the caller sets it.
  const [height, setHeight] = useState(0);
  const resized = !dot && !digit && overrides?.textWrapper !== undefined;
  return (
    <View style={[styles.wrapper, style]}>
      <View
        onLayout={resized ? ({ nativeEvent }) => setHeight(nativeEvent.layout.height) : undefined}
        style={[
          styles.textWrapper,
          dot ? styles.dotStyle : digit ? parts.digit : styles.pill,
          resized && { borderRadius: height / 2, minWidth: height },
          border && parts.border,
          border && borderColor !== undefined && { borderColor },
        ]}
      >
        {dot ? null : (
          <Text numberOfLines={1} style={[styles.textStyle, digit && parts.digitText]}>
            {shown(text, overflowCount)}
          </Text>
        )}
      </View>
    </View>
  );
}
