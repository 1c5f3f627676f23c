import type { PieSeriesOption, Plot, Slice } from './options';

export interface Point {
  x: number;
  y: number;
}

export interface PlacedSlice extends Slice {
  position: number;
  /** Degrees clockwise from twelve o'clock. */
  from: number;
  to: number;
  opacity: number;
  fill?: string;
  /** The line to an outside label: its points at the ring, at the bend and at the text. */
  leader: [Point, Point, Point];
  isRight: boolean;
}

export interface PieLayout {
  centre: Point;
  inner: number;
  outer: number;
  total: number;
  slices: PlacedSlice[];
  /** Shrinks the pie to make room for labels that were moved apart. */
  scale: number;
  shift: number;
}

const labelRoom = 38;

export function pointAt({ x, y }: Point, radius: number, degrees: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return { x: x + radius * Math.sin(angle), y: y - radius * Math.cos(angle) };
}

/**
 * The order in which a ring draws its slices: the largest first, equal ones in reverse. `position` is the
 * index in this list.
 */
export const sliceOrder = <One extends Slice>(slices: readonly One[]): One[] =>
  [...slices].reverse().sort((a, b) => b.value - a.value);

export function layoutPie(series: PieSeriesOption, plot: Plot): PieLayout {
  const { data, radius, color, gap = 0, startAngle = 0, antiClock, showLabel } = series;
  const centre = { x: (plot.x1 + plot.x2) / 2, y: (plot.y1 + plot.y2) / 2 };
  const largest = Math.min(plot.x2 - plot.x1, plot.y2 - plot.y1) / 2;
  const [inner, outer] = radius.map(share => (largest * Number.parseInt(share, 10)) / 100) as [
    number,
    number,
  ];
  const total = data.reduce((sum, { value }) => sum + (Number(value) || 0), 0);
  const ordered = sliceOrder(data);

  let sum = 0;
  const slices = ordered.map((slice, position): PlacedSlice => {
    const start = (sum / total) * 360;
    sum += Number(slice.value) || 0;
    const end = (sum / total) * 360;
    const from = startAngle + (antiClock ? 360 - end : start);
    // A slice narrower than the gap is not drawn: it would overlap its neighbour.
    const to = Math.max(from, startAngle + (antiClock ? 360 - start : end) - gap);
    const middle = (from + to) / 2;
    const near = pointAt(centre, outer + 10, middle);
    const bend = pointAt(centre, outer + 20, middle);
    const isRight = near.x > centre.x;
    return {
      ...slice,
      position,
      from,
      to,
      isRight,
      opacity: slice.color ? 1 : 1 - (0.8 / ordered.length) * position,
      fill: slice.color ?? color,
      leader: [near, bend, { x: isRight ? plot.x2 : plot.x1, y: bend.y }],
    };
  });

  const bounds = showLabel === 'around' ? pushApart(slices, plot) : { top: plot.y1, bottom: plot.y2 };
  const scale = (plot.y2 - plot.y1) / (bounds.bottom - bounds.top + labelRoom);
  return { centre, inner, outer, total, slices, scale, shift: centre.y - centre.y * scale - labelRoom / 2 };
}

/**
 * Keeps room for two lines between labels on the same side. Labels on the right move down, labels on the left
 * move up.
 */
function pushApart(slices: PlacedSlice[], plot: Plot) {
  let top = plot.y1;
  let bottom = plot.y2;
  slices.forEach((slice, at) => {
    const before = slices[at - 1];
    if (!before || before.isRight !== slice.isRight) return;
    const [near, bend, text] = slice.leader;
    const limit = before.leader[2].y + (slice.isRight ? labelRoom : -labelRoom);
    const isClear = slice.isRight ? text.y >= limit : text.y <= limit;
    if (isClear) return;
    // The bend moves along the first part of the label's line. If that part is level, only the height
    // changes.
    const slope = bend.y - near.y;
    const x = Math.abs(slope) < 0.01 ? bend.x : near.x + ((bend.x - near.x) / slope) * (limit - near.y);
    slice.leader = [near, { x, y: limit }, { x: text.x, y: limit }];
    top = Math.min(top, limit);
    bottom = Math.max(bottom, limit);
  });
  return { top, bottom };
}

/**
 * A ring segment as one closed path. A full ring has two halves, since an arc that ends where it began isn't
 * drawn.
 */
export function ringPath(centre: Point, inner: number, outer: number, from: number, to: number): string {
  if (to - from >= 360) {
    return (
      ringPath(centre, inner, outer, from, from + 180) +
      ringPath(centre, inner, outer, from + 180, from + 359.99)
    );
  }
  const at = (radius: number, degrees: number) => {
    const { x, y } = pointAt(centre, radius, degrees);
    return `${x} ${y}`;
  };
  const large = to - from > 180 ? 1 : 0;
  return (
    `M${at(inner, from)}L${at(outer, from)}A${outer} ${outer} 0 ${large} 1 ${at(outer, to)}` +
    `L${at(inner, to)}A${inner} ${inner} 0 ${large} 0 ${at(inner, from)}Z`
  );
}
