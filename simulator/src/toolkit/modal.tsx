import { useContext, useEffect, useRef } from 'react';
import type { ModalProps } from 'react-native';
import { Modal as WebModal } from 'react-native-web';
import { BackHandler } from './backHandler';
import { KeeperContext, View } from './view';

/** React passes clicks in a modal on to the modal's parents. On a phone they don't get them. */
const keepClicks = { onClick: (event: { stopPropagation(): void }) => event.stopPropagation() };

/** The web toolkit's modal. The phone's back button asks it to close. */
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
      {/* Takes the focus. A focused pager would lose it, and the current touch, when it stops scrolling. */}
      <View tabIndex={0} style={{ flex: 1 }} onStartShouldSetResponderCapture={keeper}>
        {children}
      </View>
    </WebModal>
  );
}
