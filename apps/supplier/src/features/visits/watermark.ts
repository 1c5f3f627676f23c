export interface Geometry {
  canvasWidth: number;
  canvasHeight: number;
  /** All lines are rotated by this angle around the top left corner. In degrees. */
  rotate: number;
  /** The distance from one line to the next. */
  txtSpace: number;
  txtOriginY: number;
  txtFont: number;
}

/** One line: the text several times, with spaces after each. */
export const watermarkText = (text: string, inlineSpace: number, times: number): string =>
  (text + ' '.repeat(inlineSpace - 1)).repeat(times);

/** The middle of each line before the rotation. After it, the lines cover the whole canvas. */
export function watermarkLines(geometry: Geometry): { x: number; y: number }[] {
  const { canvasWidth, canvasHeight, rotate, txtSpace, txtOriginY, txtFont } = geometry;
  const gap = txtSpace + 2 * txtFont;
  const step = gap / Math.cos(((360 - rotate) * Math.PI) / 180);
  const shift = Math.sqrt(step ** 2 - gap ** 2);
  const count = Math.ceil((canvasWidth + canvasHeight) / step);
  return Array.from({ length: count + 1 }, (_, at) => ({
    x: canvasWidth / 2 - at * (Math.ceil(shift) + txtFont / 2),
    y: txtOriginY + at * txtSpace,
  }));
}
