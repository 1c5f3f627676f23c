import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { bindRelease, type Release } from './foundation/release';
import { newer, older } from './releases';

/** Both releases by name, for `describe.each`. */
export const releases: [string, Release][] = [
  ['older', older],
  ['newer', newer],
];

/** Draws unbound kit components as parts of one release. */
export function renderIn(release: Release, element: ReactElement) {
  const Frame = bindRelease(release)(({ children }: { children: ReactElement }) => children);
  return render(element, { wrapper: Frame });
}

/** Advances fake timers in steps of 50 ms and draws after each step, as a phone does. */
export async function later(time = 0) {
  const moment = 50;
  for (let left = time; left >= 0; left -= moment) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, moment)));
  }
}
