/*
 * Wraps its children in a button and opens a menu beside it in a transparent modal. A press
 * measures the button in the window, and `placeMenu` turns that rectangle and the number of rows
 * into the menu's place and side. A press outside, a close request of the system and a choice of a
 * row all end in `close`. `onShow` and `onClose` are not called directly but handed to
 * `onceDrawn`.
 */
import { Modal } from '@zv/phone';
import { measureInWindow, type WindowRect } from '@zvrn/sumac/kitUtils';
import { type ReactNode, useRef, useState } from 'react';
import { Keyboard, type View as PlatformView } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { useOnceDrawn } from '../../common/useOnceDrawn';
import { TouchableOpacity, TouchableWithoutFeedback, View } from '../../primitivesIndex';
import { withTheme } from '../../theme/context';
import { defaultTheme } from '../../theme/lightTheme';
import { MenuList } from './MenuList';
import { placeMenu } from './placement';
import { Triangle } from './Triangle';
import type { MenuItem, PopupProps } from './types';

function PopupMenu(props: PopupProps) {
  const { itemHeight = 44, maxHeight = 132, position = 'down', align = 'right' } = props;
  const { activeOpacity = 1, trianglePosition, theme = defaultTheme } = props;
  const data = entriesOf(props.data);
  const trigger = useRef<PlatformView>(null);
  const [visible, setVisible] = useState(false);
  const [rect, setRect] = useState<WindowRect>({ x: 0, y: 0, w: 0, h: 0 });
  const onceDrawn = useOnceDrawn();

  async function open() {
    // With nothing to show, a press neither hides the keyboard nor calls `onShow`.
    if (data.length === 0) return;
    Keyboard.dismiss();
    // A failed measurement becomes undefined, which leaves the menu closed without an unhandled
    // rejection.
    const measured = await measureInWindow(trigger.current).catch(() => undefined);
    if (!measured) return;
    // The place is stored before the menu becomes visible, so no render can show it at its former
    // place.
    setRect(measured);
    setVisible(true);
    onceDrawn(() => props.onShow?.());
  }

  function close() {
    setVisible(false);
    onceDrawn(() => props.onClose?.());
  }

  // Worked out at each render, so the place also follows a change in the number of rows while the
  // menu is open.
  const { isAbove, box } = placeMenu(rect, data.length, { itemHeight, maxHeight, position, align });
  // Stands between the button and the menu: under the list and pointing down if the menu is above,
  // over the list otherwise.
  const triangle = (
    <Triangle pointsDown={isAbove} place={trianglePosition} color={theme.$container_bg_color as string} />
  );
  return (
    <>
      <TouchableOpacity
        ref={trigger}
        accessibilityRole="button"
        activeOpacity={activeOpacity}
        style={props.style}
        onPress={open}
      >
        {props.children}
      </TouchableOpacity>
      <Modal
        transparent
        visible={visible}
        animationType="fade"
        supportedOrientations={['portrait', 'landscape']}
        onRequestClose={close}
      >
        <TouchableWithoutFeedback accessible={false} onPress={close}>
          <View style={{ flex: 1, backgroundColor: props.backgroundColor }}>
            <View style={[{ position: 'absolute' }, box]}>
              {!isAbove && triangle}
              <MenuList
                {...props}
                {...{ data, itemHeight, maxHeight, theme }}
                onPressItem={(item, index) => {
                  // Ignores presses while the menu fades out.
                  if (!visible) return;
                  // Although `close` comes first, `onClick` is heard before `onClose`, because
                  // `close` leaves its report to `onceDrawn`. The state is thus already set to
                  // closed when the caller's handler runs.
                  close();
                  props.onClick?.(item, index);
                }}
              />
              {isAbove && triangle}
            </View>
          </View>
        </TouchableWithoutFeedback>
      </Modal>
    </>
  );
}

/** A small menu that drops from the element it wraps. */
export const Popup = withTheme(PopupMenu) as <Item extends MenuItem>(props: PopupProps<Item>) => ReactNode;
