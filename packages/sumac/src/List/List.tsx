import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { withDividers } from '../foundation/dividers';
import type { OldTokens } from '../foundation/oldTheme';
import { type StyleOverrides, useStyle } from '../foundation/styles';

export interface ListProps {
  renderHeader?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  children?: ReactNode;
}

const listStyles = (tokens: OldTokens) => ({
  // The dividers of a list taller than its items share the spare height.
  divider: {
    flexGrow: 1,
    height: StyleSheet.hairlineWidth,
    marginHorizontal: 16,
    backgroundColor: tokens.$border_color,
  },
});

/** Items under an optional header, with an inset line between neighbours. */
export function List({ renderHeader, style, styles: overrides, children }: ListProps) {
  const styles = useStyle(listStyles, overrides);
  return (
    <View style={style}>
      {renderHeader}
      {withDividers(children, <View style={styles.divider} />)}
    </View>
  );
}
