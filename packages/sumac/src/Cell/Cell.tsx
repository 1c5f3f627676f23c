/*
 * Draws a list row with a title column and a value column. `Cell` gathers the release's look, the
 * size form, the shared parts and the styles with the caller's overrides, and hands them as one
 * `Drawing` to two plain functions that return the columns. An element as child takes the place of
 * both. The release's rules then decide whether the line at the bottom belongs to the padded band
 * or is a view below it.
 */
import { isValidElement, type ReactNode, useContext, useRef } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { CellContent, type CellSize } from '../CellGroup/CellGroup';
import { useRelease } from '../foundation/release';
import { type PartStyle, type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';
import { Icon, type IconName } from '../Icon/Icon';
import { cellForms, cellLooks, cellParts } from './styles';

export interface CellProps {
  title?: string | number;
  titleNumberOfLines?: number;
  /** 'block' gives the title a fixed width, so that the values of neighbouring rows line up. */
  titleWidthType?: 'block' | (string & {});
  /**
   * Used only with the 'block' width type; 0 counts as not given.
   */
  titleWidth?: number;
  subTitle?: string | number;
  /** Replaces icon, title and subtitle. */
  titleSlot?: ReactNode;
  leftIcon?: IconName;
  leftIconColor?: string;
  value?: string | number;
  subValue?: string | number;
  valueAlign?: 'left' | 'right';
  /** Replaces value, sub-value and icon. */
  valueSlot?: ReactNode;
  rightIcon?: IconName;
  rightIconColor?: string;
  /** By default the size of the enclosing group. */
  size?: CellSize;
  /** A line at the bottom. With `fill` it goes from edge to edge. */
  border?: boolean;
  /**
   * Only matters where the line is a view of its own; a line inside the band ignores it.
   */
  fill?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /** An element here replaces both columns. */
  children?: ReactNode;
}

/**
 * The columns are called as functions and not rendered as components, so they can't use hooks of
 * their own. `Cell` runs the hooks and passes the results in here.
 */
interface Drawing {
  tokens: Tokens;
  look: (typeof cellLooks)[keyof typeof cellLooks];
  form: ReturnType<(typeof cellForms)['small']>;
  parts: ReturnType<typeof cellParts>;
  styles: Record<string, PartStyle>;
}

// Lists hold hundreds of cells, so a plain row must have as few components and views as possible.

function titleColumn(props: CellProps, { tokens, look, form, parts, styles }: Drawing) {
  const { titleWidthType = 'block', titleWidth, subTitle, leftIcon, titleSlot } = props;
  // `??` passes over null and undefined only, so a value of 0 or an empty string still counts as a
  // value.
  const hasValue = (props.value ?? props.subValue ?? props.valueSlot ?? null) !== null;
  const column = [hasValue && parts.leavesRoom, styles.leftWrapper];
  // Only an element replaces the column. Text in the slot is ignored and the usual title is drawn.
  if (isValidElement(titleSlot)) return <View style={column}>{titleSlot}</View>;
  // In a small cell without `titleWidth` the test expects 86, in a large one 98. Any type but
  // 'block' gives false, which sets no width.
  const width = titleWidthType === 'block' && (titleWidth ? { width: titleWidth } : form.titleWidth);
  // The size's font comes last and so wins over a `fontSize` in the caller's `titleText`.
  const title = (
    <Text
      numberOfLines={props.titleNumberOfLines ?? 2}
      style={[parts.shrinks, width, styles.titleText, form.titleSize]}
    >
      {props.title}
    </Text>
  );
  // Without a subtitle the title stands alone and the extra view is saved. An empty string or 0
  // counts as none.
  const texts = subTitle ? (
    <View style={parts.shrinks}>
      {title}
      <Text numberOfLines={2} style={[parts.secondText, styles.subTitleText]}>
        {subTitle}
      </Text>
    </View>
  ) : (
    title
  );
  return (
    <View style={[column, parts.line]}>
      {leftIcon ? (
        <Icon
          icon={leftIcon}
          size={tokens.cell_title_icon_size}
          color={props.leftIconColor || look.leftIcon(tokens)}
          style={parts.leftIcon}
        />
      ) : null}
      {texts}
    </View>
  );
}

function valueColumn(props: CellProps, { tokens, look, parts, styles }: Drawing) {
  const { valueAlign = 'right', subValue, rightIcon, valueSlot } = props;
  // As on the left, anything but an element is ignored here.
  if (isValidElement(valueSlot)) return <View style={styles.rightWrapper}>{valueSlot}</View>;
  const line = [parts.line, valueAlign === 'left' ? parts.spread : parts.packed];
  const align = { textAlign: valueAlign };
  const value = <Text style={[parts.shrinks, styles.valueText, align]}>{props.value}</Text>;
  // The sub-value follows `valueAlign` only if the release's look says so; the value itself does
  // in both.
  const texts = subValue ? (
    <View style={parts.shrinks}>
      {value}
      <Text style={[parts.secondText, styles.subValueText, look.alignsSubValue && align]}>{subValue}</Text>
    </View>
  ) : (
    value
  );
  // Without an icon one view does the work of both the line and the value's wrapper.
  return (
    <View style={styles.rightWrapper}>
      {rightIcon ? (
        <View style={line}>
          <View style={styles.valueWrapper}>{texts}</View>
          <Icon
            icon={rightIcon}
            size={tokens.cell_value_icon_size}
            color={props.rightIconColor || look.rightIcon(tokens)}
            style={parts.rightIcon}
          />
        </View>
      ) : (
        <View style={[line, styles.valueWrapper]}>{texts}</View>
      )}
    </View>
  );
}

/** One row of a list: a title on the left, a value on the right. */
export function Cell(props: CellProps) {
  const { fill, onPress, style, children } = props;
  const { name, rules } = useRelease();
  // The default applies to undefined only, so an explicit false removes the line in a release that
  // draws it by default.
  const { border = rules.cell.border } = props;
  const look = cellLooks[name];
  const { groupSize } = useContext(CellContent);
  // The cell's own size goes before the group's: 'sm' in an 'lg' group stays small.
  const size = props.size || groupSize || 'sm';
  const form = useStyleNew(cellForms[size === 'sm' ? 'small' : 'large']);
  const parts = useStyleNew(cellParts);
  const styles = useStyleNew<Record<string, PartStyle>>(look.styles, props.styles);
  const drawing = { tokens: useThemeNew(), look, form, parts, styles };

  // A cell stays a Pressable once it was one: another component would remount the elements in the slots.
  const pressable = useRef(false);
  // Never goes back to false. A cell that gets its first `onPress` later does change from `View`
  // to `Pressable`, once.
  pressable.current ||= onPress !== undefined;
  const Frame = pressable.current ? Pressable : View;
  // For a plain `View` this is false, and spreading false adds no props, so the row isn't
  // announced as a button.
  const touch = pressable.current && {
    accessibilityRole: 'button' as const,
    disabled: !onPress,
    // The wrapper keeps the press event from `onPress`, whose type has no parameters.
    onPress: () => onPress?.(),
  };

  const content = isValidElement(children) ? (
    children
  ) : (
    <>
      {titleColumn(props, drawing)}
      {valueColumn(props, drawing)}
    </>
  );
  // With the line in the band one view carries padding, border and the caller's `style`. Otherwise
  // `style` goes on the outer frame, and the line follows the band as a sibling, outside its
  // padding.
  if (rules.cell.lineInBand) {
    return (
      <Frame {...touch} style={[styles.wrapper, form.band, border && parts.ownLine, style]}>
        {content}
      </Frame>
    );
  }
  return (
    <Frame {...touch} style={style}>
      <View style={[styles.wrapper, form.band]}>{content}</View>
      {border ? <View style={[parts.lineBelow, fill && parts.fromEdgeToEdge]} /> : null}
    </Frame>
  );
}
