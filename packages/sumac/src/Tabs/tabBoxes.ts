import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { dimen } from '../foundation/theme';

/** The place and width of a tab in the bar, and the width of its content. */
export interface TabBox {
  x: number;
  w: number;
  face: number;
}

/** Measures the tabs of a bar, whose titles may change. There are no boxes until every tab has reported. */
export function useTabBoxes(count: number) {
  const reports = useRef<Partial<TabBox>[]>([]);
  const [boxes, setBoxes] = useState<TabBox[]>([]);

  function report(index: number, measured: Partial<TabBox>) {
    reports.current[index] = { ...reports.current[index], ...measured };
    const known = reports.current.filter(
      (box): box is TabBox => box?.x !== undefined && box.face !== undefined,
    );
    if (known.length >= count) setBoxes(known);
  }

  return {
    boxes,
    onTabLayout: (index: number) => (event: LayoutChangeEvent) => {
      const { x, width } = event.nativeEvent.layout;
      report(index, { x, w: width });
    },
    onFaceLayout: (index: number) => (event: LayoutChangeEvent) =>
      report(index, { face: event.nativeEvent.layout.width }),
  };
}

export interface UnderlineBox {
  width: number;
  offset: number;
}

export interface UnderlineRule {
  isScroll: boolean;
  count: number;
  customWidth: number;
}

const underlines = {
  withInner: ({ x, w, face }: TabBox): UnderlineBox => ({ width: face, offset: x + (w - face) / 2 }),
  full: ({ x, w }: TabBox, { isScroll, count }: UnderlineRule) => ({
    width: isScroll ? w : dimen.width / count,
    offset: x,
  }),
  custom: ({ x, w }: TabBox, { customWidth }: UnderlineRule) => ({
    width: customWidth,
    offset: x + (w - customWidth) / 2,
  }),
};

export type UnderlineWidthType = keyof typeof underlines;

const unmeasured: TabBox = { x: 0, w: 0, face: 0 };

/** The underline's width and place under a tab. It stays at the left until the tab is measured. */
export function underlineOf(
  type: UnderlineWidthType,
  tab: TabBox | undefined,
  rule: UnderlineRule,
): UnderlineBox {
  const box = underlines[type]?.(tab ?? unmeasured, rule) ?? { width: 0, offset: 0 };
  return tab ? box : { ...box, offset: 0 };
}
