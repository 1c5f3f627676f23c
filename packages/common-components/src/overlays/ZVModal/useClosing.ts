import { useRef, useState } from 'react';
import { useOnceDrawn } from '../../common/useOnceDrawn';

/** A view that is open from the start and closes once; whatever asks for it again is too late. */
export function useClosing() {
  const [visible, setVisible] = useState(true);
  const onceDrawn = useOnceDrawn();
  const isClosed = useRef(false);
  return {
    visible,
    /** `then` runs once the closing is in force. */
    close(then?: () => void) {
      if (isClosed.current) return;
      isClosed.current = true;
      setVisible(false);
      if (then) onceDrawn(then);
    },
  };
}
