/*
 * Presses three touchables that write into one shared list, so a single comparison covers both the
 * order of handler and report and the cases where one of them is absent.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TouchTick, tracer } from './index';

it('reports a click after the press, unless it has no click id', () => {
  const order: unknown[] = [];
  // Replaces the real method, so no click enters the tracer's pipeline.
  jest.spyOn(tracer, 'click').mockImplementation((...click) => void order.push(click));
  const onPress = () => order.push('pressed');
  const props = { traceParam: { a: 1 }, traceMarked: ['spm'], onPress };
  render(
    <>
      <TouchTick traceSpm="n.1.2.0" {...props}>
        <Text>tracked</Text>
      </TouchTick>
      <TouchTick {...props}>
        <Text>untracked</Text>
      </TouchTick>
      <TouchTick traceSpm="n.1.3.0">
        <Text>silent</Text>
      </TouchTick>
    </>,
  );
  for (const label of ['tracked', 'untracked', 'silent']) fireEvent.press(screen.getByText(label));
  // 'untracked' falls back to "0.0" and leaves only 'pressed'; 'silent' has no handler and reports
  // the default parameters.
  expect(order).toEqual(['pressed', ['n.1.2.0', { a: 1 }, ['spm']], 'pressed', ['n.1.3.0', {}, []]]);
});
