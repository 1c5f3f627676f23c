/*
 * Opens dialogs through `showModal` and inspects what appears in a rendered `PortalHost`. Each
 * test gets a new host and fake timers before it makes its call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PortalHost } from '@zv/legacy-kit';
import { StyleSheet } from 'react-native';
import { showModal } from './showModal';

beforeEach(() => {
  jest.useFakeTimers();
  render(<PortalHost />);
});

/**
 * Reduces each button to its text and final colour, in rendered order, so one comparison covers
 * both order and emphasis.
 */
const buttons = () =>
  screen.getAllByRole('button').map(button => {
    // `findByType` throws unless the button holds exactly one such element.
    const label = button.findByType('Text' as never);
    return [label.props.children, StyleSheet.flatten(label.props.style).color];
  });

test('a dialog with a text alone has the usual title and one button that closes it', () => {
  act(() => showModal({ content: '您没有编辑权限' }));
  expect(screen.getByText('提示')).toBeTruthy();
  expect(buttons()).toEqual([['确定', '#0091ff']]);
  fireEvent.press(screen.getByText('确定'));
  // Gives the closing dialog time to leave before the text is looked up.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('您没有编辑权限')).toBeNull();
});

test('buttons keep their order, and an empty title is left out', () => {
  const onPress = jest.fn();
  act(() => showModal({ title: '', btns: [{ text: '取消' }, { text: '同意', active: true, onPress }] }));
  expect(screen.queryByText('提示')).toBeNull();
  expect(buttons()).toEqual([
    ['取消', '#717274'],
    ['同意', '#0091ff'],
  ]);
  fireEvent.press(screen.getByText('同意'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
