/*
 * Shows indicators side by side in a strip that scrolls, with guide wrappers around the strip and
 * around each tile. Entries are first taken from `data` by `entriesOf`, and with none left nothing
 * is drawn, not even the outer wrapper. The width of the tiles depends on how many there are
 * unless the caller sets it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { GuideWrapper } from '../../guide/guideIndex';
import { SideScroll } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { cardMetrics } from '../parts/cardMetrics';
import { QuotaTile, type TrendQuota } from './QuotaTile';
import { tileWidth } from './tileWidth';

interface Props<Quota> {
  data?: readonly Quota[] | null;
  /**
   * Wins over a width in `itemStyle`, because it comes last in the tile's style.
   */
  itemWidth?: number;
  itemStyle?: StyleProp<Themed<ViewStyle>>;
  style?: StyleProp<Themed<ViewStyle>>;
  /**
   * The index is the quota's place in `data` as the caller passed it, not in the drawn list. An
   * object that is in `data` twice reports its first place.
   */
  onPress?: (quota: Quota, index: number) => void;
  onScrollBeginDrag?: (data: readonly Quota[]) => void;
}

/** Indicators in a row that scrolls. */
export function Quotas<Quota extends TrendQuota>(props: Props<Quota>) {
  const { data, itemStyle, style, onPress, onScrollBeginDrag } = props;
  const quotas = entriesOf(data);
  // Beyond this line `data` holds at least one entry, which the `data!` in the handlers below
  // depend on.
  if (quotas.length === 0) return null;
  const width = props.itemWidth ?? tileWidth(quotas.length);
  return (
    <GuideWrapper elementType="store-quotas">
      <SideScroll
        showsHorizontalScrollIndicator={false}
        style={[
          { marginHorizontal: cardMetrics.padding, marginTop: 16, marginBottom: 4, overflow: 'visible' },
          style,
        ]}
        onScrollBeginDrag={() => onScrollBeginDrag?.(data!)}
      >
        {quotas.map((quota, index) => (
          <GuideWrapper key={index} elementType="store-quota" elementKey={quota.name_en} elementData={quota}>
            <QuotaTile
              data={quota}
              style={[{ marginRight: index < quotas.length - 1 ? 8 : 0 }, itemStyle, { width }]}
              onPress={() => onPress?.(quota, data!.indexOf(quota))}
            />
          </GuideWrapper>
        ))}
      </SideScroll>
    </GuideWrapper>
  );
}
