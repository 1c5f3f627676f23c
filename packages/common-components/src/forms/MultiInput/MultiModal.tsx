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
  // Before any component has mounted: the first may ask already.
  useInsertionEffect(() => {
    // Whoever asks gets nothing of what another one asked before.
    const listener = DeviceEventEmitter.addListener(POPUP_CONFIG_KEY, (options?: PopupOptions) =>
      setState({ ...closed, ...options, isModalAlert: true }),
    );
    return () => listener.remove();
  }, []);
  const show = (isModalAlert: boolean) => setState(known => ({ ...known, isModalAlert }));
  return (
    <View pointerEvents="box-none">
      {/* An iPhone can't open a sheet that is still closing: who asks again in its answer gets the same one. */}
      <MultiInput {...state} opening={state} onDisplay={() => show(true)} onDismiss={() => show(false)} />
    </View>
  );
}
