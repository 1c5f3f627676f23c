/*
 * Lays the target cards out as pages of a carousel that is as high as its tallest card. Each page
 * reports its height after layout; the heights are kept in state and the largest sets the
 * carousel's height on the next render. Turning, looping and the dots come into play only with
 * more than one target.
 */
import { Carousel } from '@zvrn/sumac/newer';
import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { TargetCard, type TargetCardProps, type TargetRecord } from './TargetCard';

/** The room under the cards for the dots. */
const dotsHeight = 25;

interface Props<Target> {
  data?: readonly Target[] | null;
  /** Called with the target whose details the user wants to see. */
  onClick?: (target: Target, index: number) => void;
  style?: StyleProp<Themed<ViewStyle>>;
  /** The styles of the swiper, and of every card in it. */
  styles?: NamedParts<typeof looks> & TargetCardProps['styles'];
}

/** Targets side by side, in a carousel that moves on by itself. */
export function TargetSwiperCard<Target extends TargetRecord>(props: Props<Target>) {
  const { onClick, style } = props;
  const data = entriesOf(props.data);
  // The same styles object goes to the swiper here and to each card below, so one name reaches
  // both if both know it.
  const styles = useNamedParts(looks, props.styles);
  // Keyed by page index. The hook must stay above the early return for an empty list, since hooks
  // have to run in the same order on every render.
  const [heights, setHeights] = useState<Readonly<Record<number, number>>>({});
  // Looks up only the indexes now in use, so heights left over from a longer list don't count. The
  // 0 keeps Math.max from giving -Infinity for an empty list.
  const tallest = Math.max(0, ...data.map((_target, index) => heights[index] ?? 0));
  const turns = data.length > 1;

  // Lies over the carousel, so it lets touches through to the cards.
  const dots = (current: number) => (
    <View pointerEvents="none" style={styles.paginationStyle}>
      {data.map((_target, index) => (
        <View key={index} style={index === current ? styles.activeDotView : styles.dotView} />
      ))}
    </View>
  );

  if (data.length === 0) return <View style={style} />;
  // The height stays undefined until a page is measured. Then two cards of 180 and 200 give 200 +
  // 25 = 225, while a single card of 180 gives 180. The state is updated from its previous value,
  // because several pages can report before the next render. The index for onClick is looked up in
  // the caller's own list.
  return (
    <View style={style}>
      <Carousel
        autoPlay={turns}
        autoplayTimeout={5000}
        loop={turns}
        height={tallest === 0 ? undefined : tallest + (turns ? dotsHeight : 0)}
        showIndicators={turns}
        renderIndicators={dots}
      >
        {data.map((target, index) => (
          <Page key={index} onHeight={height => setHeights(known => ({ ...known, [index]: height }))}>
            <TargetCard
              data={target}
              styles={props.styles}
              onClickMore={() => onClick?.(target, props.data!.indexOf(target))}
            />
          </Page>
        ))}
      </Carousel>
    </View>
  );
}

/**
 * The View wraps the card so that its own layout gives the height to report.
 */
const Page = ({ children, onHeight }: { children: ReactNode; onHeight: (height: number) => void }) => (
  <View onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>{children}</View>
);

const dot = {
  height: 3,
  marginHorizontal: 3,
  borderRadius: 1.5,
  backgroundColor: '$container_bg_color',
} as const;

const looks = CStyleSheet.create({
  dotView: { ...dot, width: 4 },
  activeDotView: { ...dot, width: 11 },
  paginationStyle: {
    position: 'absolute',
    bottom: 14,
    left: 0,
    right: 0,
    height: 3,
    flexDirection: 'row',
    justifyContent: 'center',
  },
});
