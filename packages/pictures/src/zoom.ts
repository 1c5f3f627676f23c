/** How a picture lies in its frame: enlarged around the middle, then moved. */
export interface Placing {
  scale: number;
  x: number;
  y: number;
}

/** What the fingers have done since `Placing` was taken: how far they spread, and where they went. */
export interface Gesture {
  spread: number;
  dx: number;
  dy: number;
}

export const fitted: Placing = { scale: 1, x: 0, y: 0 };
const largest = 3;

const within = (value: number, limit: number) => Math.min(Math.max(value, -limit), limit);

/** The picture's place after a gesture. It never gets smaller than its frame and never leaves it. */
export function follow(from: Placing, { spread, dx, dy }: Gesture, width: number, height: number): Placing {
  const scale = Math.min(Math.max(from.scale * spread, 1), largest);
  const grown = scale / from.scale;
  return {
    scale,
    x: within(from.x * grown + dx, ((scale - 1) * width) / 2),
    y: within(from.y * grown + dy, ((scale - 1) * height) / 2),
  };
}
