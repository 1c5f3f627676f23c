/*
 * Checks that a StepBar added to a page already on screen ignores touches at first, while the page
 * around it keeps taking them.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { StepBar } from './StepBar';
import { touchesAfter } from './testing';

test('a bar that appears with a late answer takes no touch for half a second, and the page does', () => {
  jest.useFakeTimers();
  const page = (bar?: ReactElement) => <View>{bar}</View>;
  expect(touchesAfter(page(), page(<StepBar>撤销申诉</StepBar>))).toEqual([false, true, true]);
  jest.useRealTimers();
});
