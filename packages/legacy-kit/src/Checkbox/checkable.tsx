/*
 * Wraps a component so that a triangle with a check icon lies over its corner. The wrapper fills
 * in the defaults for size and kind, passes all props on to the component, and picks the mark's
 * styles by names built from those props.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemoteIcon } from '../RemoteIcon/RemoteIcon';
import { theme } from '../theme';

export interface CheckableProps {
  checked?: boolean;
  disabled?: boolean;
  /** Size and colour of the mark. */
  size?: 'lg' | 'sm';
  /**
   * The colour of the mark while the item is enabled; a disabled item has its own colour, even
   * when checked.
   */
  checkedType?: 'default' | 'important';
}

/** Gives a component a check mark in its lower right corner while it is checked or disabled. */
export function checkable<P extends object>(Component: ComponentType<P>) {
  return function Checkable({
    size = 'lg',
    checkedType = 'default',
    ...props
  }: Omit<P, keyof CheckableProps> & CheckableProps) {
    // These two stay in `props`, so the component gets them as well.
    const { checked, disabled } = props as CheckableProps;
    // Puts back the two props that were taken out for their defaults.
    const inner = { ...props, size, checkedType } as unknown as P;
    return (
      <View style={styles.wrapper}>
        <Component {...inner} />
        {(checked || disabled) && (
          <View
            pointerEvents="none"
            style={[styles.close, styles[size], styles[`${disabled ? 'disabled' : checkedType}Color`]]}
          >
            <RemoteIcon icon="/icon/new/icon_white_checked" style={[styles.icon, styles[`${size}Icon`]]} />
          </View>
        )}
      </View>
    );
  };
}

/**
 * The mark is a box without content, so its borders meet along the diagonals. Colouring the right
 * and bottom ones and leaving the others transparent gives a triangle in the lower right corner.
 */
const corner = (color: string) => ({ borderRightColor: color, borderBottomColor: color });

// The kit's own colours, whatever the app's theme.
const styles = StyleSheet.create({
  wrapper: { overflow: 'hidden' },
  close: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderTopColor: 'transparent',
    borderLeftColor: 'transparent',
  },
  lg: { borderWidth: 14 },
  sm: { borderWidth: 8 },
  defaultColor: corner(theme.$global_base_3),
  importantColor: corner(theme.$global_important),
  disabledColor: corner(theme.$fill_disabled),
  icon: { position: 'absolute' },
  lgIcon: { right: -13, bottom: -10, width: 15, height: 9 },
  smIcon: { right: -7, bottom: -7, width: 8, height: 8 },
});
