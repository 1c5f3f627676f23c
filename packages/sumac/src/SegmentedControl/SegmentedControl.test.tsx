/*
 * Checks the choice, the reports and the frame of a segmented control, once per release. Segments
 * are found by their title or by the `radio` role, and the chosen one by its checked state.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { releases, renderIn } from '../testing';
import { styleOf } from '../testingStyles';
import { SegmentedControl } from './SegmentedControl';

const data = ['日累计', '周累计', '月累计'];

describe.each(releases)('SegmentedControl of the %s release', (name, release) => {
  test('a press on another segment chooses and reports it', () => {
    const onChange = jest.fn();
    renderIn(release, <SegmentedControl data={data} selectedIndex={1} onChange={onChange} />);
    fireEvent.press(screen.getByText('周累计'));
    // The segment at index 1 is chosen already, so pressing it reports nothing.
    expect(onChange).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('月累计'));
    expect(onChange.mock.calls).toEqual([['月累计', 2]]);
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('月累计');
    // Later changes of `selectedIndex` are ignored.
    screen.rerender(<SegmentedControl data={data} selectedIndex={0} />);
    // The control keeps its own choice, so the new `selectedIndex` of 0 doesn't move it from 2.
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('月累计');
  });

  test('a `selectedIndex` beyond the last segment chooses none', () => {
    const onChange = jest.fn();
    // Index 5 matches no segment, so even the single one isn't chosen, and pressing it counts as a
    // change.
    renderIn(release, <SegmentedControl data={['仅此']} selectedIndex={5} onChange={onChange} />);
    expect(screen.queryByRole('radio', { checked: true })).toBeNull();
    fireEvent.press(screen.getByText('仅此'));
    expect(onChange).toHaveBeenCalledWith('仅此', 0);
  });

  test('lines are drawn between the segments, and callers can set their height', () => {
    const styles = { sizeMd: { height: 20 } };
    renderIn(
      release,
      <SegmentedControl data={data} radius={8} style={{ borderRadius: 2 }} styles={styles} />,
    );
    const segments = screen.getAllByRole('radio').map(styleOf);
    // Three segments need two lines, so the last has no right border.
    expect(segments.map(({ borderRightWidth }) => borderRightWidth)).toEqual([1, 1, undefined]);
    expect(segments.map(({ height }) => height)).toEqual([20, 20, 20]);
    // In the newer release `radius` beats the caller's `style`; otherwise the 2 from `style`
    // stays.
    expect(styleOf(screen.root).borderRadius).toBe(name === 'newer' ? 8 : 2);
  });
});
