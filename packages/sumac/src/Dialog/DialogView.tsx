/*
 * Draws a dialog inside a `Popup` and reports presses without changing its own visibility.
 * `DialogView` sets up the popup and the close button, `DialogBox` lays out title, text and button
 * row, and `Buttons` draws the row in either direction. The look comes from `stylesOf` by the name
 * of the current release, with the caller's `styles` as overrides. Each of the three `render…`
 * props replaces one part: the whole box, its content or its button row.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useWindowDimensions } from '../foundation/hooks';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import { Icon } from '../Icon/Icon';
import { Popup } from '../Popup/Popup';
import { stylesOf } from './styles';

/**
 * A button's `style` and `titleStyle` are applied after the release's own styles and win over
 * them.
 */
export interface DialogOption {
  title?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/**
 * Leaving the options out gives the confirm button. Null and false remove the whole row with its
 * line, while an empty list removes just the buttons.
 */
export type DialogOptions = 'confirm' | 'cancel' | 'cancel&confirm' | DialogOption[] | null | false;

export interface DialogViewProps {
  visible?: boolean;
  mask?: boolean;
  maskClosable?: boolean;
  title?: string;
  content?: string;
  options?: DialogOptions;
  /** Side by side; any other value stacks the buttons. */
  optionsDirection?: 'horizontal' | 'vertical';
  /**
   * Pressing cancel or confirm runs its handler and nothing else, so a handler that should also
   * close the dialog has to do that itself.
   */
  onCancel?: () => void;
  onConfirm?: () => void;
  /**
   * A request from the mask or the close button. The dialog stays until the owner clears
   * `visible`.
   */
  onClose?: () => void;
  onOpened?: () => void;
  onClosed?: () => void;
  showClose?: boolean;
  /**
   * Takes the place of the whole box, so title, content and options are ignored. The close button
   * of `showClose` is still drawn below it.
   */
  renderDialog?: () => ReactNode;
  /**
   * Wins over `content` and is drawn inside the scroll view.
   */
  renderContent?: () => ReactNode;
  /**
   * Replaces the buttons together with the line and the gap above them.
   */
  renderOptions?: () => ReactNode;
  zIndex?: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const closeHitSlop = { top: 10, right: 10, bottom: 10, left: 10 };
/** On a narrow phone a little of the page stays visible at both sides of the box. */
const leastMargin = 12;

/** A white box in the middle of the screen with a title, a text and buttons. The caller closes it. */
export function DialogView(props: DialogViewProps) {
  // The popup's position is `bottom`; `layout.middle` and `layout.content` then centre the box on
  // both axes.
  return (
    <Popup
      visible={props.visible}
      position="bottom"
      mask={props.mask}
      maskClosable={props.maskClosable}
      onClose={props.onClose}
      onOpened={props.onOpened}
      onClosed={props.onClosed}
      style={[layout.middle, { zIndex: props.zIndex ?? 0 }]}
      contentStyle={layout.content}
    >
      {props.renderDialog ? props.renderDialog() : <DialogBox {...props} />}
      {props.showClose && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          hitSlop={closeHitSlop}
          style={layout.close}
          onPress={() => props.onClose?.()}
        >
          <Icon icon="icon_wrong_circle_outlined" size={22.5} color="#fff" />
        </TouchableOpacity>
      )}
    </Popup>
  );
}

const layout = StyleSheet.create({
  middle: { justifyContent: 'center' },
  content: { alignSelf: 'center' },
  close: { alignSelf: 'center', marginTop: 20 },
  fill: { flex: 1 },
  /** Long texts scroll, so that the buttons stay on the screen. */
  middlePart: { flexGrow: 0, flexShrink: 1 },
});

function DialogBox(props: DialogViewProps) {
  const { title, content, renderContent, renderOptions, options = 'confirm' } = props;
  const styles = useStyleNew(stylesOf[useRelease().name], props.styles);
  const { width, height } = useWindowDimensions();
  // The three names become lists here, and lists, null and false pass through. `styles` must be
  // ready before this line, because the confirm button takes its colour from it.
  const buttons = typeof options === 'string' ? builtInOptions(options) : options;

  function builtInOptions(kind: string): DialogOption[] {
    const cancel = { title: '取消', onPress: props.onCancel };
    const confirm = { title: '确定', onPress: props.onConfirm, titleStyle: styles.primaryOptionStyle };
    // A name that is not in the table gives an empty list instead of an error.
    return { cancel: [cancel], confirm: [confirm], 'cancel&confirm': [cancel, confirm] }[kind] ?? [];
  }

  // A window of 320 by 400 limits the box to 296 by 320, which is 320 less 12 at both sides and
  // 0.8 of 400. The caller's `style` comes last and can override both limits.
  return (
    <View
      role="dialog"
      accessibilityLabel={title}
      style={[
        styles.dialogWrapper,
        { maxWidth: width - 2 * leastMargin, maxHeight: 0.8 * height },
        props.style,
      ]}
    >
      {title ? <Text style={styles.headerStyle}>{title}</Text> : null}
      {renderContent || content ? (
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          style={[layout.middlePart, title ? styles.contentGapTop : undefined]}
        >
          <View style={styles.contentWrapper}>
            {renderContent ? renderContent() : <Text style={styles.contentStyle}>{content}</Text>}
          </View>
        </ScrollView>
      ) : null}
      {renderOptions
        ? renderOptions()
        : buttons && (
            <View style={styles.optionGapTop}>
              <View style={styles.verticalSeperator} />
              <Buttons options={buttons} direction={props.optionsDirection ?? 'horizontal'} styles={styles} />
            </View>
          )}
    </View>
  );
}

interface ButtonsProps {
  options: DialogOption[];
  direction: string;
  styles: ReturnType<(typeof stylesOf)['newer']>;
}

function Buttons({ options, direction, styles }: ButtonsProps) {
  // The separators are named after the direction of the row: `horizontalSeperator` has a width and
  // stands upright between neighbours, `verticalSeperator` has a height and lies between stacked
  // buttons.
  const look =
    direction === 'horizontal'
      ? {
          footer: styles.horizontalFooterWrapper,
          cell: styles.horizontalCellWrapper,
          line: styles.horizontalSeperator,
        }
      : {
          footer: styles.verticalFooterWrapper,
          cell: styles.verticalCellWrapper,
          line: styles.verticalSeperator,
        };
  // The line belongs to the cell before it and the last cell has none, so three buttons get two
  // lines. Keys are positions, because titles may be missing or repeated.
  return (
    <View style={look.footer}>
      {options.map((option, at) => (
        <View key={at} style={look.cell}>
          <TouchableOpacity accessibilityRole="button" style={layout.fill} onPress={() => option.onPress?.()}>
            <View style={[styles.optionWrapper, option.style]}>
              <Text style={[styles.optionStyle, option.titleStyle]}>{option.title}</Text>
            </View>
          </TouchableOpacity>
          {at < options.length - 1 && <View style={look.line} />}
        </View>
      ))}
    </View>
  );
}
