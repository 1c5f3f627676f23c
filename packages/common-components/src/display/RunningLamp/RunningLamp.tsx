import { HorizontalRunningLamp, type HorizontalRunningLampProps } from './HorizontalRunningLamp';
import type { LampItem } from './labels';
import { VerticalRunningLamp, type VerticalRunningLampProps } from './VerticalRunningLamp';

type Props<Item extends LampItem> =
  | ({ horizontal: true } & HorizontalRunningLampProps<Item>)
  | ({ horizontal?: false } & VerticalRunningLampProps<Item>);

/** A marquee of short texts: one at a time, or all in one line with `horizontal`. */
export function RunningLamp<Item extends LampItem>(props: Props<Item>) {
  const style = [{ backgroundColor: '$container_bg_color' } as const, props.style];
  return props.horizontal ? (
    <HorizontalRunningLamp {...props} style={style} />
  ) : (
    <VerticalRunningLamp {...props} style={style} />
  );
}
