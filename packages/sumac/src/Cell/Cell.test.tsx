/*
 * Checks rows and groups of rows in each release by the texts and styles that are drawn. The tests
 * of a cell cover where its size comes from, what slots and children replace, how taps behave and
 * when a line is drawn; those of a group count the dividers between rows. Where the releases
 * differ, the expected value is chosen by the release's name.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Text, View } from 'react-native';
import { CellGroup, type CellSize } from '../CellGroup/CellGroup';
import type { Release } from '../foundation/release';
import { releases, renderIn } from '../testing';
import { drawnStyles, styleOf } from '../testingStyles';
import { Cell, type CellProps } from './Cell';

describe.each(releases)('Cell of the %s release', (name, release) => {
  const small = { width: 86, fontSize: 14, paddingVertical: 12 };
  const large = { width: 98, fontSize: 16, paddingVertical: 13 };
  // Null stands for no group at all, undefined for a group that sets no size. The last row shows
  // that a size other than 'sm' gets the large form.
  test.each<[string, CellSize | undefined | null, CellSize | undefined, object]>([
    ['outside any group', null, undefined, small],
    ['in a group without a size', undefined, undefined, small],
    ['in a large group', 'lg', undefined, large],
    ['small in a large group', 'lg', 'sm', small],
    ['of an unknown size', 'sm', 'md', large],
  ])('its size %s', (_where, groupSize, size, expected) => {
    // A title width of 0 counts as not given, so the width comes from the size. The font size of
    // 99 must lose to the size as well.
    const cell = <Cell title="title" size={size} titleWidth={0} styles={{ titleText: { fontSize: 99 } }} />;
    renderIn(release, groupSize === null ? cell : <CellGroup size={groupSize}>{cell}</CellGroup>);
    const { width, fontSize } = styleOf(screen.getByText('title'));
    const band = drawnStyles().find(style => 'paddingVertical' in style);
    expect({ width, fontSize, paddingVertical: band?.paddingVertical }).toEqual(expected);
  });

  test('a slot replaces its column, and an element as child replaces both; other children are ignored', () => {
    const full = { title: 'title', subTitle: 'sub', value: 'value', subValue: 'unit' };
    const texts = (props: CellProps) => {
      const { unmount } = renderIn(release, <Cell {...full} {...props} />);
      // The pattern matches any text that isn't empty, so the joined string shows what is drawn
      // and in which order.
      const shown = screen.getAllByText(/./).map(text => text.props.children);
      unmount();
      return shown.join(' ');
    };
    expect(texts({})).toBe('title sub value unit');
    // Plain text as a child is no element, so the columns stay.
    expect(texts({ children: 'bare' })).toBe('title sub value unit');
    expect(texts({ titleSlot: <Text>slot</Text> })).toBe('slot value unit');
    expect(texts({ valueSlot: <Text>slot</Text> })).toBe('title sub slot');
    expect(texts({ children: <Text>own</Text> })).toBe('own');
  });

  test('an element in a slot keeps its state when the cell is drawn again', () => {
    // Its count lives in the component, so a remount would show 0 again.
    function Counter() {
      const [count, setCount] = useState(0);
      return <Text onPress={() => setCount(count + 1)}>{`counted ${count}`}</Text>;
    }
    const cell = (props: CellProps) => <Cell onPress={() => {}} valueSlot={<Counter />} {...props} />;
    const view = renderIn(release, cell({}));
    fireEvent.press(screen.getByText('counted 0'));
    // Taking `onPress` away is the risky step: a change from `Pressable` to `View` would remount
    // the counter.
    view.rerender(cell({ title: 'other', onPress: undefined }));
    expect(screen.getByText('counted 1')).toBeTruthy();
  });

  test('a tap anywhere calls onPress without arguments; a row without it is no button', () => {
    const onPress = jest.fn();
    const view = renderIn(release, <Cell title="title" onPress={onPress} />);
    fireEvent.press(screen.getByText('title'));
    // One call with an empty list of arguments, so the press event stays inside the cell.
    expect(onPress.mock.calls).toEqual([[]]);
    expect(screen.getByRole('button')).toBeTruthy();
    view.unmount();
    renderIn(release, <Cell title="title" />);
    expect(screen.queryByRole('button')).toBeNull();
  });

  // Without the prop the release decides: the older one draws the line, the newer one doesn't.
  test.each([
    [undefined, name === 'older'],
    [true, true],
    [false, false],
  ])('its line at the foot when border is %s', (border, expected) => {
    renderIn(release, <Cell border={border} />);
    // The line is either a bottom border or a thin view of its own, so both forms are accepted.
    expect(drawnStyles().some(style => style.borderBottomWidth === 0.5 || style.height === 0.5)).toBe(
      expected,
    );
  });
});

describe.each(releases)('CellGroup of the %s release', (name, release) => {
  // Gives the side margin of each divider, so the length of the result is the number of lines.
  const dividers = (given: Release, group: ReactElement) => {
    const { unmount } = renderIn(given, group);
    // A style without a height becomes NaN, which fails the comparison and is left out.
    const lines = drawnStyles().filter(style => Number(style.height) <= 0.5);
    unmount();
    return lines.map(line => line.marginHorizontal);
  };
  const row = (key: string) => <View key={key} />;

  // Null, false and an empty list are no rows, so two rows among them have one line between them,
  // with the default margin of 16.
  test('draws lines only between rows, also when some children are missing', () => {
    expect(dividers(release, <CellGroup>{row('a')}</CellGroup>)).toEqual([]);
    expect(
      dividers(
        release,
        <CellGroup>
          {row('a')}
          {null}
          {false}
          {[]}
          {row('b')}
        </CellGroup>,
      ),
    ).toEqual([16]);
  });

  test('in the older release a nested list counts as one row', () => {
    const group = (
      <CellGroup fill>
        {row('header')}
        {['a', 'b', 'c'].map(row)}
      </CellGroup>
    );
    // The older release sees the header and the list as two rows with one line between them; the
    // newer one sees four rows and draws three.
    expect(dividers(release, group)).toHaveLength(name === 'older' ? 1 : 3);
  });
});
