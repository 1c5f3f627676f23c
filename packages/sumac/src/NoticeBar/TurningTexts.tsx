import { useEffect, useRef, useState } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import type { PagerHandle } from '../ViewPager/usePaging';
import { VerticalPager } from './VerticalPager';

interface TurningTextsProps {
  texts: string[];
  width: number;
  height: number;
  turns: boolean;
  lines: number;
  style: StyleProp<TextStyle>;
}

const stay = 3000;

/** Several texts, one after the other. */
export function TurningTexts({ texts, width, height, turns, lines, style }: TurningTextsProps) {
  const pager = useRef<PagerHandle>(null);
  // A new record at every stop restarts the timer, also when a finger has held the same text.
  const [rest, setRest] = useState({ page: 0 });
  const moves = turns && texts.length > 1;

  useEffect(() => {
    if (!moves) return;
    const timer = setTimeout(() => pager.current?.setPage(rest.page + 1), stay);
    return () => clearTimeout(timer);
  }, [moves, rest]);

  return (
    <VerticalPager ref={pager} width={width} height={height} onPageSelected={page => setRest({ page })}>
      {texts.map((text, index) => (
        <Text key={index} numberOfLines={lines} style={style}>
          {text}
        </Text>
      ))}
    </VerticalPager>
  );
}
