/*
 * Checks that ratios of 3 and above share the largest picture.
 */
import { iconAddress } from './RemoteIcon';

test.each([
  [2, '@2x.png'],
  [3, '@3x.png'],
  [4, '@3x.png'],
])('a phone with %d pixels per point loads %s', (ratio, ending) => {
  expect(iconAddress('/icon/new/icon_search', ratio)).toMatch(`/icon/new/icon_search${ending}`);
});
