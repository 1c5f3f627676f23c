import { useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  Image,
  PanResponder,
  type PanResponderGestureState,
  Pressable,
  useWindowDimensions,
  View,
} from 'react-native';
import { fitted, follow, type Placing } from './zoom';

interface Props {
  uri: string;
  onPress: () => void;
  /** Whether the picture is enlarged now: then a finger moves it, and nothing around it should scroll. */
  onZoom: (isEnlarged: boolean) => void;
}

interface Start {
  fingers: number;
  placing: Placing;
  distance: number;
  dx: number;
  dy: number;
}

/** A picture fitted to the window: two fingers enlarge it, one moves what is enlarged. */
export function ZoomablePicture({ uri, onPress, onZoom }: Props) {
  const { width, height } = useWindowDimensions();
  const [placing, setPlacing] = useState(fitted);
  const start = useRef<Start | undefined>(undefined);

  function move({ nativeEvent }: GestureResponderEvent, { dx, dy }: PanResponderGestureState) {
    const [one, other] = nativeEvent.touches;
    const fingers = nativeEvent.touches.length;
    const distance = one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 1;
    // A finger more or less begins anew from where the picture lies.
    if (start.current?.fingers !== fingers) start.current = { fingers, placing, distance, dx, dy };
    const from = start.current;
    const gesture = { spread: distance / from.distance, dx: dx - from.dx, dy: dy - from.dy };
    const next = follow(from.placing, gesture, width, height);
    setPlacing(next);
    onZoom(next.scale > 1);
  }

  const latest = useRef({ move, placing });
  latest.current = { move, placing };
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: ({ nativeEvent }) =>
        nativeEvent.touches.length > 1 || latest.current.placing.scale > 1,
      onPanResponderGrant: () => {
        start.current = undefined;
      },
      onPanResponderMove: (event, state) => latest.current.move(event, state),
      onPanResponderTerminationRequest: () => false,
    }),
  );

  const { scale, x, y } = placing;
  return (
    <View {...responder.panHandlers}>
      <Pressable accessibilityRole="imagebutton" accessibilityLabel="关闭图片" onPress={onPress}>
        <Image
          source={{ uri }}
          resizeMode="contain"
          style={{ width, height, transform: [{ translateX: x }, { translateY: y }, { scale }] }}
        />
      </Pressable>
    </View>
  );
}
