import type { FlexAlignType, ViewProps, ViewStyle } from 'react-native';
import { Pressable, View } from 'react-native';

const places = {
  start: 'flex-start',
  center: 'center',
  end: 'flex-end',
  between: 'space-between',
  around: 'space-around',
} as const;

type Justify = keyof typeof places | NonNullable<ViewStyle['justifyContent']>;
type Align = 'start' | 'end' | FlexAlignType;

interface FlexProps extends ViewProps {
  direction?: 'row' | 'column';
  /** Along the main axis; "between" and "space-between" mean the same, and so on. */
  justify?: Justify;
  /** Across the main axis. */
  align?: Align;
  wrap?: 'wrap' | 'nowrap';
  flex?: number;
  /** Makes the whole box one touch target. */
  onPress?: () => void;
}

const placed = <T extends string>(name: T) => (places as Record<string, string>)[name] ?? name;

/** A row, or column, of its children. */
export function Flex({
  direction = 'row',
  justify = 'start',
  align = 'center',
  wrap = 'nowrap',
  flex,
  onPress,
  style,
  ...rest
}: FlexProps) {
  const layout = {
    flexDirection: direction,
    justifyContent: placed(justify),
    alignItems: placed(align),
    flexWrap: wrap,
    ...(flex === undefined ? {} : { flex }),
  } as ViewStyle;
  return onPress ? (
    <Pressable
      accessibilityRole="button"
      {...rest}
      style={({ pressed }) => [layout, style, pressed && { opacity: 0.6 }]}
      onPress={() => onPress()}
    />
  ) : (
    <View {...rest} style={[layout, style]} />
  );
}
