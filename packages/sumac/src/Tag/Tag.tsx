/*
 * Draws a label as an outer view for the caller's `style` and an inner box with the look, corners,
 * optional icon and text. The type and radius names are looked up in tables that give the names of
 * style entries, and `useStyleNew` supplies those entries with the caller's overrides.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { Icon, type IconName } from '../Icon/Icon';
import { tagCorners, tagLooks, tagStyles } from './styles';

export interface TagProps {
  type?: keyof typeof tagLooks;
  /** Which corners are round, or the radius of all. */
  radius?: keyof typeof tagCorners | number;
  icon?: IconName;
  /** A fixed width, in which a longer text is cut. */
  width?: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /** The text. */
  children?: ReactNode;
}

/** A small label on one line. */
export function Tag({
  type = 'default',
  radius = 'default',
  icon,
  width,
  style,
  styles: overrides,
  children,
}: TagProps) {
  const tokens = useThemeNew();
  const styles = useStyleNew(tagStyles, overrides);
  // A type outside the table gives undefined here, which is why each use of `look` is guarded.
  const look = tagLooks[type];
  const corners = typeof radius === 'number' ? undefined : tagCorners[radius];
  // Goes on both views, so the box fills the fixed width. A width of 0 counts as none.
  const fixed = width ? { width } : undefined;
  return (
    <View style={[{ paddingHorizontal: 0 }, fixed, style]}>
      <View
        style={[
          styles.wrapper,
          look && styles[look.box],
          typeof radius === 'number' ? { borderRadius: radius } : corners && styles[corners],
          fixed,
        ]}
      >
        {icon ? (
          <Icon
            icon={icon}
            size={tokens.tag_icon_size}
            style={children ? { marginRight: tokens.tag_icon_margin } : undefined}
          />
        ) : null}
        <Text numberOfLines={1} style={[{ flexShrink: 1 }, look && styles[look.text]]}>
          {children}
        </Text>
      </View>
    </View>
  );
}
