import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, Text, type TextStyle } from 'react-native';

interface MarqueeProps {
  text: string;
  fontSize: number;
  /** The width of the visible area, 0 until it is measured. */
  width: number;
  /** By default the text moves when it is too long. */
  scrollable?: boolean;
  /** Points a second. */
  speed: number;
  lines: number;
  style: StyleProp<TextStyle>;
}

/** Estimates from the number of characters how far a text moves and whether it is too long. */
export function reckon(text: string, fontSize: number, width: number) {
  const length = fontSize * text.length;
  return { room: length + 10, tooLong: width > 0 && length >= width };
}

/** One text, which runs from right to left when it is too long. */
export function Marquee({ text, fontSize, width, scrollable, speed, lines, style }: MarqueeProps) {
  const [position] = useState(() => new Animated.Value(0));
  const [measured, setMeasured] = useState(0);
  const { room, tooLong } = reckon(text, fontSize, width);
  const distance = tooLong ? room : measured;
  const runs = (scrollable ?? tooLong) && width > 0 && distance > 0 && speed > 0;

  useEffect(() => {
    if (!runs) {
      position.setValue(0);
      return;
    }
    let stopped = false;
    // The first run starts at the text's own place, each later one at the right edge.
    const run = () =>
      position.stopAnimation(from => {
        if (stopped) return;
        Animated.timing(position, {
          toValue: -distance,
          duration: ((from + distance) / speed) * 1000,
          easing: Easing.linear,
          isInteraction: false,
          useNativeDriver: true,
        }).start(({ finished }) => {
          if (!finished || stopped) return;
          position.setValue(width);
          run();
        });
      });
    run();
    return () => {
      stopped = true;
      position.stopAnimation();
    };
  }, [runs, distance, width, speed, position]);

  return (
    <Animated.View
      style={[
        { alignItems: 'flex-start' },
        runs && { width: Math.max(room, width), transform: [{ translateX: position }] },
      ]}
    >
      <Text
        numberOfLines={lines}
        onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
        style={style}
      >
        {text}
      </Text>
    </Animated.View>
  );
}
