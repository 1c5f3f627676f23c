import { type ReactNode, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type PartStyles, type StyleOverrides, useStyleNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';
import { TabbarContext } from './context';

export interface TabbarProps {
  /** The name of the active item. */
  value?: string;
  activeColor?: string;
  inactiveColor?: string;
  /** Called with the name of a pressed item, also when it is active already. */
  onChange?: (name?: string) => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const tabbarStyles = (tokens: Tokens) =>
  ({
    wrapper: {
      flexDirection: 'row',
      height: tokens.tabbar_height,
      backgroundColor: tokens.text_color_revert,
    },
  }) satisfies PartStyles;

/** The tab bar at the bottom of a screen. */
export function Tabbar(props: TabbarProps) {
  const { value, activeColor, inactiveColor, onChange } = props;
  const styles = useStyleNew(tabbarStyles, props.styles);
  const bar = useMemo(
    () => ({
      activeName: value,
      activeColor,
      inactiveColor,
      onChange: (name?: string) => onChange?.(name),
    }),
    [value, activeColor, inactiveColor, onChange],
  );
  return (
    <TabbarContext value={bar}>
      <View accessibilityRole="tablist" style={[styles.wrapper, props.style]}>
        {props.children}
      </View>
    </TabbarContext>
  );
}
