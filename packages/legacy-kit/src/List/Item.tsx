import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  Image,
  Pressable,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { isText } from '../isText';
import { RemoteIcon } from '../RemoteIcon/RemoteIcon';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { autoHeightStyle } from './autoHeight';
import { Brief } from './Brief';
import { listStyles } from './styles';

export interface ItemProps extends Omit<ViewProps, 'children'> {
  /** The label: a text, an element, or several of both, one under the other. */
  children?: ReactNode;
  /** The content at the right. */
  extra?: ReactNode;
  /** The address of a picture, or any element. */
  thumb?: ReactNode;
  arrow?: 'right' | (string & {});
  arrowSize?: 'normal' | 'small';
  /** A taller row with a large thumbnail. `align` says where its content is. */
  multipleLine?: boolean;
  align?: 'top' | 'bottom';
  /** Lets texts take more than one line. */
  wrap?: boolean;
  height?: number;
  /** Top and bottom padding of a row that is as high as its content; one number stands for both. */
  autoHeight?: number[];
  border?: boolean;
  extraTextStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  /** Another name for `onPress`. When both are given, only this one is called. */
  onClick?: () => void;
  onPressIn?: () => void;
  onPressOut?: () => void;
  disabled?: boolean;
  styles?: StyleOverrides;
}

const places = { top: 'flex-start', bottom: 'flex-end' } as const;

/** A row: thumbnail, label, extra and chevron, from left to right. */
export function Item({
  children,
  extra,
  thumb,
  arrow,
  arrowSize = 'normal',
  multipleLine = false,
  align,
  wrap = false,
  height,
  autoHeight,
  border = true,
  extraTextStyle,
  style,
  onPress,
  onClick,
  onPressIn,
  onPressOut,
  disabled: _,
  styles,
  ...view
}: ItemProps) {
  const parts = useThemedStyles(listStyles, styles);
  const lines = wrap ? undefined : 1;
  const press = onClick ?? onPress;

  const line: StyleProp<ViewStyle> = [
    parts.line,
    !border && { borderBottomWidth: 0 },
    multipleLine && { height: 'auto', minHeight: 49 },
    height !== undefined && { height },
    multipleLine && parts.multipleLine,
    multipleLine && align && { alignItems: places[align] },
    autoHeight && autoHeightStyle(autoHeight),
  ];
  const content = (
    <View style={line}>
      {typeof thumb === 'string' && thumb ? (
        <Image
          resizeMethod="resize"
          source={{ uri: thumb }}
          style={[parts.thumb, multipleLine && parts.multipleThumb]}
        />
      ) : (
        thumb
      )}
      <View style={parts.columnFlex}>{stacked(children, parts.content, lines)}</View>
      <Extra extra={extra} column={parts.column} text={[parts.extra, extraTextStyle]} lines={lines} />
      {arrow === 'right' && (
        <RemoteIcon
          icon="/icon/new/icon_grey_arrow_right"
          style={[parts.arrow, parts[`${arrowSize}SizeArrow`]]}
        />
      )}
    </View>
  );

  // Without handlers the touches must go to the row's parent.
  if (!press && !onPressIn && !onPressOut) {
    return (
      <View {...view} style={[parts.item, style]}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      {...view}
      style={[parts.item, style]}
      onPress={() => press?.()}
      onPressIn={() => onPressIn?.()}
      onPressOut={() => onPressOut?.()}
    >
      {content}
    </Pressable>
  );
}
Item.Brief = Brief;

/** Draws texts in the given style and returns elements unchanged. */
function stacked(content: ReactNode, style: StyleProp<TextStyle>, lines?: number): ReactNode {
  return Children.map(content, node =>
    isText(node) ? (
      <Text style={style} numberOfLines={lines}>
        {node}
      </Text>
    ) : (
      node
    ),
  );
}

interface ExtraProps {
  extra: ReactNode;
  column: StyleProp<ViewStyle>;
  text: StyleProp<TextStyle>;
  lines?: number;
}

/** Draws a text, or the children of an element that has several, one under the other. */
function Extra({ extra, column, text, lines }: ExtraProps) {
  if (isValidElement(extra)) {
    const { children } = (extra as ReactElement<{ children?: ReactNode }>).props;
    return Array.isArray(children) ? <View style={column}>{stacked(children, text, lines)}</View> : extra;
  }
  const shown = isText(extra) ? String(extra) : '';
  return shown ? <View style={column}>{stacked(shown, text, lines)}</View> : null;
}
