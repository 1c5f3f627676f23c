/*
 * Fills the rest of a page with its children, in a scroll view or a plain one, and puts a strip as
 * high as the home bar below them. The strip is a sibling of the scroll view, so it stays in place
 * while the content scrolls.
 */
import { hasNotch, homeBarHeight } from '@zv/app-theme';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  scroll?: boolean;
  /** Removes the padding at both sides, even if `style` sets one. */
  noPadding?: boolean;
  /** Keeps the content above the home indicator of a notched iPhone. */
  showHomeIndicator?: boolean;
  homeIndicatorStyle?: StyleProp<ViewStyle>;
  /**
   * Draws the border around the strip, and only on a device with a notch.
   */
  showBorder?: boolean;
}

/** The content of a page. */
export function Body({
  children,
  style,
  scroll = false,
  noPadding = false,
  showHomeIndicator = true,
  homeIndicatorStyle,
  showBorder = false,
}: Props) {
  return (
    <View style={[styles.body, style, noPadding && styles.noPadding]}>
      {scroll ? (
        <ScrollView style={styles.fill} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
      ) : (
        <View style={styles.fill}>{children}</View>
      )}
      {showHomeIndicator && (
        <View
          testID="home-indicator"
          style={[{ height: homeBarHeight }, homeIndicatorStyle, showBorder && hasNotch && styles.border]}
        />
      )}
    </View>
  );
}

/**
 * `noPadding` also zeroes left and right, because a `paddingLeft` from `style` would win over
 * `paddingHorizontal`.
 */
const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: '#ECECEC' },
  noPadding: { paddingHorizontal: 0, paddingLeft: 0, paddingRight: 0 },
  fill: { flex: 1 },
  border: { borderWidth: 1, borderColor: '#DDD' },
});
