import { useRef, useState } from 'react';
import { type GestureResponderHandlers, PanResponder, type PanResponderGestureState } from 'react-native';

export interface DragHandlers {
  /** Called when a finger moves that no view has taken yet. True starts a drag. */
  takes: (gesture: PanResponderGestureState) => boolean;
  onStart?: () => void;
  onMove: (gesture: PanResponderGestureState) => void;
  onRelease: (gesture: PanResponderGestureState) => void;
  /** Called when another view takes over the touch, which is always allowed. */
  onTaken: () => void;
}

/** Touch handlers for a view that is dragged. They stay the same and always call the newest functions. */
export function useDragResponder(handlers: DragHandlers): GestureResponderHandlers {
  const latest = useRef(handlers);
  latest.current = handlers;
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, gesture) => latest.current.takes(gesture),
      onPanResponderGrant: () => latest.current.onStart?.(),
      onPanResponderMove: (_, gesture) => latest.current.onMove(gesture),
      onPanResponderRelease: (_, gesture) => latest.current.onRelease(gesture),
      onPanResponderTerminate: () => latest.current.onTaken(),
    }),
  );
  return responder.panHandlers;
}
