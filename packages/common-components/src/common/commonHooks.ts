import { deepMerge } from '@zvrn/sumac/deepMerge';
import { useEffect, useMemo } from 'react';
import { BackHandler } from 'react-native';

export { useInputBlurWhenKeyboardDidHide, useKeyboardImperativeHandleRef } from '../theme/keyboardHooks';

/** A component's own named styles with the caller's over them. */
export const useDeepMerge = <Styles extends object>(defaults?: Styles, overrides?: object): Styles =>
  useMemo(() => deepMerge(defaults ?? {}, overrides ?? {}) as Styles, [defaults, overrides]);

/** Calls the handler at the phone's back key. If it returns true, no other handler is called. */
export function useBackHandler(handler: () => boolean | null | undefined) {
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => listener.remove();
  }, [handler]);
}
