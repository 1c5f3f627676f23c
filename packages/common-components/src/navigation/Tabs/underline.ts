import type { LayoutRectangle } from 'react-native';

type Span = Pick<LayoutRectangle, 'x' | 'width'>;

/**
 * The measured places of a tab in its row, and of its content and label. A tab drawn by the caller has only
 * the first.
 */
export interface TabBox {
  tab?: Span;
  content?: Span;
  label?: Span;
}

export interface UnderlineRule {
  /** Without it, or with 0, the line is as wide as the tab or the label. */
  underlineWidth?: number;
  underlineType?: 'underTabItem' | 'underLabel';
}

/** The place of the underline, centred under the tab or the label; undefined until that has been measured. */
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

/** How far the row scrolls to show a tab: in the middle if its neighbours fit, otherwise at the left edge. */
export function offsetOf(boxes: readonly TabBox[], index: number, barWidth: number): number {
  const [before, tab, after] = [index - 1, index, index + 1].map(place => boxes[place]?.tab);
  if (!tab) return 0;
  const hasRoom = before && after && before.width + tab.width + after.width <= barWidth;
  return hasRoom ? Math.max(0, tab.x + (tab.width - barWidth) / 2) : tab.x;
}
