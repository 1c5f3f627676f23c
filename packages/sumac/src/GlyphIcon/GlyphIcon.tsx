/*
 * Draws one glyph of the registry in a single colour. The name picks the outlines, `sideOf` turns
 * the size into a side, and `Drawing` scales the grid of 48 to it, so at size 24 the line width of
 * 3.5 comes out as 1.75.
 */
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../foundation/styles';
import { Drawing, type IconSize, type Outline, sideOf } from '../Icon/Drawing';
import { type GlyphName, GlyphRegistry } from './registry';

export type { GlyphName };

export interface GlyphIconProps {
  icon?: GlyphName;
  size?: IconSize;
  /** The theme's primary colour by default. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  onTouchStart?: (event: GestureResponderEvent) => void;
}

/** One of the glyphs that the kit's own lists, accordions and calendars draw. */
export function GlyphIcon({ icon, size, color, style, onTouchStart }: GlyphIconProps) {
  const { $primary_color } = useTheme();
  // Without a name this is undefined, and `Drawing` leaves an empty box.
  const outlines: readonly Outline[] | undefined = icon && GlyphRegistry[icon];
  return (
    <View style={style} onTouchStart={onTouchStart}>
      <Drawing
        outlines={outlines}
        side={sideOf(size)}
        viewBox="0 0 48 48"
        lineWidth={3.5}
        fill={color || $primary_color}
      />
    </View>
  );
}
