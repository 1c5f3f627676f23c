export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Offset {
  x: number;
  y: number;
}

/** Counts the cells of the first row. Their widths can't be used, since phones round them to whole pixels. */
export const cellsPerRow = (frames: Frame[]): number => frames.filter(({ y }) => y === frames[0].y).length;

/** Keeps a dragged item between the first and the last column and row. */
export function clampDrag(drag: Offset, frame: Frame, index: number, perRow: number, rows: number): Offset {
  const column = index % perRow;
  const row = Math.floor(index / perRow);
  const between = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);
  return {
    x: between(drag.x, -frame.x, (perRow - column - 1) * frame.width),
    y: between(drag.y, -frame.y, (rows - row - 1) * frame.height),
  };
}

/** The place under a dragged item: the first column and row whose middle is beyond its upper left corner. */
export function targetOf(frames: Frame[], index: number, moved: Offset, perRow: number): number {
  const left = frames[index].x + moved.x;
  const top = frames[index].y + moved.y;
  let column = index % perRow;
  let row = Math.floor(index / perRow);
  for (const [at, frame] of frames.entries()) {
    const inColumn = frame.x + frame.width / 2 > left;
    const inRow = frame.y + frame.height / 2 > top;
    if (inColumn) column = at % perRow;
    if (inRow) row = Math.floor(at / perRow);
    if (inColumn && inRow) break;
  }
  // The last row may end early: a drop into its empty part takes the last place.
  return Math.min(row * perRow + column, frames.length - 1);
}

/** The place that each item takes while `from` hovers over `to`. */
export function placesWhile(from: number, to: number, count: number, sortWay?: string): number[] {
  return Array.from({ length: count }, (_, index) => {
    if (index === from) return to;
    if (sortWay === 'swap') return index === to ? from : index;
    if (to < from && index >= to && index < from) return index + 1;
    if (to > from && index > from && index <= to) return index - 1;
    return index;
  });
}
