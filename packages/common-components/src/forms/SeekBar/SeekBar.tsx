import { measureInWindow } from '@zvrn/sumac/kitUtils';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import type {
  GestureResponderEvent,
  LayoutChangeEvent,
  View as PlatformView,
  StyleProp,
  ViewStyle,
} from 'react-native';
import { useOnceDrawn } from '../../common/useOnceDrawn';
import { DEVICE_WIDTH } from '../../device';
import { CStyleSheet, View } from '../../primitivesIndex';
import { mergeStyles, type Themed } from '../../theme/resolve';
import { dragged, type Range, rangeAt, type Scale, type Thumbs, thumbsFor } from './scale';

export interface Change extends Range {
  /** Whether the start thumb was touched or the end thumb. */
  position: keyof Thumbs;
}

export interface SeekBarProps extends Partial<Scale>, Partial<Range> {
  /** How far the line lies below the slider's top. */
  lineTopSpace?: number;
  /** The least distance between the thumbs. */
  fullSpace?: number;
  /** Where the bar lies until it has been measured. */
  measureX?: number;
  measureWidth?: number;
  renderStartMark?: (start: number) => ReactNode;
  renderEndMark?: (end: number) => ReactNode;
  onTouchStart?: (change: Change) => void;
  onChange?: (change: Change) => void;
  onTouchEnd?: (change: Change) => void;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: { [Part in keyof typeof looks]?: Themed<ViewStyle> };
}

/** The bar is measured 600 ms after its layout, because the page may still be sliding in. */
const settling = 600;

/** Chooses a range with two thumbs that never cross. */
export function SeekBar(props: SeekBarProps) {
  const { min = 0, max = 100, startMax, endMin, toFixed = 2, lineTopSpace = 20, fullSpace = 16 } = props;
  const { start = min, end = max, renderStartMark, renderEndMark } = props;
  const scale: Scale = { min, max, startMax, endMin, toFixed };
  const [bar, setBar] = useState({ x: props.measureX ?? 0, width: props.measureWidth ?? DEVICE_WIDTH });
  const way = bar.width - fullSpace;
  const [thumbs, setThumbs] = useState(() => thumbsFor({ start, end }, way, scale));
  const [marks, setMarks] = useState<Partial<Thumbs>>({});
  const [styles] = useState(() => mergeStyles<Record<string, Themed<ViewStyle>>>(looks, props.styles));
  const row = useRef<PlatformView>(null);
  const onceDrawn = useOnceDrawn();
  const values = rangeAt(thumbs, way, scale);

  // Each render of the parent resets the thumbs to its values, or to the ends if it gives none.
  const [known, setKnown] = useState({ props, min, max });
  if (known.props !== props) {
    setKnown({ props, min, max });
    if (start !== values.start || end !== values.end || min !== known.min || max !== known.max) {
      setThumbs(thumbsFor({ start, end }, way, scale));
    }
  }

  const latest = useRef({ start, end, scale, fullSpace });
  latest.current = { start, end, scale, fullSpace };
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  function measure() {
    clearTimeout(timer.current);
    timer.current = setTimeout(async () => {
      const rect = await measureInWindow(row.current).catch(() => undefined);
      if (!rect?.w) return;
      const now = latest.current;
      setBar({ x: rect.x, width: rect.w });
      setThumbs(thumbsFor(now, rect.w - now.fullSpace, now.scale));
    }, settling);
  }

  // With both thumbs at the right end, only the start thumb can move, so it lies on top. The order stays
  // during a drag, because a phone may cancel the touch of a view that is reordered.
  const isHeld = useRef(false);
  const isStartOnTop = useRef(false);
  if (!isHeld.current) isStartOnTop.current = thumbs.right < 1;

  /** Counts moves, so that the last report is the position at the release. */
  const move = useRef({ count: 0, isDrawn: true });
  function drag(position: keyof Thumbs, { nativeEvent }: GestureResponderEvent) {
    const distance = position === 'left' ? nativeEvent.pageX - bar.x : bar.width + bar.x - nativeEvent.pageX;
    const next = dragged(thumbs, position, distance, way);
    move.current = { count: move.current.count + 1, isDrawn: false };
    const { count } = move.current;
    setThumbs(next);
    onceDrawn(() => {
      if (count !== move.current.count) return;
      move.current.isDrawn = true;
      props.onChange?.({ ...rangeAt(next, way, scale), position });
    });
  }
  function release(position: keyof Thumbs, event: GestureResponderEvent) {
    isHeld.current = false;
    drag(position, event);
    props.onTouchEnd?.({ ...values, position });
  }

  const thumb = (position: keyof Thumbs) => ({
    onTouchStart: () => {
      isHeld.current = true;
      props.onTouchStart?.({ ...values, position });
    },
    onTouchMove: (event: GestureResponderEvent) => {
      if (move.current.isDrawn) drag(position, event);
    },
    onTouchEnd: (event: GestureResponderEvent) => release(position, event),
    // A page that begins to scroll cancels the touch.
    onTouchCancel: (event: GestureResponderEvent) => release(position, event),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      setMarks(known => ({ [position]: nativeEvent.layout.width, ...known })),
  });
  const offset = (position: keyof Thumbs) => thumbs[position] - (marks[position] ?? 40) / 2;

  return (
    <View ref={row} collapsable={false} style={[styles.outBox, props.style]} onLayout={measure}>
      <View style={[styles.progressLineBox, { top: lineTopSpace }]}>
        <View style={[styles.leftEmptyLine, { flexBasis: thumbs.left }]} />
        <View style={styles.progressLine} />
        <View style={[styles.rightEmptyLine, { flexBasis: thumbs.right }]} />
      </View>
      <View
        {...thumb('left')}
        style={[
          styles.leftMarkBox,
          { zIndex: isStartOnTop.current ? 1 : 0, transform: [{ translateX: offset('left') }] },
        ]}
      >
        {renderStartMark?.(values.start)}
      </View>
      <View
        {...thumb('right')}
        style={[styles.rightMarkBox, { transform: [{ translateX: -offset('right') }] }]}
      >
        {renderEndMark?.(values.end)}
      </View>
    </View>
  );
}

const looks = CStyleSheet.create({
  outBox: { flexDirection: 'row' },
  progressLineBox: {
    position: 'absolute',
    width: '100%',
    height: 3,
    flexDirection: 'row',
    backgroundColor: '$text_color_hint',
  },
  progressLine: { flex: 1, height: '100%', backgroundColor: '$primary_color' },
  leftEmptyLine: { height: '100%', backgroundColor: '$page_bg_color' },
  rightEmptyLine: { height: '100%', backgroundColor: '$page_bg_color' },
  leftMarkBox: {},
  rightMarkBox: { position: 'absolute', right: 0 },
});
