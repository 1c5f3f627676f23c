import { fireEvent, screen } from '@testing-library/react-native';
import { releases, renderIn } from '../testing';
import { drawnStyles, styleOf, viewAround } from '../testingStyles';
import { Badge } from './Badge';

const measured = (height: number) => ({ nativeEvent: { layout: { x: 0, y: 0, width: 20, height } } });

describe.each(releases)('Badge of the %s release', (name, release) => {
  test.each([
    [{ text: 120, overflowCount: 99 }, '99+'],
    [{ text: 99, overflowCount: 99 }, '99'],
    [{ text: 120 }, '120'],
    [{ text: '120', overflowCount: 99 }, '120'],
    [{ text: 0 }, '0'],
  ])('%j shows %s', (props, text) => {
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
    renderIn(release, <Badge text={10} />);
    const bubble = () => viewAround(screen.getByText(/./));
    fireEvent(bubble(), 'layout', measured(18));
    expect(styleOf(bubble())).toMatchObject({ borderRadius: 9, minWidth: 18 });

    screen.rerender(<Badge text={7} />);
    const digit = styleOf(bubble());
    if (name === 'newer') expect(digit).toMatchObject({ borderRadius: 9, width: 16, height: 16 });
    else expect(digit).toMatchObject({ borderRadius: 9, minWidth: 18, height: 18 });

    screen.rerender(<Badge text={-1} />);
    expect(styleOf(bubble())).toMatchObject({ minWidth: 18 });
  });
});
