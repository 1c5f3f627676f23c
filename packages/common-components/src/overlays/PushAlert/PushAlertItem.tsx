import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { View } from '../../primitivesIndex';
import type { PushMessage } from './message';

export interface PushAlertItemHandle {
  hidden: (isHidden: boolean) => void;
  data: () => PushMessage;
}

interface Props {
  ref?: Ref<PushAlertItemHandle>;
  item: PushMessage;
  children?: ReactNode;
}

/** The box around a message's card, which is hidden while a newer one is shown. */
export function PushAlertItem({ ref, item, children }: Props) {
  const [show, setShow] = useState(true);
  useImperativeHandle(ref, () => ({ hidden: isHidden => setShow(!isHidden), data: () => item }), [item]);
  return <View style={{ display: show ? 'flex' : 'none' }}>{children}</View>;
}
