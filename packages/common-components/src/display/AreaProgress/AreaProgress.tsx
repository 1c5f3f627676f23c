/*
 * Draws a bar with nodes at even distances, filled up to the current value, with optional tags
 * above and below. The lists are first rid of missing entries, then the node values become
 * numbers, and `positionOf` turns the current value into a percentage. That percentage sets both
 * the filled length and the place of the round mark, so the two can't drift apart. The rows of
 * nodes and of value tags find the same even distances through layout alone, without `positionOf`.
 */
import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { logUtils } from '../../common/logUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { Progress } from '../Progress/Progress';
import { positionOf } from './position';

interface Props<Value extends number | string, Area> {
  /** The values of the nodes between the areas, in ascending order. */
  valueList?: readonly Value[] | null;
  curValue?: number | string;
  areaList?: readonly Area[] | null;
  /** Drawn above the bar, one in each area. */
  renderAreaTag?: (area: Area, index: number) => ReactNode;
  /** Drawn under the bar, one at each node. */
  renderValueTag?: (value: Value, index: number) => ReactNode;
  color?: string;
  defaultColor?: string;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof looks>;
}

/**
 * The offsets in `looks` depend on this height: the round mark is 10 high, so its top margin is (6
 * − 10) / 2 = −2.
 */
const barHeight = 6;

/** A bar that shows which of several areas a value has reached. */
export function AreaProgress<Value extends number | string, Area>(props: Props<Value, Area>) {
  const { curValue, renderAreaTag, renderValueTag, style } = props;
  const { color = '$primary_color', defaultColor = '$primary_color | 0.3' } = props;
  const parts = useNamedParts(looks, props.styles);
  const [valueList, areaList] = [entriesOf(props.valueList), entriesOf(props.areaList)];
  // Nodes may come as text, and `positionOf` must compare numbers: as text, "1000" is less than
  // "200". What isn't a number counts as 0.
  const nodes = valueList.map(value => Number(value) || 0);
  const position = positionOf(Number(curValue) || 0, nodes);
  // Shifts the value tags under their nodes. Three nodes make four areas of 25%, so each end gets
  // 12.5% and the tags share the other 75%. Their centres are then at 25%, 50% and 75%, where the
  // nodes are.
  const halfSegment = <View style={{ width: `${50 / (nodes.length + 1)}%` }} />;

  // A set keeps equal numbers once. The numbers are compared, not the given values, so "100" and
  // 100 are equal too.
  const hasEqualNodes = new Set(nodes).size < nodes.length;
  // In an effect that depends on the flag alone, so that the error isn't logged again at each
  // render while the nodes stay equal.
  useEffect(() => {
    if (hasEqualNodes) logUtils.error('AreaProgress：节点值不可以相等');
  }, [hasEqualNodes]);

  return (
    <View style={style}>
      {areaList.length > 0 && renderAreaTag && (
        <View style={parts.areaTagBox}>
          {areaList.map((area, index) => (
            <View key={index} style={parts.areaTagItemBox}>
              {renderAreaTag(area, index)}
            </View>
          ))}
        </View>
      )}
      <View>
        <Progress
          absolute
          total={100}
          style={{ height: barHeight }}
          data={[
            { value: 100, style: { backgroundColor: defaultColor, height: barHeight } },
            { value: position, style: { backgroundColor: color, height: barHeight } },
          ]}
        />
        {nodes.length > 0 && (
          <View style={parts.markBox}>
            {nodes.map((_node, index) => (
              <View key={index} style={parts.mark} />
            ))}
          </View>
        )}
        <View style={parts.curMarkBox}>
          <View style={{ width: `${position}%` }} />
          <View style={parts.curMarkOut}>
            <View style={parts.curMarkInner} />
          </View>
        </View>
      </View>
      {nodes.length > 0 && renderValueTag && (
        <View style={parts.valueTagBox}>
          {halfSegment}
          {valueList.map((value, index) => (
            <View key={index} style={parts.valueTagItemBox}>
              {renderValueTag(value, index)}
            </View>
          ))}
          {halfSegment}
        </View>
      )}
    </View>
  );
}

/**
 * Negative side margins use up the width of each node, 6 − 3 − 3 = 0, so `space-evenly` divides
 * the whole bar. The round mark's left margin of −5 is half its width and puts its centre at the
 * end of the spacer before it.
 */
const looks = CStyleSheet.create({
  areaTagBox: { width: '100%', flexDirection: 'row' },
  valueTagBox: { width: '100%', flexDirection: 'row', alignItems: 'flex-start' },
  areaTagItemBox: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  valueTagItemBox: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  markBox: { position: 'absolute', width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
  mark: {
    width: 6,
    height: 6,
    // Puts the centre of the node on the border between two areas.
    marginHorizontal: -3,
    borderRadius: 4,
    opacity: 0.6,
    backgroundColor: '$container_bg_color',
  },
  curMarkBox: { position: 'absolute', width: '100%', flexDirection: 'row' },
  curMarkOut: {
    width: 10,
    height: 10,
    marginLeft: -5,
    marginTop: -2,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$container_bg_color',
    shadowColor: '#000000',
    shadowOpacity: 0.3,
    shadowRadius: 4,
    shadowOffset: { width: 0, height: 0 },
    elevation: 2,
  },
  curMarkInner: { width: 4, height: 4, borderRadius: 2, backgroundColor: '$primary_color' },
});
