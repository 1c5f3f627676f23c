/*
 * Draws the title, the description and up to two buttons at the ends of the header. A named
 * `headerAction` is first turned into the same left and right shape that a caller may pass, so one
 * loop draws both kinds.
 */
import type { ReactNode } from 'react';
import { type Insets, Text, TouchableOpacity, View } from 'react-native';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import { Icon } from '../Icon/Icon';
import { headerDescLines, stylesOf } from './styles';

/** The caller's own buttons at both ends of the header. */
export interface HeaderAction {
  left?: ReactNode;
  onPressLeft?: () => void;
  right?: ReactNode;
  onPressRight?: () => void;
}

export interface ActionSheetHeaderProps {
  title?: string;
  desc?: string;
  /**
   * 'close' gives one button on the right, 'cancel&confirm' gives one at each end.
   */
  headerAction?: 'close' | 'cancel&confirm' | HeaderAction;
  onCancel?: () => void;
  onConfirm?: () => void;
  /** Called when the user taps the mask or the header's close button. */
  onClose?: () => void;
  /** Overrides of the sheet's parts. Each action has the styles of its own row. */
  styles?: StyleOverrides;
}

export function ActionSheetHeader(props: ActionSheetHeaderProps) {
  const { title, desc, headerAction, onCancel, onConfirm, onClose } = props;
  const { name } = useRelease();
  const styles = useStyleNew(stylesOf[name], props.styles);

  // Built in each render, because the entries hold the current handlers and styles.
  const builtIn: Record<string, HeaderAction> = {
    close: {
      right: <Icon icon="icon_wrong_outlined" size={16} color="#bfbfbf" />,
      onPressRight: onClose,
    },
    'cancel&confirm': {
      left: <Text style={styles.headerCancelText}>取消</Text>,
      onPressLeft: onCancel,
      right: <Text style={styles.headerConfirmText}>确定</Text>,
      onPressRight: onConfirm,
    },
  };
  // For a caller's object only its own `onPressLeft` and `onPressRight` are used; `onCancel`,
  // `onConfirm` and `onClose` belong to the built-in buttons.
  const action = typeof headerAction === 'string' ? builtIn[headerAction] : headerAction;
  // A side without content is skipped, even if it has a handler. Without any action both sides are
  // empty and no button is drawn.
  const buttons = [
    { content: action?.left, onPress: action?.onPressLeft, style: styles.headerLeftWrapper },
    { content: action?.right, onPress: action?.onPressRight, style: styles.headerRightWrapper },
  ];
  // The close button shows only an icon, so it needs a label for screen readers; cancel and
  // confirm can be read from their texts. The touch margin is kept among the styles, hence the
  // cast to `Insets`.
  return (
    <View style={styles.headerWrapper}>
      {title ? <Text style={styles.headerTitleStyle}>{title}</Text> : null}
      {desc ? (
        <Text style={styles.headerDescStyle} numberOfLines={headerDescLines[name]}>
          {desc}
        </Text>
      ) : null}
      {buttons.map(({ content, onPress, style }, at) =>
        content ? (
          <View key={at} style={style}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={headerAction === 'close' ? '关闭' : undefined}
              hitSlop={styles.headerActionHitSlop as Insets}
              onPress={() => onPress?.()}
            >
              {content}
            </TouchableOpacity>
          </View>
        ) : null,
      )}
    </View>
  );
}
