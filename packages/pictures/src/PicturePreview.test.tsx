import { act, render, screen } from '@testing-library/react-native';
import { draggedView } from '@zv/phone/src/testingDrag';
import { ScrollView } from 'react-native';
import { PicturePreview } from './PicturePreview';

const pages = () => screen.UNSAFE_getByType(ScrollView).props.scrollEnabled;

test('the pages rest from the second finger on, before the two have moved', () => {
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

test('a single picture has no pages to turn', () => {
  render(<PicturePreview pictures={['a.jpg']} onClose={() => {}} />);
  expect(pages()).toBe(false);
});
