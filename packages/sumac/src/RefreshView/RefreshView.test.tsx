/*
 * Checks which texts a strip shows when idle and after its handle sets it to `refreshing`.
 */
import { act, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { newer } from '../releases';
import { renderIn } from '../testing';
import { RefreshView, type RefreshViewHandle, type RefreshViewProps } from './RefreshView';

/**
 * The query returns an empty list when nothing matches, which the case without a hint relies on.
 */
const texts = () => screen.queryAllByText(/./).map(text => text.props.children);

// Each row holds a title, the props, the idle texts and the refreshing texts.
test.each<[string, RefreshViewProps, string[], string[]]>([
  ['its own hint', {}, ['正在刷新'], ['正在刷新']],
  ['no hint', { hint: null }, [], []],
  ['the hint of the state', { hint: state => state, hintPosition: 'top' }, ['idle'], ['refreshing']],
  [
    'the caller’s own strip in the states that have one',
    { renderRefreshView: state => state === 'refreshing' && <Text>own</Text> },
    ['正在刷新'],
    ['own'],
  ],
])('shows %s', (_name, props, idle, refreshing) => {
  const strip = createRef<RefreshViewHandle>();
  renderIn(newer, <RefreshView {...props} ref={strip} />);
  expect(texts()).toEqual(idle);
  // The handle sets React state from outside an event, so `act` is needed to flush the render.
  act(() => strip.current!.setState('refreshing'));
  expect(texts()).toEqual(refreshing);
});
