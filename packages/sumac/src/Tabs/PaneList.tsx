import { useImperativeHandle, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, View } from 'react-native';
import { useScrollRest } from '../foundation/scrollRest';
import type { PanesProps } from './PanePager';

interface PaneBox {
  top: number;
  height: number;
}

/** Finds the pane whose top is at most half its height away from the offset. */
export function paneAt(offset: number, panes: (PaneBox | undefined)[]): number {
  if (offset < 0) return 0;
  return panes.findIndex(pane => {
    const beyond = pane ? offset + pane.height / 2 - pane.top : -1;
    return pane !== undefined && beyond >= 0 && beyond < pane.height;
  });
}

/** The tabs' panes one below the other. The active tab follows the scrolling. */
export function PaneList({ ref, panes, activeIndex, animated, onReach }: PanesProps) {
  const list = useRef<ScrollView>(null);
  const [boxes, setBoxes] = useState<(PaneBox | undefined)[]>([]);
  const viewport = useRef(0);
  const content = useRef(0);
  const offset = useRef(0);
  /** True after a press on a tab whose pane can't reach the top: scrolling must not choose another tab. */
  const chosen = useRef(false);

  const tops = boxes.flatMap(box => (box ? [box.top] : []));

  const { listeners, comesTo } = useScrollRest('y', reached => {
    if (chosen.current) {
      chosen.current = false;
      return;
    }
    const index = paneAt(reached, boxes);
    const measured = tops.length >= panes.length;
    if (measured && index >= 0 && index !== activeIndex) onReach(index);
  });

  useImperativeHandle(ref, () => ({
    show(index) {
      const top = boxes[index]?.top;
      if (top === undefined) return;
      // The list can't scroll the last panes to its top.
      chosen.current = top + viewport.current >= content.current;
      if (chosen.current) onReach(index);
      list.current?.scrollTo({ y: top, animated });
      // A list that is already there doesn't scroll, so no event reports its end.
      comesTo(top, !animated || Math.abs(offset.current - top) < 1);
    },
  }));

  const measure = (index: number) => (event: LayoutChangeEvent) => {
    const { y: top, height } = event.nativeEvent.layout;
    const moved = boxes[index]?.top !== top;
    setBoxes(current => panes.map((_pane, at) => (at === index ? { top, height } : current[at])));
    if (moved && index === activeIndex) list.current?.scrollTo({ y: top, animated: false });
  };

  return (
    <ScrollView
      ref={list}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={20}
      snapToOffsets={tops}
      decelerationRate="fast"
      onLayout={({ nativeEvent }) => {
        viewport.current = nativeEvent.layout.height;
      }}
      onContentSizeChange={(_width, height) => {
        content.current = height;
      }}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
      {...listeners}
      onScrollBeginDrag={() => {
        listeners.onScrollBeginDrag();
        chosen.current = false;
      }}
    >
      {panes.map((pane, index) => (
        <View key={index} onLayout={measure(index)}>
          {pane}
        </View>
      ))}
    </ScrollView>
  );
}
