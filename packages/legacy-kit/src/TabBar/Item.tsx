/*
 * Draws one tab button: an icon with an optional badge on it, and a title below. The bar clones
 * each item to hand it the two tints and the style overrides, while the caller sets the rest. No
 * selection is stored here, so a press only calls `onPress`, and the tab changes once the caller
 * passes a new `selected`.
 */
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
  Text,
  View,
} from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { tabBarStyles } from './styles';

type Icon = ReactElement | ImageSourcePropType;

export interface ItemProps {
  title?: string;
  selected?: boolean;
  icon?: Icon;
  selectedIcon?: Icon;
  iconStyle?: StyleProp<ImageStyle>;
  /** No badge is drawn for 0 or an empty text. */
  badge?: string | number;
  onPress?: () => void;
  /** The tab's content, drawn by the bar. */
  children?: ReactNode;
  // From the bar.
  tintColor?: ColorValue;
  unselectedTintColor?: ColorValue;
  styles?: StyleOverrides;
}

export function Item({
  title,
  selected = false,
  icon,
  selectedIcon,
  iconStyle,
  badge,
  onPress,
  tintColor,
  unselectedTintColor,
  styles,
}: ItemProps) {
  const parts = useThemedStyles(tabBarStyles, styles);
  // A selected tab without a `selectedIcon` falls back to `icon`. The result may be an element,
  // drawn as it is and without `iconStyle`, or an image source.
  const shown = (selected && selectedIcon) || icon;
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityState={{ selected }}
      aria-selected={selected}
      style={[parts.barItem, selected && parts.barItemSelected]}
      onPress={() => onPress?.()}
    >
      <View>
        {isValidElement(shown)
          ? shown
          : shown && <Image source={shown as ImageSourcePropType} style={[parts.barIcon, iconStyle]} />}
        {badge ? (
          <View style={parts.badge}>
            <Text style={parts.badgeText}>{badge}</Text>
          </View>
        ) : null}
      </View>
      <Text style={[parts.barItemTitle, { color: selected ? tintColor : unselectedTintColor }]}>{title}</Text>
    </Pressable>
  );
}
