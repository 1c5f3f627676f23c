import { useEffect, useRef, useState } from 'react';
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
  /** True while two fingers touch the picture or it is enlarged: nothing around it should scroll then. */
  onHold: (isHeld: boolean) => void;
}

interface Start {
  fingers: number;
  placing: Placing;
  distance: number;
  dx: number;
  dy: number;
}

/** A picture that fits the window. Two fingers enlarge it, and one finger moves it while it is enlarged. */
export function ZoomablePicture({ uri, onPress, onHold }: Props) {
  const { width, height } = useWindowDimensions();
  const [placing, setPlacing] = useState(fitted);
  const [isTouched, setIsTouched] = useState(false);
  const start = useRef<Start | undefined>(undefined);

  const isHeld = isTouched || placing.scale > 1;
  useEffect(() => {
    onHold(isHeld);
    return () => onHold(false);
  }, [isHeld]);

  function move({ nativeEvent }: GestureResponderEvent, { dx, dy }: PanResponderGestureState) {
    const [one, other] = nativeEvent.touches;
    const fingers = nativeEvent.touches.length;
    const distance = one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 1;
    // When a finger is added or lifted, a new gesture starts at the picture's current place.
    if (start.current?.fingers !== fingers) start.current = { fingers, placing, distance, dx, dy };
    const from = start.current;
    const gesture = { spread: distance / from.distance, dx: dx - from.dx, dy: dy - from.dy };
    setPlacing(follow(from.placing, gesture, width, height));
  }

  const latest = useRef({ move, placing });
  latest.current = { move, placing };
  const [responder] = useState(() =>
    PanResponder.create({
      // Takes the touch as soon as a second finger touches. Once the fingers move, the pager may have it.
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) => nativeEvent.touches.length > 1,
      // Every finger trembles: a movement of up to 4 points is a tap.
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        latest.current.placing.scale > 1 && Math.hypot(dx, dy) > 4,
      onPanResponderGrant: () => {
        start.current = undefined;
        setIsTouched(true);
      },
      onPanResponderMove: (event, state) => latest.current.move(event, state),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: () => setIsTouched(false),
      onPanResponderTerminate: () => setIsTouched(false),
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
