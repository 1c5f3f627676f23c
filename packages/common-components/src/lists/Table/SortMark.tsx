/*
 * Draws two stacked arrow icons for the sort status that the caller passes in; it keeps no state
 * and handles no presses.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import type { SortStatus } from './sorting';

interface Props {
  status?: SortStatus;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof looks>;
}

/** Two arrows. The one that doesn't match the sort order is pale. */
export function SortMark({ status = 'default', style, styles }: Props) {
  const { feedStyle } = useNamedParts(looks, styles);
  const arrow = { size: 6, color: '$text_color_sub' };
  return (
    <View style={style}>
      <CommonIcon name="ic_fold" {...arrow} style={status === 'sortDown' && feedStyle} />
      <CommonIcon name="ic_spread" {...arrow} style={status === 'sortUp' && feedStyle} />
    </View>
  );
}

/**
 * With the status "default" neither arrow gets this look and both stay at full strength.
 * "sortDown" fades `ic_fold`, and "sortUp" fades `ic_spread`.
 */
const looks = CStyleSheet.create({ feedStyle: { opacity: 0.3 } });
