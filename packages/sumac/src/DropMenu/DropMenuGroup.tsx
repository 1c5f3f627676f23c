/*
 * Lays its children out in a row and shares one record with the menus among them through context.
 * A mounted menu adds its own entry to the record's list. A menu that opens calls `onShow` with
 * its key, and the entries with another key are told to close.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type PartStyles, type StyleOverrides, useStyleNew } from '../foundation/styles';
import { DropMenuContext } from './context';

export interface DropMenuGroupProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const groupStyles = () => ({ wrapper: { flexGrow: 1, flexDirection: 'row' } }) satisfies PartStyles;

function makeGroup(): React.ContextType<typeof DropMenuContext> {
  const menus: React.ContextType<typeof DropMenuContext>['menus'] = [];
  return {
    menus,
    isRow: true,
    onShow: key => {
      for (const menu of menus) if (menu.key !== key) menu.toggle(false);
    },
  };
}

/** Menus side by side, of which at most one is open. `name` identifies them. */
export function DropMenuGroup({ children, style, styles: overrides }: DropMenuGroupProps) {
  const styles = useStyleNew(groupStyles, overrides);
  // State keeps one record for the life of the group. A new one on each render would make every
  // menu register again.
  const [group] = useState(makeGroup);
  return (
    <DropMenuContext value={group}>
      <View style={[styles.wrapper, style]}>{children}</View>
    </DropMenuContext>
  );
}
