import type { ViewStyle } from 'react-native';
import type { WindowRect } from '../foundation/kitUtils';

type Side = 'top' | 'bottom' | 'left' | 'right';
type Align = 'start' | 'center' | 'end';

/** The side of the trigger where the bubble is drawn, and how the two are aligned. */
const placements = {
  topLeft: ['top', 'start'],
  top: ['top', 'center'],
  topRight: ['top', 'end'],
  bottomLeft: ['bottom', 'start'],
  bottom: ['bottom', 'center'],
  bottomRight: ['bottom', 'end'],
  leftTop: ['left', 'start'],
  left: ['left', 'center'],
  leftBottom: ['left', 'end'],
  rightTop: ['right', 'start'],
  right: ['right', 'center'],
  rightBottom: ['right', 'end'],
} satisfies Record<string, [Side, Align]>;

export type Placement = keyof typeof placements;

export interface Measures {
  layer: WindowRect;
  trigger: WindowRect;
  bubble: WindowRect;
}

/** The bubble's place in the layer, `gap` away from the trigger. Undefined for an unknown placement. */
export function placeOf(
  placement: Placement,
  { layer, trigger, bubble }: Measures,
  gap: number,
): ViewStyle | undefined {
  const [side, align] = placements[placement] ?? [];
  if (!side) return undefined;
  const beside: Record<Side, ViewStyle> = {
    top: { top: trigger.y - bubble.h - gap },
    bottom: { top: trigger.y + trigger.h + gap },
    left: { left: trigger.x - bubble.w - gap },
    right: { left: trigger.x + trigger.w + gap },
  };
  const alongRow: Record<Align, ViewStyle> = {
    start: { left: trigger.x },
    center: { left: trigger.x + trigger.w / 2 - bubble.w / 2 },
    end: { right: layer.w - trigger.x - trigger.w },
  };
  const alongColumn: Record<Align, ViewStyle> = {
    start: { top: trigger.y },
    center: { top: trigger.y + trigger.h / 2 - bubble.h / 2 },
    end: { top: trigger.y + trigger.h - bubble.h },
  };
  const along = side === 'top' || side === 'bottom' ? alongRow : alongColumn;
  // Keeps the measured width: near an edge of the screen the bubble would shrink.
  return { position: 'absolute', minWidth: bubble.w, ...beside[side], ...along[align] };
}

/** The arrow sits on the bubble's edge that faces the trigger and is turned towards it. */
const arrows: Record<Side, ViewStyle> = {
  top: { bottom: -3, transform: [{ translateX: -3.5 }, { rotate: '45deg' }] },
  bottom: { top: -3.5, transform: [{ translateX: -3.5 }, { rotate: '225deg' }] },
  left: { right: -3, transform: [{ translateY: -3.5 }, { rotate: '-45deg' }] },
  right: { left: -3, transform: [{ translateY: -3.5 }, { rotate: '135deg' }] },
};
const arrowsAlongRow: Record<Align, ViewStyle> = {
  start: { left: 12 },
  center: { left: '50%' },
  end: { right: 12 },
};
const arrowsAlongColumn: Record<Align, ViewStyle> = {
  start: { top: 12 },
  center: { top: '50%' },
  end: { bottom: 12 },
};

export function arrowOf(placement: Placement): ViewStyle | undefined {
  const [side, align] = placements[placement] ?? [];
  if (!side) return undefined;
  const along = side === 'top' || side === 'bottom' ? arrowsAlongRow : arrowsAlongColumn;
  return { ...arrows[side], ...along[align] };
}
