import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

type Look = StyleProp<Themed<ViewStyle>>;

export interface Segment {
  value?: number | string;
  /** The style of the segment's bar. */
  style?: Look;
}

interface Props<Part extends Segment> {
  data?: readonly Part[] | Part;
  /** The value of the full bar. With 0, it is the sum of all values. */
  total?: number | string;
  /** All bars begin at the left edge, the shorter ones over the longer. */
  absolute?: boolean;
  /** Drawn above a segment's bar. */
  renderTag?: (segment: Part, index: number) => ReactNode;
  itemWrapper?: Look;
  style?: Look;
}

/** A text that isn't a number counts as 1. */
function numberOf({ value }: Segment): number {
  const number = Number(value);
  return Number.isNaN(number) ? 1 : number;
}

/** A bar in segments. */
export function Progress<Part extends Segment>(props: Props<Part>) {
  const { data = [], absolute = false, renderTag, itemWrapper, style } = props;
  const given = entriesOf([data].flat() as Part[]);
  const total = Number(props.total) || given.reduce((sum, segment) => sum + numberOf(segment), 0);
  const segments = absolute ? [...given].sort((a, b) => numberOf(b) - numberOf(a)) : given;
  const placeOf = (segment: Part): ViewStyle => {
    const share = total === 0 ? 0 : Math.max(0, numberOf(segment) / total);
    return absolute
      ? { position: 'absolute', left: 0, width: `${Math.min(1, share) * 100}%` }
      : { flexGrow: share, flexShrink: 1, flexBasis: 0 };
  };
  return (
    <View style={[{ height: 12, borderRadius: '$borderRadius_xl' }, style]}>
      <View style={{ flexDirection: 'row' }}>
        {segments.map((segment, index) => (
          <View
            key={index}
            style={[{ marginRight: index < segments.length - 1 ? 4 : 0 }, placeOf(segment), itemWrapper]}
          >
            {renderTag?.(segment, index)}
            <View style={[styles.bar, segment.style]} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({ bar: { height: 12, borderRadius: '$borderRadius_xl' } });
