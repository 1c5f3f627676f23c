import { act } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

type Press = Parameters<typeof BackHandler.addEventListener>[1];

/**
 * Replaces the phone's back key. Returns a function that presses it, and tells whether the press was handled.
 */
export function mockBackKey(): () => boolean {
  const listeners: Press[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, press) => {
    listeners.push(press);
    return { remove: () => void listeners.splice(listeners.indexOf(press), 1) };
  });
  return () => {
    let isHeard = false;
    act(() => {
      isHeard = listeners.toReversed().some(press => press({} as never));
    });
    return isHeard;
  };
}
