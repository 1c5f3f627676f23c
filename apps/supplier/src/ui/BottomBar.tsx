import { homeBarHeight } from '@zv/app-theme';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { blocks } from './theme/blocks';
import { color } from './theme/color';
import { colors } from './theme/colors';

/** The bar at the foot of a page, above the system's own bar: a total at the left, buttons at the right. */
export const BottomBar = ({ children }: { children: ReactNode }) => (
  <View style={[styles.ground, blocks.ruleAbove]}>
    <View style={styles.bar}>{children}</View>
  </View>
);

interface ButtonProps {
  title: string;
  onPress: () => void;
  colour?: string;
  /** Ignores taps but keeps its colour while its work runs. */
  busy?: boolean;
  disabled?: boolean;
}

/** A button as high as the bar, at its right end. */
export const BarButton = ({ title, onPress, colour = color.theme, busy = false, disabled }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ busy, disabled }}
    disabled={busy || disabled}
    style={({ pressed }) => [
      styles.button,
      { backgroundColor: disabled ? colors.$TGreyLight : colour, opacity: pressed || busy ? 0.7 : 1 },
    ]}
    onPress={onPress}
  >
    <Text style={styles.buttonText}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  ground: { paddingBottom: homeBarHeight, backgroundColor: '#FFFFFF' },
  bar: { height: 54, flexDirection: 'row', alignItems: 'stretch' },
  // Narrow phones keep room for the total.
  button: { minWidth: '21.3%', alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 16, color: '#FFFFFF' },
});
