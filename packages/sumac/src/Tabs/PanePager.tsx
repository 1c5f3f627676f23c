import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useScrollRest } from '../foundation/scrollRest';
import { dimen } from '../foundation/theme';

export interface PanesHandle {
  show(index: number): void;
}

export interface PanesProps {
  ref: Ref<PanesHandle>;
  panes: ReactNode[];
  activeIndex: number;
  animated: boolean;
  /** Called with the pane where the scrolling has stopped. */
  onReach: (index: number) => void;
}

const { width } = dimen;
/** Offsets are rounded to device pixels, so one that is slightly too small still counts as its pane. */
const pixel = 0.01;

/** The tabs' panes side by side, each as wide as the window. */
export function PanePager({ ref, panes, activeIndex, animated, onReach }: PanesProps) {
  const pager = useRef<ScrollView>(null);
  const [start] = useState({ x: activeIndex * width, y: 0 });
  const { listeners, comesTo } = useScrollRest('x', offset => {
    const index = Math.floor(offset / width + pixel);
    onReach(Math.min(Math.max(index, 0), panes.length - 1));
  });
  useImperativeHandle(ref, () => ({
    show(index) {
      pager.current?.scrollTo({ x: index * width, animated });
      comesTo(index * width);
    },
  }));
  return (
    <ScrollView
      ref={pager}
      horizontal
      nestedScrollEnabled
      scrollEnabled={panes.length > 1}
      contentOffset={start}
      showsHorizontalScrollIndicator={false}
      snapToInterval={width}
      decelerationRate="fast"
      {...listeners}
    >
      {panes.map((pane, index) => (
        <View key={index} style={{ width }}>
          {pane}
        </View>
      ))}
    </ScrollView>
  );
}
