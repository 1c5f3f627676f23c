/*
 * Renders small trees of pages and layers and reads two things back: the stacking order, taken
 * from the `zIndex` around each text, and the texts that a screen reader would find, since the
 * queries skip hidden elements unless told otherwise. The helper that draws two kits puts the
 * newer one first, so a correct order can't come from the tree. The counter behind the heights
 * lives as long as the module, so the tests compare orders and not numbers.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { AccessibilityInfo, StyleSheet, Text, View } from 'react-native';
import { InFront } from './InFront';
import { Layer, Layers, Page } from './layers';

interface Opened {
  /**
   * Serves as both key and text, so it must be unique within its host.
   */
  name: string;
  level?: number;
  /** The user can go on using the page below a message. */
  isMessage?: boolean;
}

const page = <Text>page</Text>;

/** Two kits draw layers side by side. Their order in the tree doesn't tell which layer opened last. */
const app = (older: Opened[], newer: Opened[] = []) => (
  <Layers>
    <Page>{page}</Page>
    {[newer, older].map(host =>
      host.map(({ name, level, isMessage }) => (
        <Layer key={name} level={level}>
          <Text>{name}</Text>
          {!isMessage && <InFront />}
        </Layer>
      )),
    )}
  </Layers>
);

type Element = ReturnType<typeof screen.getByText>;
/** The `zIndex` of the layer around an element. */
const height = (element: Element | null): number =>
  element ? (StyleSheet.flatten(element.props.style)?.zIndex ?? height(element.parent)) : 0;
/** All texts, from the lowest layer to the highest. */
const pile = () =>
  screen
    .getAllByText(/./, { includeHiddenElements: true })
    .toSorted((a, b) => height(a) - height(b))
    .map(text => text.props.children);
/** The texts that a screen reader finds. */
const readable = () => screen.getAllByText(/./).map(text => text.props.children);

const [sheet, picker, menu] = [{ name: 'sheet' }, { name: 'picker' }, { name: 'menu', level: 1000 }];
const message = { name: 'message', level: 1999, isMessage: true };

test('the newest layer lies on top of its level, and screen readers find only it and the messages', () => {
  render(app([]));
  // One layer opens per render, because a layer takes its height when it first renders. Here sheet
  // gets 999001, message 1999002, picker 999003 and, later, menu 1000004.
  screen.rerender(app([sheet]));
  screen.rerender(app([sheet, message]));
  screen.rerender(app([sheet, message], [picker]));
  expect(pile()).toEqual(['page', 'sheet', 'picker', 'message']);
  // The picker's cover hides the page at 0 and the sheet, but not the message, which is higher and
  // covers nothing itself.
  expect(readable().sort()).toEqual(['message', 'picker']);
  screen.rerender(app([sheet, message, menu], [picker]));
  expect(pile()).toEqual(['page', 'sheet', 'picker', 'menu', 'message']);
  expect(readable().sort()).toEqual(['menu', 'message']);
  // A layer that closes below another one changes nothing for screen readers.
  screen.rerender(app([message, menu], [picker]));
  expect(readable().sort()).toEqual(['menu', 'message']);
  screen.rerender(app([message], [picker]));
  expect(readable().sort()).toEqual(['message', 'picker']);
  // The last cover goes with the picker, so the page can be read although the message is still
  // open.
  screen.rerender(app([message]));
  expect(readable().sort()).toEqual(['message', 'page']);
});

test('layers outside `Layers` also lie in the order in which they opened', () => {
  // Each of these layers makes a pile of its own. Their order still holds, because all piles draw
  // on one counter.
  const alone = (older: string[], newer: string[]) => (
    <View>
      {[newer, older].map(host =>
        host.map(name => (
          <Layer key={name}>
            <Text>{name}</Text>
          </Layer>
        )),
      )}
    </View>
  );
  render(alone(['sheet'], []));
  screen.rerender(alone(['sheet'], ['picker']));
  expect(pile()).toEqual(['sheet', 'picker']);
});

test('a screen reader is moved into a new dialog, but not into one that another dialog covers', () => {
  jest.useFakeTimers();
  const led = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear();
  const Opened = ({ name }: { name: string }) => {
    const box = useRef<View>(null);
    return (
      <>
        <View ref={box} testID={name} />
        <InFront on={box} />
      </>
    );
  };
  // Longer than the 500 ms that `InFront` waits before it moves the reader.
  const pass = () => act(() => jest.advanceTimersByTime(1000));
  const places = () => led.mock.calls.map(([view]) => (view as unknown as { props: object }).props);
  const opened = (...names: string[]) => (
    <Layers>
      <Page>
        <Opened name="page" />
      </Page>
      {names.map(name => (
        <Layer key={name}>
          <Opened name={name} />
        </Layer>
      ))}
    </Layers>
  );
  render(opened('question'));
  pass();
  // The page's timer fires too, but the question covers the page by then, so only one call is
  // made.
  expect(places()).toEqual([expect.objectContaining({ testID: 'question' })]);
  screen.rerender(opened('question', 'picker'));
  pass();
  // The question's effect doesn't run again on this render, so the picker adds the only new call.
  expect(places().slice(1)).toEqual([expect.objectContaining({ testID: 'picker' })]);
  jest.useRealTimers();
});

test('after an open layer has thrown an error, screen readers find the page again', () => {
  // React logs an error that a boundary catches; this keeps it out of the test's output.
  const error = jest.spyOn(console, 'error').mockImplementation();
  const onBroken = jest.fn();
  let fail = () => {};
  function Fragile() {
    const [isBroken, setBroken] = useState(false);
    // Lets the test break the layer after it has opened and registered its cover.
    fail = () => setBroken(true);
    if (isBroken) throw new Error('nothing to draw');
    return <InFront />;
  }
  render(
    <Layers>
      <Page>{page}</Page>
      <Layer onBroken={onBroken}>
        <Fragile />
      </Layer>
    </Layers>,
  );
  expect(screen.queryByText('page')).toBeNull();
  act(() => fail());
  // The broken children are unmounted, which runs the cleanup of their cover and uncovers the
  // page.
  expect([onBroken.mock.calls.length, readable()]).toEqual([1, ['page']]);
  error.mockRestore();
});

test('a layer opened inside a page or another layer hides the texts beside it, and never itself', () => {
  // The inner layer finds no pile around it and starts its own, so it hides its siblings through
  // `accessibilityViewIsModal` instead of a shared cover.
  const host = (
    <>
      <Text>beside</Text>
      <Layer>
        <Text>inner</Text>
        <InFront />
      </Layer>
    </>
  );
  render(
    <Layers>
      <Page>{host}</Page>
    </Layers>,
  );
  expect(readable()).toEqual(['inner']);
  screen.rerender(
    <Layers>
      <Page>{page}</Page>
      <Layer>{host}</Layer>
    </Layers>,
  );
  // The page stays readable, because the inner layer's cover never reaches the outer pile.
  expect(readable()).toEqual(['page', 'inner']);
});
