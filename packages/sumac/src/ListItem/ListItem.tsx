/*
 * Draws a row with a prefix on the left and content on the right, and makes it a button on
 * request. `partOf` brings each side into one form, a record of label and description, and `Line`
 * draws each of those texts. A side given as a React element skips this and is drawn as it is. The
 * row keeps no state, so its look follows from its props and the theme.
 */
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useStyle, useTheme } from '../foundation/styles';
import { GlyphIcon } from '../GlyphIcon/GlyphIcon';
import { listItemStyles } from './styles';

export interface ListItemText {
  value: string;
  /**
   * `style` is applied after the row's own and wins over it. A `numberOfLine` of 0 means no limit.
   */
  config?: { style?: StyleProp<TextStyle>; numberOfLine?: number };
}

export interface ListItemPart {
  /** Only used in the prefix. */
  icon?: ReactElement;
  label?: string | ListItemText;
  description?: string | ListItemText;
}

export interface ListItemProps {
  size?: 'sm' | 'lg';
  /**
   * Without this the row has no button role and no arrow, and `onPress` isn't called.
   */
  clickable?: boolean;
  clickableWithArrow?: boolean;
  prefix?: string | ReactElement | ListItemPart;
  content?: string | ReactElement | ListItemPart;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

function Line({ text, style }: { text?: string | ListItemText; style: StyleProp<TextStyle> }) {
  // An empty text draws nothing, but a record whose `value` is empty still draws an empty `Text`.
  if (!text) return null;
  const { value, config }: ListItemText = typeof text === 'string' ? { value: text } : text;
  return (
    <Text numberOfLines={config?.numberOfLine || undefined} style={[style, config?.style]}>
      {value}
    </Text>
  );
}

/** The texts of one side. A plain text is a label. Values other than texts and records are ignored. */
function partOf(given: ListItemProps['prefix']): ListItemPart {
  if (typeof given === 'string') return { label: given };
  // React elements are objects too, so they are ruled out here; `side` draws them instead.
  return given && typeof given === 'object' && !isValidElement(given) ? (given as ListItemPart) : {};
}

/** One item of a list: a label on the left, its content on the right, an arrow when it can be tapped. */
export function ListItem(props: ListItemProps) {
  const { size, clickable = false, clickableWithArrow = true, prefix, content, onPress } = props;
  const styles = useStyle(listItemStyles, props.styles);
  const { $icon_color_sub } = useTheme();
  const left = partOf(prefix);
  const right = partOf(content);
  // Without a `size` the texts are the small ones but the wrapper is the large one: padding 13
  // with a label of 14, against 12 and 14 for 'sm' and 13 and 16 for 'lg'.
  const texts =
    size === 'lg'
      ? { label: styles.prefixLabelLg, description: styles.prefixDesLg }
      : { label: styles.prefixLabelSm, description: styles.prefixDesSm };

  // An element replaces both lines, which would be empty anyway, as `partOf` gives it an empty
  // record.
  const side = (given: ReactNode, lines: ReactNode) => (isValidElement(given) ? given : lines);
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      disabled={!clickable}
      accessibilityRole={clickable ? 'button' : undefined}
      onPress={() => onPress?.()}
      style={props.style}
    >
      <View style={[styles.itemWrapper, size === 'sm' ? styles.itemWrapperSm : styles.itemWrapperLg]}>
        <View style={styles.prefixWrapper}>
          {left.icon ? <View style={styles.prefixIconWrapper}>{left.icon}</View> : null}
          <View style={styles.prefixInnerWrapper}>
            {side(
              prefix as ReactNode,
              <>
                <Line text={left.label} style={[styles.prefixLabel, texts.label]} />
                <Line text={left.description} style={[styles.prefixDes, texts.description]} />
              </>,
            )}
          </View>
        </View>
        {prefix && content ? <View style={styles.gutter} /> : null}
        <View style={styles.contentWrapper}>
          <View style={styles.contentInnerWrapper}>
            {side(
              content as ReactNode,
              <>
                <Line text={right.label} style={styles.contentLabel} />
                <Line text={right.description} style={styles.contentDes} />
              </>,
            )}
          </View>
          {clickable && clickableWithArrow ? (
            <View style={styles.rightIconWrapper}>
              <GlyphIcon icon="icon_right_outlined" size={16} color={$icon_color_sub} />
            </View>
          ) : null}
        </View>
      </View>
    </TouchableOpacity>
  );
}
