import type { LayoutRectangle } from 'react-native';

type Span = Pick<LayoutRectangle, 'x' | 'width'>;

/** Where a tab lies in its row, its content in the tab, and the label. A tab that the caller draws has no more than itself. */
export interface TabBox {
  tab?: Span;
  content?: Span;
  label?: Span;
}

export interface UnderlineRule {
  /** None or 0: as wide as what it underlines. */
  underlineWidth?: number;
  underlineType?: 'underTabItem' | 'underLabel';
}

/** The underline of a tab, in the middle of what it underlines. Nothing until that has been measured. */
export function underlineOf(
  { tab, content, label }: TabBox = {},
  { underlineWidth, underlineType }: UnderlineRule,
) {
  if (!tab?.width) return undefined;
  const isUnderLabel = underlineType === 'underLabel' && content;
  const under = isUnderLabel ? { x: tab.x + content.x, width: (label ?? content).width } : tab;
  const width = underlineWidth || under.width;
  return { left: under.x + (under.width - width) / 2, width };
}

/** How far the row scrolls to show a tab: in the middle with its neighbours, or at the left edge. */
export function offsetOf(boxes: readonly TabBox[], index: number, barWidth: number): number {
  const [before, tab, after] = [index - 1, index, index + 1].map(place => boxes[place]?.tab);
  if (!tab) return 0;
  const hasRoom = before && after && before.width + tab.width + after.width <= barWidth;
  return hasRoom ? Math.max(0, tab.x + (tab.width - barWidth) / 2) : tab.x;
}
