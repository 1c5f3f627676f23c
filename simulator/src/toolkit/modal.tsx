import { useContext, useEffect, useRef } from 'react';
import type { ModalProps } from 'react-native';
import { Modal as WebModal } from 'react-native-web';
import { BackHandler } from './backHandler';
import { KeeperContext, View } from './view';

/** React hands clicks on to the owner of a modal, which on a phone never sees them. */
const keepClicks = { onClick: (event: { stopPropagation(): void }) => event.stopPropagation() };

/** The web toolkit's modal, which the phone's back button asks to close. */
export function Modal({ children, ...props }: ModalProps) {
  const { visible = true } = props;
  const keeper = useContext(KeeperContext);
  const latest = useRef(props);
  latest.current = props;
  useEffect(() => {
    if (!visible) return undefined;
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current.onRequestClose?.({} as never);
      return true;
    });
    return () => back.remove();
  }, [visible]);
  return (
    <WebModal {...keepClicks} {...props}>
      {/* The browser looks for something to focus: a pager would lose that, and the touch with it, as it stops scrolling. */}
      <View tabIndex={0} style={{ flex: 1 }} onStartShouldSetResponderCapture={keeper}>
        {children}
      </View>
    </WebModal>
  );
}
