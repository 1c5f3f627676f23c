/** The values between which the two thumbs choose. */
export interface Scale {
  min: number;
  max: number;
  /** The highest value of the start thumb and the lowest of the end thumb; 0 counts as none. */
  startMax?: number;
  endMin?: number;
  toFixed: number;
}

/** How far the thumbs stand from their own ends of the bar, in points. */
export interface Thumbs {
  left: number;
  right: number;
}

export interface Range {
  start: number;
  end: number;
}

const rounded = (value: number, decimals: number) => Number(value.toFixed(decimals));
const lengthsOf = ({ min, max, startMax, endMin }: Scale) => ({
  left: (startMax || max) - min,
  right: max - (endMin || min),
});
const held = (value: number, longest: number) => Math.max(0, Math.min(value, longest));

/** The chosen values, where the thumbs can travel `way` points. */
export function rangeAt({ left, right }: Thumbs, way: number, scale: Scale): Range {
  const lengths = lengthsOf(scale);
  const share = (distance: number) => (way > 0 ? distance / way : 0);
  return {
    start: rounded(share(left) * lengths.left + scale.min, scale.toFixed),
    end: rounded(scale.max - share(right) * lengths.right, scale.toFixed),
  };
}

/** The positions of the thumbs for given values. On a scale without length, both are at their ends. */
export function thumbsFor({ start, end }: Range, way: number, scale: Scale): Thumbs {
  const lengths = lengthsOf(scale);
  return {
    left: lengths.left ? held(((start - scale.min) / lengths.left) * way, way) : 0,
    right: lengths.right ? held(((scale.max - end) / lengths.right) * way, way) : 0,
  };
}

/** Drags one thumb, which stops at the end of the bar and at the other thumb. */
export const dragged = (thumbs: Thumbs, side: keyof Thumbs, distance: number, way: number): Thumbs => ({
  ...thumbs,
  [side]: Math.max(0, Math.min(distance, way - thumbs[side === 'left' ? 'right' : 'left'])),
});
