/*
 * Draws badges in each release and checks the text they show and the shape around it: a dot, a
 * circle or a pill. Some tests render again with other props, so they also cover a badge that
 * changes its shape.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { releases, renderIn } from '../testing';
import { drawnStyles, styleOf, viewAround } from '../testingStyles';
import { Badge } from './Badge';

/**
 * An imitation of React Native's layout event. The badge reads only the height.
 */
const measured = (height: number) => ({ nativeEvent: { layout: { x: 0, y: 0, width: 20, height } } });

describe.each(releases)('Badge of the %s release', (name, release) => {
  test.each([
    [{ text: 120, overflowCount: 99 }, '99+'],
    [{ text: 99, overflowCount: 99 }, '99'],
    [{ text: 120 }, '120'],
    [{ text: '120', overflowCount: 99 }, '120'],
    [{ text: 0 }, '0'],
  ])('%j shows %s', (props, text) => {
    // The limit applies to numbers above it: 99 stays as it is, and so does the string '120'. Zero
    // is a text, not a dot.
    renderIn(release, <Badge {...props} />);
    expect(screen.getByText(text)).toBeOnTheScreen();
  });

  test('is a dot without a text', () => {
    renderIn(release, <Badge text="" borderColor="#123456" />);
    expect(drawnStyles().at(-1)).toMatchObject({
      width: 8,
      height: 8,
      borderWidth: 1,
      borderColor: '#123456',
    });
    screen.rerender(<Badge border={false} />);
    expect(drawnStyles().at(-1)?.borderWidth).toBeUndefined();
  });

  test('a short text stands in a circle, a longer one in a pill', () => {
    // Font size plus the padding above and below, as the badge's styles add them up.
    const height = { older: 18, newer: 16 }[release.name];
    const bubble = () => styleOf(viewAround(screen.getByText(/./)));
    renderIn(release, <Badge text={10} />);
    expect(bubble()).toMatchObject({ height, borderRadius: height / 2, minWidth: height });
    screen.rerender(<Badge text={7} />);
    // Only `newer` gives a single digit a fixed width; `older` keeps the pill with its least
    // width.
    expect(bubble()).toMatchObject(
      name === 'newer' ? { width: 16, height: 16, borderRadius: 8 } : { borderRadius: 9, minWidth: 18 },
    );
    // The minus sign makes this more than one digit, so the width must stay free.
    screen.rerender(<Badge text={-1} />);
    expect(bubble().width).toBeUndefined();
  });

  test('a bubble that the caller resizes stays round', () => {
    renderIn(release, <Badge text={10} styles={{ textWrapper: { height: 'auto' } }} />);
    const bubble = () => viewAround(screen.getByText('10'));
    // Nothing is laid out in a test, so the event is sent by hand. A height of 30 gives a radius
    // of 15.
    fireEvent(bubble(), 'layout', measured(30));
    expect(styleOf(bubble())).toMatchObject({ borderRadius: 15, minWidth: 30 });
  });
});
