import { isValidElement, type ReactNode, useContext, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { CellContent, type CellSize } from '../CellGroup/CellGroup';
import { useRelease } from '../foundation/release';
import { type PartStyle, type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';
import { Icon, type IconName } from '../Icon/Icon';
import { cellForms, cellLooks } from './styles';

export interface CellProps {
  title?: string | number;
  titleNumberOfLines?: number;
  /** 'block' gives the title a fixed width, so that the values of neighbouring rows line up. */
  titleWidthType?: 'block' | (string & {});
  titleWidth?: number;
  subTitle?: string | number;
  /** Stands in place of icon, title and subtitle. */
  titleSlot?: ReactNode;
  leftIcon?: IconName;
  leftIconColor?: string;
  value?: string | number;
  subValue?: string | number;
  valueAlign?: 'left' | 'right';
  /** Stands in place of value, sub-value and icon. */
  valueSlot?: ReactNode;
  rightIcon?: IconName;
  rightIconColor?: string;
  /** Without one the enclosing group decides. */
  size?: CellSize;
  /** A line at the foot; with `fill` it runs from edge to edge. */
  border?: boolean;
  fill?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /** An element here takes the place of both columns. */
  children?: ReactNode;
}

interface Drawing {
  tokens: Tokens;
  look: (typeof cellLooks)[keyof typeof cellLooks];
  form: (typeof cellForms)[keyof typeof cellForms];
  styles: Record<string, PartStyle>;
}

const parts = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  shrinks: { flexShrink: 1 },
  spread: { justifyContent: 'space-between' },
  packed: { justifyContent: 'flex-end' },
  leftIcon: { flexShrink: 0, marginRight: 4, alignSelf: 'center' },
  rightIcon: { flexShrink: 0, marginLeft: 4, alignSelf: 'center' },
});

// Lists hold hundreds of cells: no component and no view here that a plain row can do without.

function titleColumn(props: CellProps, { tokens, look, form, styles }: Drawing) {
  const { titleWidthType = 'block', subTitle, leftIcon } = props;
  const texts = (
    <>
      <Text
        numberOfLines={props.titleNumberOfLines ?? 2}
        style={[
          titleWidthType === 'block' && { width: props.titleWidth || form.titleWidth },
          styles.titleText,
          { fontSize: tokens[form.fontSize] },
        ]}
      >
        {props.title}
      </Text>
      {subTitle ? (
        <Text numberOfLines={2} style={[{ marginTop: tokens.sub_title_top_margin }, styles.subTitleText]}>
          {subTitle}
        </Text>
      ) : null}
    </>
  );
  if (!leftIcon) return texts;
  return (
    <View style={parts.line}>
      <Icon
        icon={leftIcon}
        size={tokens.cell_title_icon_size}
        color={props.leftIconColor || look.leftIcon(tokens)}
        style={parts.leftIcon}
      />
      <View style={parts.shrinks}>{texts}</View>
    </View>
  );
}

function valueColumn(props: CellProps, { tokens, look, styles }: Drawing) {
  const { valueAlign = 'right', subValue, rightIcon } = props;
  const line = [parts.line, valueAlign === 'left' ? parts.spread : parts.packed];
  const align = { textAlign: valueAlign };
  const value = <Text style={[parts.shrinks, styles.valueText, align]}>{props.value}</Text>;
  const texts = subValue ? (
    <View style={parts.shrinks}>
      {value}
      <Text
        style={[
          { marginTop: tokens.sub_title_top_margin },
          styles.subValueText,
          look.alignsSubValue && align,
        ]}
      >
        {subValue}
      </Text>
    </View>
  ) : (
    value
  );
  if (!rightIcon) return <View style={[line, styles.valueWrapper]}>{texts}</View>;
  return (
    <View style={line}>
      <View style={styles.valueWrapper}>{texts}</View>
      <Icon
        icon={rightIcon}
        size={tokens.cell_value_icon_size}
        color={props.rightIconColor || look.rightIcon(tokens)}
        style={parts.rightIcon}
      />
    </View>
  );
}

/** One row of a list: a title on the left, a value on the right. */
export function Cell(props: CellProps) {
  const { titleSlot, valueSlot, fill, onPress, style, children } = props;
  const { name, rules } = useRelease();
  const { border = rules.cell.border } = props;
  const tokens = useThemeNew();
  const look = cellLooks[name];
  const styles = useStyleNew<Record<string, PartStyle>>(look.styles, props.styles);
  const { groupSize } = useContext(CellContent);
  const form = cellForms[(props.size || groupSize || 'sm') === 'sm' ? 'small' : 'large'];
  const drawing = { tokens, look, form, styles };

  // Once a touch area, always one: what stands in the slots would be mounted anew.
  const pressable = useRef(false);
  pressable.current ||= onPress !== undefined;
  const Frame = pressable.current ? Pressable : View;
  const touch = pressable.current && {
    role: 'button' as const,
    disabled: !onPress,
    onPress: () => onPress?.(),
  };

  const content = isValidElement(children) ? (
    children
  ) : (
    <>
      <View style={styles.leftWrapper}>
        {isValidElement(titleSlot) ? titleSlot : titleColumn(props, drawing)}
      </View>
      <View style={styles.rightWrapper}>
        {isValidElement(valueSlot) ? valueSlot : valueColumn(props, drawing)}
      </View>
    </>
  );
  const band = [styles.wrapper, { paddingVertical: tokens[form.paddingVertical] }];

  if (rules.cell.lineInBand) {
    const line = border && { borderBottomWidth: 0.5, borderBottomColor: tokens.border_color };
    return (
      <Frame {...touch} style={[band, line, style]}>
        {content}
      </Frame>
    );
  }
  const inset = fill ? 0 : tokens.cell_padding_horizontal;
  return (
    <Frame {...touch} style={style}>
      <View style={band}>{content}</View>
      {border ? (
        <View style={{ height: 0.5, marginHorizontal: inset, backgroundColor: tokens.border_color }} />
      ) : null}
    </Frame>
  );
}
