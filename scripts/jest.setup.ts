import { configure } from '@testing-library/react-native/build/config';
import { act } from 'react';

// Runs before every test file. Tests mock the native modules that they need themselves.

// Queries wait longer, because a busy machine is slow.
configure({ asyncUtilTimeout: 10_000 });

// Animations run on timers instead of the native driver, so that tests see their real duration.
jest.mock('react-native/src/private/animated/NativeAnimatedHelper', () => {
  const helper = jest.requireActual('react-native/src/private/animated/NativeAnimatedHelper');
  helper.default.shouldUseNativeDriver = () => false;
  return helper;
});

// A failed expectation prints an element as "Text 已完成". Jest would print React's whole tree, which takes
// seconds each time that `waitFor` repeats the expectation.
jest.mock('react-test-renderer', () => {
  const renderer = jest.requireActual('react-test-renderer');
  const { getTextContent } = jest.requireActual('@testing-library/react-native/build/helpers/text-content');
  const { createElement } = jest.requireActual('react');
  // react-native loads each part when it is first named. This does it now, and not during the first test.
  const phone = jest.requireActual('react-native');
  for (const part of ['Animated', 'FlatList', 'Image', 'Modal', 'Pressable', 'Text', 'TextInput'])
    phone[part];
  // The class of the elements isn't exported.
  let drawn!: { root: object };
  renderer.act(() => {
    drawn = renderer.create(createElement('View'));
  });
  Object.defineProperties(Object.getPrototypeOf(drawn.root), {
    summary: {
      get() {
        const type = this.type?.displayName ?? this.type?.name ?? this.type;
        try {
          const { accessibilityLabel, testID = 'without text' } = this.props;
          return `${type} ${getTextContent(this) || accessibilityLabel || testID}`;
        } catch {
          return `${type}, unmounted`;
        }
      },
    },
    toJSON: {
      value() {
        return this.summary;
      },
    },
    // Jest copies the elements of lists before it compares them. It copies only these properties.
    [Symbol.for('@jest/serializableProperties')]: { value: ['summary'] },
  });
  return renderer;
});

// Wraps timers in `act`, so that React renders their changes immediately. While a test waits for an element,
// React renders by itself.
type Timer = (work: (...given: unknown[]) => void, ...rest: unknown[]) => unknown;
const scope = globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean };
const drawing =
  (start: Timer): Timer =>
  (work, ...rest) =>
    start(
      (...given) => {
        if (!scope.IS_REACT_ACT_ENVIRONMENT) return work(...given);
        act(() => {
          work(...given);
        });
      },
      ...rest,
    );
Object.assign(globalThis, {
  setTimeout: drawing(setTimeout as Timer),
  setInterval: drawing(setInterval as Timer),
});
