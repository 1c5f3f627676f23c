import type { ComponentProps } from 'react';
import { TouchableOpacity, View } from '../../primitivesIndex';

type Props = Pick<
  ComponentProps<typeof TouchableOpacity>,
  'accessibilityRole' | 'activeOpacity' | 'children' | 'hitSlop' | 'onPress' | 'style'
>;

/**
 * A touch area where somebody listens, else a plain box: one that is merely disabled says so to screen readers, also
 * of the buttons that stand in it.
 */
export const TouchBox = (props: Props) =>
  props.onPress ? <TouchableOpacity {...props} /> : <View style={props.style}>{props.children}</View>;
