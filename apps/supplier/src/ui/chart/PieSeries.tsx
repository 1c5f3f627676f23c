/*
 * Renders one pie series as SVG and keeps no state of its own. layoutPie sorts the slices and
 * gives them angles, opacity and label points, and each slice becomes a ring segment under one
 * common transform. A press only reports the slice's position; the choice comes back through
 * activeIndex, which swells that slice and decides what the middle texts describe.
 */
import { theme } from '@zv/legacy-kit';
import { Circle, G, Path, Polyline, Text } from 'react-native-svg';
import { wholePercent } from '../../core/format/decimals';
import type { PieSeriesOption, Plot, Slice } from './options';
import { layoutPie, type PieLayout, ringPath } from './pieLayout';

interface Props {
  series: PieSeriesOption;
  plot: Plot;
  /**
   * A position in the sorted drawing order, not in series.data: for the values 2 and 5, position 0
   * is the 5.
   */
  activeIndex?: number;
  onPress: (event: { index: number }) => void;
}

const percentage = (value: number, total: number) => `${wholePercent(value, total)}%`;
const textSize = theme.$font_size_base;

/** A ring of slices, with texts in its middle or labels around it. */
export function PieSeries({ series, plot, activeIndex, onPress }: Props) {
  // A total of 0 would make the angles 0 / 0, so slices are skipped then, while the middle texts
  // are still drawn.
  const pie = layoutPie(series, plot);
  const { centre, inner, outer, slices, scale, shift } = pie;
  const isAround = series.showLabel === 'around';
  // SVG applies the rightmost step first: centre to the origin, shrink, back again, then shift.
  // Without the inner moves, scaling would also pull the ring towards the origin.
  const place = `translate(0 ${shift}) translate(${centre.x} ${centre.y}) scale(${scale}) translate(${-centre.x} ${-centre.y})`;
  return (
    <G>
      {pie.total > 0
        ? slices.map(slice => {
            const { position, from, to, fill, opacity } = slice;
            // Widens the ring by 5 at both edges. The inner radius stops at 0, so a solid pie
            // never gets a negative one.
            const swell = !isAround && position === activeIndex ? 5 : 0;
            return (
              <G
                key={position}
                transform={place}
                onPress={isAround ? undefined : () => onPress({ index: position })}
              >
                <Path
                  d={ringPath(centre, Math.max(0, inner - swell), outer + swell, from, to)}
                  fill={fill}
                  fillOpacity={opacity}
                />
                {isAround ? <OutsideLabel series={series} pie={pie} slice={slice} /> : null}
              </G>
            );
          })
        : null}
      {series.showLabel === 'center' ? (
        <CentreTexts series={series} pie={pie} active={slices[activeIndex ?? -1]} />
      ) : null}
    </G>
  );
}

interface LabelProps {
  series: PieSeriesOption;
  pie: PieLayout;
  slice: PieLayout['slices'][number];
}

function OutsideLabel({ series, pie, slice }: LabelProps) {
  const [near, bend, text] = slice.leader;
  const [first, second] = series.label ?? [];
  // The text point lies on the plot's edge, so the text must run inwards from it.
  const anchor = slice.isRight ? 'end' : 'start';
  return (
    <>
      <Circle cx={near.x} cy={near.y} r={3} fill={series.color} />
      <Polyline
        points={[near, bend, text].map(({ x, y }) => `${x},${y}`).join(' ')}
        stroke={series.color}
        strokeWidth={1}
        fill="none"
      />
      <Text x={text.x} y={text.y - 5} textAnchor={anchor} fontSize={textSize} fill={theme.$color_text_base}>
        {first ? first(slice, pie.total) : percentage(slice.value, pie.total)}
      </Text>
      <Text x={text.x} y={text.y + 14} textAnchor={anchor} fontSize={textSize} fill={theme.$color_text_third}>
        {second ? second(slice, pie.total) : slice.name}
      </Text>
    </>
  );
}

/** The texts in the middle, about the chosen slice or the whole ring. */
function CentreTexts({ series, pie, active }: { series: PieSeriesOption; pie: PieLayout; active?: Slice }) {
  const [first, second] = series.label ?? [];
  // With no chosen slice the total is shown. It has no name, so the default second text stays
  // empty.
  const shown = active ?? { value: pie.total };
  const [x, y] = [Math.trunc(pie.centre.x), Math.trunc(pie.centre.y)];
  return (
    <>
      <Text x={x} y={y} textAnchor="middle" fontSize={textSize} fill={theme.$color_text_base}>
        {first ? first(shown, pie.total) : percentage(shown.value, pie.total)}
      </Text>
      <Text
        x={x}
        y={y + textSize * 1.5}
        textAnchor="middle"
        fontSize={textSize}
        fill={theme.$color_text_third}
      >
        {second ? second(shown, pie.total) : shown.name}
      </Text>
    </>
  );
}
