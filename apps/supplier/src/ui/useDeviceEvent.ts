import { useEffect, useRef } from 'react';
import { DeviceEventEmitter } from 'react-native';

/** Calls `onEvent` whenever another page emits this event, also while that page covers this one. */
export function useDeviceEvent<Payload>(name: string, onEvent: (payload: Payload) => void) {
  const latest = useRef(onEvent);
  latest.current = onEvent;
  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(name, (payload: Payload) => latest.current(payload));
    return () => listener.remove();
  }, [name]);
}
