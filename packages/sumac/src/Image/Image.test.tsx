/*
 * Checks how Image sizes a picture and shows its placeholder in both kinds of release. The
 * platform's `getSize` is replaced by one that only stores its callback in `answers`, so a test
 * decides when, and in what order, the sizes of its pictures arrive.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image as PlatformImage, StyleSheet } from 'react-native';
import { newer, older } from '../releases';
import { releases, renderIn } from '../testing';
import { Image } from './Image';

type Answer = (width: number, height: number) => void;
let answers: Record<string, Answer>;

beforeEach(() => {
  answers = {};
  jest.spyOn(PlatformImage, 'getSize').mockImplementation(((uri: string, done: Answer) => {
    answers[uri] = done;
  }) as typeof PlatformImage.getSize);
});

describe.each(releases)('%s release', (_, release) => {
  const shownSize = () => {
    const { width, height } = StyleSheet.flatten(screen.getByTestId('picture').props.style);
    return { width, height };
  };

  // A picture of 400 by 300 at width 200 gets the height 200 / 400 * 300 = 150, and at height 90
  // the width 90 / 300 * 400 = 120. '50%' is no number, so no height is worked out.
  test.each([
    ['fitWidth', { width: 200 }, { width: 200, height: 150 }],
    ['fitHeight', { height: 90 }, { width: 120, height: 90 }],
    ['fitWidth', [{ width: 200 }], { width: 200 }],
    ['fitWidth', { width: '50%' }, { height: undefined }],
  ] as const)('%s works out the other side of %j', async (resizeMode, style, size) => {
    renderIn(
      release,
      <Image testID="picture" source={{ uri: 'a' }} resizeMode={resizeMode} style={style as object} />,
    );
    expect(screen.getByTestId('picture').props.resizeMode).toBe('cover');
    // The asynchronous `act` also waits for the promise that carries the size into state.
    await act(async () => answers.a!(400, 300));
    expect(shownSize()).toMatchObject(size);
  });

  test('a late size of the previous picture is ignored', async () => {
    const draw = (uri: string) => (
      <Image testID="picture" source={{ uri }} resizeMode="fitWidth" style={{ width: 200 }} />
    );
    renderIn(release, draw('first'));
    screen.rerender(draw('second'));
    await act(async () => answers.second!(100, 100));
    // Were this answer used, the height would be 200 / 100 * 300 = 600 instead of 200.
    await act(async () => answers.first!(100, 300));
    expect(shownSize()).toEqual({ width: 200, height: 200 });
  });
});

test('the newer release covers the picture with its placeholder until the first load', () => {
  const onLoad = jest.fn();
  renderIn(newer, <Image testID="picture" source={{ uri: 'a' }} onLoad={onLoad} />);
  const pictures = () => screen.UNSAFE_getAllByType(PlatformImage).length;
  // The picture itself and the placeholder on top of it.
  expect(pictures()).toBe(2);
  fireEvent(screen.getByTestId('picture'), 'load', { nativeEvent: {} });
  expect([pictures(), onLoad.mock.calls.length]).toEqual([1, 1]);
});

test('in the newer release a missing width or height comes from the layout or the picture', () => {
  renderIn(newer, <Image testID="picture" source={1} style={{ width: 80 }} />);
  const style = StyleSheet.flatten(screen.getByTestId('picture').props.style);
  expect(style).toMatchObject({ width: 80, flexGrow: 1 });
  // The key itself has to be absent, not just `undefined`.
  expect(style).not.toHaveProperty('height');
});

test('the older release passes the placeholder to the platform', () => {
  renderIn(older, <Image testID="picture" source={{ uri: 'a' }} />);
  expect(screen.UNSAFE_getByType(PlatformImage).props.defaultSource).toBeTruthy();
});
