/*
 * Triggers each kind of message under a freshly rendered `PortalHost` and compares the complete
 * list of announced texts with a single expected one, so a repeated announcement fails just as a
 * missing one does.
 */
import { act, render, screen } from '@testing-library/react-native';
import { PortalHost, Toast } from '@zv/legacy-kit';
import { AccessibilityInfo } from 'react-native';
import { loadingToast, shortToast } from './index';

const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);

test.each([
  ['a short message', () => shortToast('已确认3条'), '已确认3条'],
  ['a toast', () => Toast.success('已确认3条'), '已确认3条'],
  ['a loading sign', () => Toast.loading('', 0), '加载中'],
  ['the cover over the page', () => loadingToast.during(new Promise(() => {})), '加载中'],
])('a screen reader says %s once', (_, show, words) => {
  // The mock is shared by all rows, so earlier calls would otherwise be counted.
  announce.mockClear();
  render(<PortalHost />);
  // `void` hides the result from `act`, which would otherwise get the cover's never-ending promise
  // and treat the callback as asynchronous.
  act(() => void show());
  expect(announce.mock.calls.map(([spoken]) => spoken)).toEqual([words]);
  // Android would say a live region a second time.
  expect(JSON.stringify(screen.toJSON())).not.toContain('LiveRegion');
});
