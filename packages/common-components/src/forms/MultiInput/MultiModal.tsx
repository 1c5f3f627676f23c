import { useInsertionEffect, useState } from 'react';
import { DeviceEventEmitter, View } from '../../primitivesIndex';
import { MultiInput } from './MultiInput';
import { POPUP_CONFIG_KEY, type PopupOptions } from './popupConfig';
import type { Values } from './record';

interface State extends PopupOptions {
  value: Values;
  isModalAlert: boolean;
}

const closed: State = { value: {}, isModalAlert: false };

/** Shows the editor that `popupConfig` opens from plain code. */
export function MultiModal() {
  const [state, setState] = useState(closed);
  // Listens before any component is mounted, because the first one may already open an editor.
  useInsertionEffect(() => {
    // The options of an earlier caller must not stay.
    const listener = DeviceEventEmitter.addListener(POPUP_CONFIG_KEY, (options?: PopupOptions) =>
      setState({ ...closed, ...options, isModalAlert: true }),
    );
    return () => listener.remove();
  }, []);
  const show = (isModalAlert: boolean) => setState(known => ({ ...known, isModalAlert }));
  return (
    <View pointerEvents="box-none">
      {/* An iPhone can't open another sheet while one closes, so the next editor uses the same sheet. */}
      <MultiInput {...state} opening={state} onDisplay={() => show(true)} onDismiss={() => show(false)} />
    </View>
  );
}
