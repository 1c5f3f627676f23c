/*
 * Opens a list of options in a modal, dropping from just under the element it wraps. A press on
 * that element measures its place in the window, then the modal appears and one animated value
 * moves the rows down and fades the mask in. A press on a row, a press beside the rows and the
 * platform's close request all lead to the same closing function, which hides the modal first and
 * passes the caller's handlers on to run afterwards. The chosen value belongs to the caller: a
 * press reports a choice but does not change the mark.
 */
import { Modal } from '@zv/phone';
import { measureInWindow } from '@zvrn/sumac/kitUtils';
import { type ReactNode, useRef, useState } from 'react';
import { Animated, Keyboard, type View as PlatformView, type StyleProp, type ViewStyle } from 'react-native';
import { useOnceDrawn } from '../../common/useOnceDrawn';
import { DEVICE_HEIGHT } from '../../device';
import {
  CStyleSheet,
  ScrollView,
  TouchableOpacity,
  TouchableWithoutFeedback,
  View,
} from '../../primitivesIndex';
import { withTheme } from '../../theme/context';
import { defaultTheme } from '../../theme/lightTheme';
import type { Theme, Themed } from '../../theme/resolve';
import { itemHeight, TouchItem } from './Item';

/**
 * A plain text has no key and is matched by its index, so `value` 1 marks 'b' in ['a', 'b']. The
 * comparison is strict: a `value` of '1' does not match the key 1.
 */
type Option = string | { label: string; key: string | number };

interface Props<Choice extends Option> {
  data?: readonly Choice[] | null;
  /** The key of the chosen record, or the index of the chosen text. */
  value?: string | number;
  /**
   * Also called when the row that is already chosen gets pressed.
   */
  onItemPress?: (item: Choice, index: number) => void;
  /**
   * With `false` the value below still runs from 0 to 1, but no style reads it, so the list is at
   * its place from the start.
   */
  showAnime?: boolean;
  showIconOnChose?: boolean;
  onShow?: () => void;
  onClose?: () => void;
  /**
   * Used twice: for the wrapped element and, beneath the fixed styles, for the area of the list.
   */
  style?: StyleProp<Themed<ViewStyle>>;
  theme?: Theme;
  children?: ReactNode;
}

function DropDown(props: Props<Option>) {
  const { value, showAnime = true, showIconOnChose = true, style, theme = defaultTheme } = props;
  const data = props.data ?? [];
  const trigger = useRef<PlatformView>(null);
  const [modalVisible, setModalVisible] = useState(false);
  const [listTop, setListTop] = useState(0);
  const onceDrawn = useOnceDrawn();
  /** 0: hidden above the list's area, 1: fully open. */
  const [drop] = useState(() => new Animated.Value(0));

  async function open() {
    if (data.length === 0) return;
    Keyboard.dismiss();
    // A rejected measurement counts as a missing one: the list stays closed, though the keyboard
    // has been dismissed already.
    const rect = await measureInWindow(trigger.current).catch(() => undefined);
    if (!rect) return;
    setListTop(rect.y + rect.h);
    setModalVisible(true);
    // The value is left at 1 by the previous opening. Without going back to 0, the next one would
    // show no movement.
    drop.setValue(0);
    Animated.timing(drop, { toValue: 1, duration: 330, useNativeDriver: false }).start();
    onceDrawn(() => props.onShow?.());
  }

  function close(pressed?: () => void) {
    // A call from a render in which the list is already hidden reports nothing, so `onClose`
    // belongs to a list that was open.
    if (!modalVisible) return;
    setModalVisible(false);
    // The choice is reported before the closing: a press on the third row calls `onItemPress` with
    // index 2, and then `onClose`.
    onceDrawn(() => {
      pressed?.();
      props.onClose?.();
    });
  }

  // Three rows start 3 * 46 = 138 above their place and slide to 0. The area hides its overflow,
  // so the rows seem to come out from under the trigger.
  const translateY = drop.interpolate({ inputRange: [0, 1], outputRange: [-itemHeight * data.length, 0] });
  return (
    <>
      <TouchableOpacity accessibilityRole="button" activeOpacity={1} onPress={open}>
        <View ref={trigger} collapsable={false} style={style}>
          {props.children}
        </View>
      </TouchableOpacity>
      <Modal transparent visible={modalVisible} onRequestClose={() => close()}>
        <TouchableWithoutFeedback accessible={false} onPress={() => close()}>
          <View style={styles.layer}>
            <View style={[style, styles.area, { top: listTop }]}>
              <Animated.View
                style={[
                  CStyleSheet.absoluteFill,
                  { backgroundColor: theme.$mask_color as string },
                  showAnime && { opacity: drop },
                ]}
              />
              <Animated.View style={[styles.list, showAnime && { transform: [{ translateY }] }]}>
                <ScrollView style={{ maxHeight: DEVICE_HEIGHT / 2 }}>
                  {data.map(
                    (item, index) =>
                      item !== null && (
                        <TouchItem
                          key={index}
                          label={typeof item === 'string' ? item : item.label}
                          chosed={value === (typeof item === 'string' ? index : item.key)}
                          showIconOnChose={showIconOnChose}
                          showLine={index < data.length - 1}
                          onPress={() => close(() => props.onItemPress?.(item, index))}
                        />
                      ),
                  )}
                </ScrollView>
              </Animated.View>
            </View>
          </View>
        </TouchableWithoutFeedback>
      </Modal>
    </>
  );
}

/** Options that drop from the element it wraps, over a mask on the rest of the page. */
export const DropDownList = withTheme(DropDown) as <Choice extends Option>(props: Props<Choice>) => ReactNode;

/**
 * `area` follows the caller's `style` in the array, so `height: 'auto'` cancels a fixed height
 * meant for the trigger, and `top` and `bottom` decide the size.
 */
const styles = CStyleSheet.create({
  layer: { flex: 1 },
  // Reaches down to the bottom of the window, however high the trigger is.
  area: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 'auto', overflow: 'hidden' },
  // With less room below the trigger, the rows scroll.
  list: { maxHeight: '100%' },
});
