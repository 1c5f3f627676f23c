import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import { trace } from '../foundation/trace';
import { useDragResponder } from '../foundation/useDragResponder';
import { swipeActionStyles } from './styles';

export type SwipeSide = 'left' | 'right';

export interface SwipeActionItem {
  text?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export interface SwipeActionHandle {
  openLeft: () => void;
  openRight: () => void;
  reset: () => void;
}

export interface SwipeActionProps {
  /** The actions that appear when the user drags the content to the right. */
  left?: SwipeActionItem[] | ReactElement;
  right?: SwipeActionItem[] | ReactElement;
  /** Width of an open side, and how far the content must be dragged to open it. */
  actionWidth?: number;
  /** How far the content moves for each point that the finger moves. */
  damping?: number;
  faultThreshold?: number;
  /** Pressing a button closes the row. */
  autoClose?: boolean;
  onOpen?: (side: SwipeSide) => void;
  onClose?: (side: SwipeSide) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  children?: ReactNode;
  ref?: Ref<SwipeActionHandle>;
}

/** How far beyond its open width a row can be dragged. */
const slack = 100;

function makeValues() {
  const widths = { left: new Animated.Value(0), right: new Animated.Value(0) };
  // A spring swings past its end, and a width can't be negative.
  const drawn = (width: Animated.Value) =>
    width.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolateLeft: 'clamp' });
  return {
    offset: new Animated.Value(0),
    widths,
    drawnWidths: { left: drawn(widths.left), right: drawn(widths.right) },
  };
}

/** A row whose content is dragged aside to uncover actions. */
export function SwipeAction(props: SwipeActionProps) {
  const { actionWidth = 150, damping = 1.2, faultThreshold = 5, autoClose = true } = props;
  const reportsAtStart = useRelease().rules.swipeReports === 'start';
  const styles = useStyleNew(swipeActionStyles, props.styles);
  const [{ offset, widths, drawnWidths }] = useState(makeValues);
  // A ref, so that a moving row causes no renders.
  const row = useRef({ open: 'origin' as SwipeSide | 'origin', dragFrom: 0, runs: 0 }).current;

  const restOf = (side: SwipeSide | 'origin') =>
    ({ origin: 0, left: actionWidth, right: -actionWidth })[side];
  const areaAt = (target: number) => (target > 0 ? widths.left : widths.right);

  const spring = (target: number, arrived?: () => void) => {
    row.runs += 1;
    const run = row.runs;
    const to = (value: Animated.Value, toValue: number) =>
      Animated.spring(value, { toValue, useNativeDriver: false });
    Animated.parallel([to(offset, target), to(areaAt(target), Math.abs(target))]).start(() => {
      // A newer movement reports its own end.
      if (run === row.runs && !reportsAtStart) arrived?.();
    });
    if (reportsAtStart) arrived?.();
  };

  const open = (side: SwipeSide) =>
    spring(restOf(side), () => {
      if (row.open === side) return;
      row.open = side;
      props.onOpen?.(side);
    });
  const close = () =>
    spring(0, () => {
      if (row.open === 'origin') return;
      const side = row.open;
      row.open = 'origin';
      props.onClose?.(side);
    });

  useImperativeHandle(props.ref, () => ({
    openLeft: () => open('left'),
    openRight: () => open('right'),
    reset: close,
  }));

  /** The side that a movement in this direction can open or hold open. */
  const sideTowards = (distance: number): SwipeSide | null => {
    const side = distance > 0 ? 'left' : 'right';
    return distance !== 0 && props[side] && (row.open === 'origin' || row.open === side) ? side : null;
  };

  const panHandlers = useDragResponder({
    takes: ({ dx }) => Math.abs(dx) >= faultThreshold,
    onStart() {
      // A row that is touched while it moves goes on from where it is.
      offset.stopAnimation(at => {
        row.dragFrom = at;
      });
    },
    onMove({ dx }) {
      const target = damping * dx + row.dragFrom;
      trace('move', { dx, open: row.open });
      if (!sideTowards(target)) return;
      const limit = actionWidth + slack;
      const bounded = Math.max(-limit, Math.min(limit, target));
      offset.setValue(bounded);
      areaAt(bounded).setValue(Math.abs(bounded));
    },
    onRelease({ dx }) {
      const side = sideTowards(dx);
      trace('release', { dx, open: row.open });
      if (!side) return close();
      if (row.open !== 'origin') {
        trace('回弹至展开位置');
        return open(side);
      }
      const farEnough = Math.abs(damping * dx) >= actionWidth;
      trace(farEnough ? '展开按钮' : '未超过临界值，恢复原位');
      return farEnough ? open(side) : close();
    },
    onTaken: () => spring(restOf(row.open)),
  });

  const area = (side: SwipeSide) => {
    const actions = props[side];
    if (!Array.isArray(actions)) return actions;
    return (
      <View style={styles.actionsWrapper}>
        {actions.map(({ text, onPress, style, textStyle }, at) => (
          <Pressable
            key={at}
            accessibilityRole="button"
            style={[styles.actionBaseStyle, style]}
            onPress={() => {
              onPress?.();
              if (autoClose) close();
            }}
          >
            <Text numberOfLines={1} ellipsizeMode="clip" style={[styles.actionTextBaseStyle, textStyle]}>
              {text}
            </Text>
          </Pressable>
        ))}
      </View>
    );
  };

  return (
    <View style={props.style}>
      <Animated.View style={[styles.leftWrapper, { width: drawnWidths.left }]}>{area('left')}</Animated.View>
      <Animated.View
        style={[styles.contentWrapper, { transform: [{ translateX: offset }] }]}
        {...panHandlers}
      >
        {props.children}
      </Animated.View>
      <Animated.View style={[styles.rightWrapper, { width: drawnWidths.right }]}>
        {area('right')}
      </Animated.View>
    </View>
  );
}
