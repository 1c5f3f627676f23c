/*
 * Draws one cell of a grid of indicators in two editions that share the same lines: a title that
 * can be tapped, the figure, and its change. The editions differ in how they draw the rules
 * between cells and in the caption they pass down. The shared lines decide from the item whether a
 * tap on the title asks for an explanation, and from the window's width how large the figure can
 * be written. No state is held: what is shown follows from the props, the window and the font
 * scale.
 */
import { appTheme } from '@zv/app-theme';
import {
  PixelRatio,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { textWidth } from '../../../ui/chart/labels';
import { ExplanationIcon } from '../../../ui/pictures/lineIcons';
import { blocks } from '../../../ui/theme/blocks';
import type { IndicatorItem } from '../api';
import { explanationOf } from '../indicators';
import { Change } from './Change';

interface Props {
  item: IndicatorItem;
  /** The cell's width: half a row. */
  style?: StyleProp<ViewStyle>;
  /**
   * True for the cell at the left of its row. In both editions just one cell of a pair draws the
   * upright rule between them, so the rule is not doubled.
   */
  left?: boolean;
  lastRow?: boolean;
  /** Called by a tap on the figures. */
  onClick?: () => void;
  /** Called by a tap on a title with an explanation. Other titles call `onClick`. */
  onInfoClick?: () => void;
}

/**
 * The upper limit for a figure's font size. `sizeFor` divides the room by the text's width, taken
 * as the width at size 1: with 150 of room, a width of 6 gives 25 and is held at 24, while a width
 * of 10 gives 15.
 */
const usualSize = 24;

/** A figure is never cut: a long one is written smaller. */
const sizeFor = (text: string, room: number) =>
  Math.min(usualSize, Math.floor(room / textWidth(text, PixelRatio.getFontScale())));

interface LinesProps extends Pick<Props, 'item' | 'onClick' | 'onInfoClick'> {
  caption?: string;
  /**
   * Takes away only the icon. An explained title still calls `onInfoClick` when this is false.
   */
  hasMark?: boolean;
  isHidden?: boolean;
}

function IndicatorLines({ item, caption, hasMark = true, isHidden, onClick, onInfoClick }: LinesProps) {
  // The cell is not measured; half the window is taken as its width. The 40 taken off below covers
  // the 32 of side padding in `figures` and leaves 8 spare, so a window of 375 gives the figure
  // 147.5.
  const { width } = useWindowDimensions();
  const isExplained = explanationOf(item).text !== '';
  const { title, ratio, ratioStr } = item;
  // Only null and undefined become a dash; a value of 0 is written as "0".
  const value = String(item.value ?? '-');
  // Both the ratio and its text must be present. 0 with "0%" keeps the arrow, while null or "-" in
  // either one removes it.
  const hasArrow = [ratio, ratioStr].every(text => text != null && text !== '-');
  return (
    <>
      <Pressable accessibilityRole="button" style={styles.head} onPress={isExplained ? onInfoClick : onClick}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {isExplained && hasMark ? <ExplanationIcon size={14} /> : null}
      </Pressable>
      <Pressable
        accessibilityRole="button"
        style={({ pressed }) => [styles.figures, pressed && styles.pressed, isHidden && styles.hidden]}
        onPress={onClick}
      >
        <Text
          accessibilityLabel={isHidden ? title : `${title} ${value}`}
          style={[styles.value, { fontSize: sizeFor(value, width / 2 - 40) }]}
        >
          {value}
        </Text>
        <Change caption={caption} change={ratio} hasArrow={hasArrow} text={ratioStr ?? '-'} />
      </Pressable>
    </>
  );
}

interface CurrentProps extends Props {
  /**
   * Tested only for being truthy: it hides the explanation icon and leaves the taps as they are.
   */
  edit?: unknown;
  /** Hidden while new figures load; their space stays. */
  isHidden?: boolean;
}

/** An indicator with its change against the period before. */
export function Item({ item, style, left, lastRow, edit, isHidden, onClick, onInfoClick }: CurrentProps) {
  return (
    <View style={[styles.cell, !left && styles.ruleLeft, !lastRow && styles.ruleBelow, style]}>
      <IndicatorLines {...{ item, isHidden, onClick, onInfoClick }} hasMark={!edit} caption="环比" />
    </View>
  );
}

/** An indicator of the older statistics screen. */
export function ClassicItem({
  item,
  periodType,
  style,
  left,
  lastRow,
  onClick,
  onInfoClick,
}: Props & { periodType?: number }) {
  // The lower rule is a view of its own, not a border, so that it can stop 15 short of the row's
  // outer edge. Its 1 and the cell's 119 add up to the 120 of the newer cell. A missing
  // `periodType` becomes NaN, which is not in the list, so no caption is passed.
  return (
    <View style={style}>
      <View style={[styles.classicCell, left && styles.ruleRight]}>
        <IndicatorLines
          {...{ item, onClick, onInfoClick }}
          caption={[1, 2, 3].includes(Number(periodType)) ? '环比' : undefined}
        />
      </View>
      {lastRow ? null : <View style={[styles.line, left ? styles.freeLeft : styles.freeRight]} />}
    </View>
  );
}

const grey = '#D8D8D8';

const styles = StyleSheet.create({
  cell: { height: 120, borderColor: grey },
  ruleLeft: { borderLeftWidth: StyleSheet.hairlineWidth },
  ruleBelow: { borderBottomWidth: StyleSheet.hairlineWidth },
  classicCell: { height: 119 },
  ruleRight: { borderRightWidth: 1, borderRightColor: grey },
  line: { height: 1, backgroundColor: grey },
  freeLeft: { marginLeft: 15 },
  freeRight: { marginRight: 15 },
  head: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 16,
    paddingTop: 6,
  },
  title: { ...blocks.text, flexShrink: 1 },
  figures: { flex: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 8 },
  pressed: { opacity: 0.6 },
  hidden: { opacity: 0 },
  value: { lineHeight: 30, color: appTheme.$color_text_base, fontVariant: ['tabular-nums'] },
});
