/*
 * Tests `ChoicesSheet` through what a user taps, inside a `PortalHost`. One table-driven test
 * covers both ways of choosing and the reset on reopening, the other the retry after a failed
 * load.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PortalHost } from '@zv/legacy-kit';
import { ChoicesSheet } from './ChoiceSheet';

/**
 * Each id equals the index in the array, so the expected ids can be turned back into cities with
 * `cities[id]`.
 */
const cities = ['北京', '上海', '成都'].map((name, id) => ({ id, name }));

// With several choices the ids go [2], [2, 0], [2, 0, 1], and the second tap on 北京 takes 0 out,
// leaving [2, 1]. Had the earlier 上海 been kept, its next tap would have removed it.
test.each([
  ['several choices are returned in the order of the taps', true, ['成都', '北京', '上海', '北京'], [2, 1]],
  ['a single choice replaces the last one', false, ['成都', '北京'], [0]],
])('%s, and a cancelled sheet forgets them', (_, isMultiple, taps, ids) => {
  const onConfirm = jest.fn();
  const sheet = (visible: boolean) => (
    <PortalHost>
      <ChoicesSheet
        visible={visible}
        isMultiple={isMultiple}
        options={cities}
        chosen={[]}
        onCancel={() => {}}
        onConfirm={onConfirm}
      />
    </PortalHost>
  );
  render(sheet(true));
  fireEvent.press(screen.getByText('上海'));
  screen.rerender(sheet(false));
  screen.rerender(sheet(true));
  for (const name of taps) fireEvent.press(screen.getByText(name));
  fireEvent.press(screen.getByText('确认'));
  expect(onConfirm).toHaveBeenCalledWith(ids.map(id => cities[id]));
});

test('options that could not be loaded can be loaded again in their place', () => {
  const reload = jest.fn();
  const asked = { isWaiting: false, hasFailed: true, loads: 0, reload };
  render(
    <PortalHost>
      <ChoicesSheet visible options={[]} asked={asked} chosen={[]} onCancel={() => {}} onConfirm={() => {}} />
    </PortalHost>,
  );
  fireEvent.press(screen.getByText('加载失败，点击重试'));
  expect(reload).toHaveBeenCalled();
});
