import { useRef, useState } from 'react';
import { useOnceDrawn } from '../../common/useOnceDrawn';

/** The state of a view that is open from the start and closes only once. */
export function useClosing() {
  const [visible, setVisible] = useState(true);
  const onceDrawn = useOnceDrawn();
  const isClosed = useRef(false);
  return {
    visible,
    /** `then` is called after the closing has been rendered. */
    close(then?: () => void) {
      if (isClosed.current) return;
      isClosed.current = true;
      setVisible(false);
      if (then) onceDrawn(then);
    },
  };
}
