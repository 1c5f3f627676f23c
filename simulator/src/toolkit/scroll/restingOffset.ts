import type { ScrollViewProps } from 'react-native';

export interface Release {
  /** The content's offset at the release. */
  offset: number;
  /** In pixels a millisecond, positive towards the end of the content. */
  velocity: number;
  /** The largest offset. */
  limit: number;
  /** The visible length. */
  length: number;
  os: string;
}

type SnapProps = Pick<
  ScrollViewProps,
  | 'decelerationRate'
  | 'disableIntervalMomentum'
  | 'pagingEnabled'
  | 'snapToAlignment'
  | 'snapToEnd'
  | 'snapToInterval'
  | 'snapToOffsets'
  | 'snapToStart'
>;

const rates = { normal: 0.998, fast: 0.99 };

/** The whole row or page that a movement ends at: the next one in its direction, or the nearest. */
function wholeStep(position: number, velocity: number): number {
  if (Math.abs(position - Math.round(position)) < 0.01) return Math.round(position);
  if (velocity > 0) return Math.ceil(position);
  return velocity < 0 ? Math.floor(position) : Math.round(position);
}

function amongOffsets(
  offsets: number[],
  target: number,
  { velocity, limit }: Release,
  props: SnapProps,
): number {
  const { snapToStart = true, snapToEnd = true } = props;
  const below = offsets.findLast(offset => offset <= target) ?? 0;
  const above = offsets.find(offset => offset >= target) ?? limit;
  // Before the first and beyond the last offset the content may be free to rest anywhere.
  if (!snapToEnd && target >= (offsets.at(-1) ?? limit)) return target;
  if (!snapToStart && target <= (offsets[0] ?? 0)) return target;
  if (velocity > 0) return above;
  if (velocity < 0) return below;
  return target - below < above - target ? below : above;
}

/** Where the content comes to rest after the finger has let go, by the rules of the native scroll views. */
export function restingOffset(release: Release, props: SnapProps): number {
  const { offset, velocity, limit, length, os } = release;
  const { decelerationRate = 'normal', snapToInterval, snapToOffsets, snapToAlignment } = props;
  const rate = typeof decelerationRate === 'number' ? decelerationRate : rates[decelerationRate];
  const coasted = offset + (velocity * rate) / (1 - rate);
  const free = Math.min(limit, Math.max(0, props.disableIntervalMomentum ? offset : coasted));
  let rest = free;
  if (props.pagingEnabled) {
    rest = length > 0 ? wholeStep(offset / length, velocity) * length : 0;
  } else if (snapToOffsets?.length) {
    rest = amongOffsets(snapToOffsets, free, release, props);
  } else if (snapToInterval) {
    const spare = length - snapToInterval;
    const shift = { start: 0, center: spare / 2, end: spare }[snapToAlignment ?? 'start'];
    // Android ignores the alignment when it looks for the row, but still subtracts it from the row's place.
    const looked = os === 'android' ? free : free + shift;
    rest = wholeStep(looked / snapToInterval, velocity) * snapToInterval - shift;
  }
  return Math.min(limit, Math.max(0, rest));
}

export const snaps = ({ pagingEnabled, snapToInterval, snapToOffsets }: SnapProps): boolean =>
  Boolean(pagingEnabled || snapToInterval || snapToOffsets?.length);
