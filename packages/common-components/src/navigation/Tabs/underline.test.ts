/*
 * Checks the arithmetic of the underline and of the row's scrolling with plain numbers, without
 * rendering anything.
 */
import { offsetOf, type TabBox, underlineOf } from './underline';

const box: TabBox = {
  tab: { x: 100, width: 80 },
  content: { x: 10, width: 60 },
  label: { x: 0, width: 40 },
};

// The line under the label starts at 100 + 10 + (40 - 28) / 2 = 116, since the content's x counts
// from the tab.
test.each([
  ['under the tab', box, { underlineWidth: 28 }, { left: 126, width: 28 }],
  ['as wide as the tab', box, { underlineWidth: 0 }, { left: 100, width: 80 }],
  ['under the label', box, { underlineWidth: 28, underlineType: 'underLabel' }, { left: 116, width: 28 }],
  ['as wide as the label', box, { underlineType: 'underLabel' }, { left: 110, width: 40 }],
  ['a tab drawn by the caller', { tab: box.tab }, { underlineType: 'underLabel' }, { left: 100, width: 80 }],
  ['a tab that is not measured', undefined, {}, undefined],
] as const)('%s', (_name, tab, rule, expected) => expect(underlineOf(tab, rule)).toEqual(expected));

// Three tabs need 300. In a bar of 320, tab 2 goes to 200 + (100 - 320) / 2 = 90; in one of 280 it
// goes to its own x.
test('a tab is shown in the middle if its neighbours fit beside it, otherwise at the left edge', () => {
  const row = [0, 100, 200, 300, 400].map(x => ({ tab: { x, width: 100 } }));
  expect([0, 1, 2, 4].map(index => offsetOf(row, index, 320))).toEqual([0, 0, 90, 400]);
  expect(offsetOf(row, 2, 280)).toBe(200);
});
