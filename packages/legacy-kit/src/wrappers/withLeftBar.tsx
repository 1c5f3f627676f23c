import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../theme';

interface LeftBarProps {
  /** A colour such as "#F5F5F5", or the name of a `$global_…` token without this prefix. */
  barColor?: string;
  /** False: square corners. */
  barRadius?: boolean;
}

const colorOf = (name: string) =>
  name.startsWith('#')
    ? name
    : String((theme as Record<string, unknown>)[`$global_${name}`] ?? 'transparent');

/** Puts a coloured bar along a component's left edge. */
export function withLeftBar<Props extends object>(Component: ComponentType<Props>) {
  return function WithLeftBar(props: Props & LeftBarProps) {
    const { barColor = 'base', barRadius = true } = props;
    return (
      <View style={styles.row}>
        <View style={[styles.bar, barRadius && styles.rounded, { backgroundColor: colorOf(barColor) }]} />
        <View style={styles.component}>
          <Component {...props} />
        </View>
      </View>
    );
  };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bar: { minWidth: 6 },
  rounded: { borderTopLeftRadius: theme.$radius_xs, borderBottomLeftRadius: theme.$radius_xs },
  component: { flex: 1 },
});
