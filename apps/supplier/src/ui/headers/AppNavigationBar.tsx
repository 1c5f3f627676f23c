/*
 * Lays out a top bar with a left, a middle and a right area. An icon or a title given for a side
 * creates a standard button there, and the screen's own element follows it in the same area, so
 * both can appear together. The bar holds no state: presses go straight to the handlers in the
 * props, and the styles in the props are merged over the bar's own.
 */
import { memo, type ReactNode } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture, type PictureSource } from '../pictures/Picture';
import { colors } from '../theme/colors';
import { barHeight } from './barHeights';

interface NavItemProps {
  icon?: PictureSource;
  iconStyle?: StyleProp<ImageStyle>;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  /** For screen readers, if the item is only a picture. */
  accessibilityLabel?: string;
}

/** A button with a picture, a text, or both. */
export const NavItem = memo(function NavItem(props: NavItemProps) {
  // Because of `memo`, the button renders again only if a prop differs by identity. A handler or
  // style object created anew in each render of the parent defeats this.
  const { icon, iconStyle, title, titleStyle, onPress, accessibilityLabel } = props;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      style={styles.item}
      onPress={onPress}
    >
      {icon && <Picture source={icon} style={iconStyle} />}
      {title ? <Text style={[styles.itemText, titleStyle]}>{title}</Text> : null}
    </TouchableOpacity>
  );
});

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Elements after the title, the left and the right item. */
  titleItem?: ReactNode;
  leftNavItem?: ReactNode;
  rightNavItem?: ReactNode;
  leftIcon?: PictureSource;
  leftTitle?: string;
  /**
   * Belongs to the standard button, so it has no effect without `leftIcon` or `leftTitle`. An
   * element passed as `leftNavItem` handles its own presses. The same holds on the right.
   */
  onLeftPress?: () => void;
  rightIcon?: PictureSource;
  rightTitle?: string;
  onRightPress?: () => void;
  /**
   * These four come last in their style arrays, so they win over the bar's values, including its
   * height and the shares of the three areas.
   */
  leftStyle?: StyleProp<ViewStyle>;
  centerStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
  navBarStyle?: StyleProp<ViewStyle>;
}

/** A top bar with three areas. Each has a standard item and room for an element of the screen. */
export function AppNavigationBar(props: Props) {
  // On the left, a picture without a title is read out as 返回; with a title, the title is read.
  const { leftIcon, leftTitle, rightIcon, rightTitle } = props;
  return (
    <View style={[styles.bar, props.navBarStyle]}>
      <View style={[styles.side, styles.left, props.leftStyle]}>
        {(leftIcon || leftTitle) && (
          <NavItem
            icon={leftIcon}
            title={leftTitle}
            onPress={props.onLeftPress}
            accessibilityLabel={leftTitle || '返回'}
          />
        )}
        {props.leftNavItem}
      </View>
      <View style={[styles.center, props.centerStyle]}>
        {props.title ? (
          <Text accessibilityRole="header" style={[styles.title, props.titleStyle]}>
            {props.title}
          </Text>
        ) : null}
        {props.titleItem}
      </View>
      <View style={[styles.side, styles.right, props.rightStyle]}>
        {(rightIcon || rightTitle) && (
          <NavItem icon={rightIcon} title={rightTitle} onPress={props.onRightPress} />
        )}
        {props.rightNavItem}
      </View>
    </View>
  );
}

/**
 * The sides take one share each and the middle two, so the title stays centred even if only one
 * side is filled: a bar 360 wide splits into 90, 180 and 90. Each height less its top padding
 * leaves 44 (88 - 44, 64 - 20, 44 - 0), which is also the least height of a button. Change these
 * numbers together, or the buttons no longer fit the bar.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.$bgCorF,
    ...barHeight(
      { paddingTop: 44, height: 88 },
      { paddingTop: 20, height: 64 },
      { paddingTop: 0, height: 44 },
    ),
  },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  left: { justifyContent: 'flex-start' },
  right: { justifyContent: 'flex-end' },
  center: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 18, color: colors.$TColor, fontWeight: '600', textAlign: 'center' },
  item: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 15,
  },
  itemText: { fontSize: 15, color: 'white' },
});
