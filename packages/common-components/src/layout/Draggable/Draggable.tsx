import { useDragResponder } from '@zvrn/sumac/useDragResponder';
import { cloneElement, type ReactElement, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../../device';
import { dockAt, type Edge } from './docking';

interface Props {
  /** The distance that stays free at each side of the window. */
  edge?: Partial<Edge>;
  initialPosition?: { bottom?: number; horizontal?: 'left' | 'right' };
  /** One element. Its prop `position` says at which side it rests. */
  children: ReactElement<{ position?: 'left' | 'right' }>;
}

/** An element that floats over the page, follows the finger and springs to the nearer side. */
export function Draggable({ edge, initialPosition, children }: Props) {
  const { left = 0, right = 0, top = 0, bottom: foot = 0 } = edge ?? {};
  const free: Edge = { left, right, top, bottom: foot };
  const { bottom = 0, horizontal = 'left' } = initialPosition ?? {};
  const [position, setPosition] = useState(horizontal);
  // Outside the window until its size is known.
  const [pan] = useState(
    () => new Animated.ValueXY({ x: horizontal === 'right' ? DEVICE_WIDTH : 0, y: DEVICE_HEIGHT - bottom }),
  );
  const size = useRef({ width: 0, height: 0 });
  const isPlaced = useRef(false);
  const from = useRef({ x: 0, y: 0 });

  function dock(at: { x: number; y: number }) {
    const { to, position: side } = dockAt(at, size.current, free, {
      width: DEVICE_WIDTH,
      height: DEVICE_HEIGHT,
    });
    Animated.spring(pan, { toValue: to, useNativeDriver: false }).start();
    setPosition(side);
  }

  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    const { width, height } = nativeEvent.layout;
    const isSame =
      Math.abs(width - size.current.width) <= 0.1 && Math.abs(height - size.current.height) <= 0.1;
    if (isSame) return;
    size.current = { width, height };
    if (!isPlaced.current) {
      isPlaced.current = true;
      pan.setValue({
        x: horizontal === 'right' ? DEVICE_WIDTH - free.left - free.right : 0,
        y: DEVICE_HEIGHT - height - free.bottom - bottom,
      });
    }
    pan.stopAnimation(dock);
  }

  const moved = ({ dx, dy }: { dx: number; dy: number }) => ({
    x: from.current.x + dx,
    y: from.current.y + dy,
  });
  const dragHandlers = useDragResponder({
    // A finger always moves a little, so a short movement still taps the child.
    takes: ({ dx, dy }) => Math.hypot(dx, dy) > 4,
    onStart: () =>
      pan.stopAnimation(at => {
        from.current = at;
      }),
    onMove: gesture => pan.setValue(moved(gesture)),
    onRelease: gesture => dock(moved(gesture)),
    onTaken: () => pan.stopAnimation(dock),
  });

  return (
    <Animated.View
      {...dragHandlers}
      onLayout={onLayout}
      style={{ position: 'absolute', left: pan.x, top: pan.y }}
    >
      {cloneElement(children, { position })}
    </Animated.View>
  );
}
