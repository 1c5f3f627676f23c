import { configure } from '@testing-library/react-native/build/config';
import { act } from 'react';

// What every test file gets before it runs. Native modules of the host are mocked by the tests that need them.

// What a test waits for takes its time on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

// Animations run on timers in place of the native driver, so that tests see their real length.
jest.mock('react-native/src/private/animated/NativeAnimatedHelper', () => {
  const helper = jest.requireActual('react-native/src/private/animated/NativeAnimatedHelper');
  helper.default.shouldUseNativeDriver = () => false;
  return helper;
});

// A failed expectation names the elements that it got, such as "Text 已完成". Jest would print React's whole tree, which
// takes seconds each time that `waitFor` asks.
jest.mock('react-test-renderer', () => {
  const renderer = jest.requireActual('react-test-renderer');
  const { getTextContent } = jest.requireActual('@testing-library/react-native/build/helpers/text-content');
  const { createElement } = jest.requireActual('react');
  // Each part of react-native loads when it is first named: now, and not during the first test.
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
    // Before Jest compares lists line by line, it copies their elements: of each only what is named here.
    [Symbol.for('@jest/serializableProperties')]: { value: ['summary'] },
  });
  return renderer;
});

// What a timer changes, in the app or in an animation, is drawn at once, as after a touch. While a test waits for
// something to appear, React draws by itself.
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
