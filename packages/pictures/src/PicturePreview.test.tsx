import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { draggedView, finger } from '@zv/phone/src/testingDrag';
import { Dimensions, ScrollView } from 'react-native';
import { PicturePreview } from './PicturePreview';

const pages = () => screen.UNSAFE_getByType(ScrollView).props.scrollEnabled;

test('the pages stop scrolling as soon as a second finger touches', () => {
  render(<PicturePreview pictures={['a.jpg', 'b.jpg']} onClose={() => {}} />);
  const button = screen.getAllByLabelText('关闭图片')[0]!;
  const { props } = draggedView(button.parent!);
  const fingers = (count: number) => ({
    nativeEvent: { touches: Array(count).fill({}) },
    touchHistory: { numberActiveTouches: count, touchBank: [] },
  });
  expect([props.onStartShouldSetResponderCapture(fingers(1)), pages()]).toEqual([false, true]);
  expect(props.onStartShouldSetResponderCapture(fingers(2))).toBe(true);
  act(() => props.onResponderGrant(fingers(2)));
  expect(pages()).toBe(false);
  act(() => props.onResponderRelease(fingers(0)));
  expect(pages()).toBe(true);
});

test('on an enlarged picture a very small movement is a tap, and a larger one moves the picture', () => {
  render(<PicturePreview pictures={['a.jpg']} onClose={() => {}} />);
  const picture = () => draggedView(screen.getByLabelText('关闭图片').parent!);
  const fingers = (...places: number[]) => ({
    nativeEvent: { touches: places.map(pageX => ({ pageX, pageY: 0 })) },
    touchHistory: { numberActiveTouches: places.length, touchBank: [] },
  });
  const { props } = picture();
  act(() => {
    props.onResponderGrant(fingers(0, 10));
    props.onResponderMove(fingers(0, 10));
    props.onResponderMove({
      ...fingers(0, 20),
      touchHistory: { ...fingers(0, 20).touchHistory, mostRecentTimeStamp: 1 },
    });
    props.onResponderRelease(fingers());
  });
  expect([1.5, 10].map(distance => finger(picture()).start(distance, 0))).toEqual([false, true]);
});

test('the shown picture stays in view when a folded phone is opened', () => {
  render(<PicturePreview pictures={['a.jpg', 'b.jpg', 'c.jpg']} start={1} onClose={() => {}} />);
  const scroll = screen.UNSAFE_getByType(ScrollView);
  const { width, height } = Dimensions.get('window');
  fireEvent(scroll, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x: 2 * width } } });
  act(() => Dimensions.set({ window: { width: 2 * width, height } }));
  fireEvent(scroll, 'contentSizeChange', 6 * width, height);
  expect(scroll.instance.scrollTo).toHaveBeenLastCalledWith({ x: 4 * width, animated: false });
});

test('a single picture has no pages to turn', () => {
  render(<PicturePreview pictures={['a.jpg']} onClose={() => {}} />);
  expect(pages()).toBe(false);
});
