import type { ComponentProps } from 'react';
import { TouchableOpacity, View } from '../../primitivesIndex';

type Props = Pick<
  ComponentProps<typeof TouchableOpacity>,
  'accessibilityRole' | 'activeOpacity' | 'children' | 'hitSlop' | 'onPress' | 'style'
>;

/**
 * A touchable area if there is an `onPress`, otherwise a plain view. With a disabled area, a screen reader
 * would also announce the buttons inside as disabled.
 */
export const TouchBox = (props: Props) =>
  props.onPress ? <TouchableOpacity {...props} /> : <View style={props.style}>{props.children}</View>;
