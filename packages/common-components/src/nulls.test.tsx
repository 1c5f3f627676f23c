/*
 * Renders components of the library with null, or an empty text, in place of lists, themes and
 * other data, and passes when nothing is thrown. A row holds the name for the test's title, the
 * component and its props. The props are typed as a plain `object`, so a row may hold a null that
 * the component's own types forbid.
 */
import { render } from '@testing-library/react-native';
import type { ElementType } from 'react';
import * as library from '.';

// Servers send null or an empty text instead of a list, and stores contain null until data arrive.
test.each<[string, ElementType, object]>([
  ['AreaProgress', library.AreaProgress, { valueList: null, areaList: null }],
  ['CalendarList', library.CalendarList, { days: null }],
  ['CheckedFlatList', library.CheckedFlatList, { adapter: null }],
  ['CheckList', library.CheckList, { data: null }],
  ['CheckList', library.CheckList, { data: [null] }],
  ['DGridButtons', library.DGridButtons, { showType: 'normal', data: '' }],
  ['DropDownList', library.DropDownList, { theme: null }],
  ['ImageSelect', library.Form.ImageSelect, { imageArray: null, imageExample: null }],
  ['PopupCalendarList', library.PopupCalendarList, { days: null }],
  ['Provider', library.Provider, { value: null }],
  ['Provider', library.Provider, { value: { theme: null } }],
  ['RunningLamp', library.RunningLamp, { data: null }],
  ['SelectorInput', library.Form.SelectorInput, { data: null }],
  ['SortableTable', library.SortableTable, { data: null }],
  ['StateFlatList', library.StateFlatList, { adapter: null }],
  ['StateFlatList', library.StateFlatList, { adapter: new library.AutoUIListAdapter().updateList(null) }],
  ['StepSeekBar', library.StepSeekBar, { steps: null }],
  ['Store', library.Store, { data: { base_info: { assist_info_list: '' } } }],
  ['Table', library.Table, { data: null }],
  ['Tabs', library.Tabs, { tabs: null }],
  ['Tabs', library.Tabs, { type: 'capsule', tabs: null }],
  ['TagInput', library.Form.TagInput, { data: null }],
])('%s accepts null for missing lists', (_, Component, nulls) => {
  // The rendering happens inside a function so that `expect` can catch what it throws. It covers
  // the first render only; presses and later updates with null are not tried here.
  expect(() => render(<Component {...nulls} />)).not.toThrow();
});
