import { render, screen } from '@testing-library/react-native';
import { type ComponentType, isValidElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import AfterSaleCards from './AfterSaleCards.demo';
import BusinessCards from './BusinessCards.demo';
import DeliveryCards from './DeliveryCards.demo';
import Display from './Display.demo';
import Goods from './Good.demo';
import MessageCards from './MessageCards.demo';
import OrderCards from './OrderCards.demo';
import ProfitCards from './ProfitCards.demo';
import Quotas from './Quotas.demo';
import StoreCards from './StoreCards.demo';
import TaskCards from './TaskCards.demo';
import VisitCards from './VisitCards.demo';

// Servers also send null among the entries of a list, and several state stores freeze what they hold.

let mockChange = (props: unknown) => props;

jest.mock('../Piece', () => ({ Piece: ({ children }: { children: ReactNode }) => children }));
jest.mock('./samplePictures', () => ({ goodsPicture: (name: string) => name }));
// Changes all props that a demo passes to the library.
jest.mock('common-components', () => {
  const library = jest.requireActual('common-components');
  const wrap = (Component: ComponentType<object>) => (props: object) => (
    <Component {...(mockChange(props) as object)} />
  );
  const wrapped: Record<string, unknown> = {};
  return new Proxy(library, {
    get: (_, name: string) => {
      if (!/^[A-Z]/.test(name) || typeof library[name] !== 'function') return library[name];
      wrapped[name] ??= wrap(library[name]);
      return wrapped[name];
    },
  });
});

const scenes = {
  AfterSaleCards,
  BusinessCards,
  DeliveryCards,
  Display,
  Goods,
  MessageCards,
  OrderCards,
  ProfitCards,
  Quotas,
  StoreCards,
  TaskCards,
  VisitCards,
};

beforeAll(() => {
  // Stops countdowns, and gives pictures an address.
  jest.useFakeTimers();
  Object.assign(globalThis, { location: { origin: '' } });
});

const isPlain = (value: unknown): value is object =>
  typeof value === 'object' &&
  value !== null &&
  !isValidElement(value) &&
  [Object.prototype, Array.prototype].includes(Object.getPrototypeOf(value));

/**
 * A copy in which `harm` has changed every list and record, the inner ones first. Styles stay as they are.
 */
const harmed = (value: unknown, harm: (held: object) => object): unknown => {
  if (!isPlain(value)) return value;
  if (Array.isArray(value)) return harm(value.map(entry => harmed(entry, harm)));
  const entries = Object.entries(value).map(([key, held]) => [
    key,
    /^ref$|style/i.test(key) ? held : harmed(held, harm),
  ]);
  return harm(Object.fromEntries(entries));
};

/** Adds null near the end, because some demos rely on the first indexes. */
const withNulls = (held: object) =>
  Array.isArray(held) ? [...held.slice(0, -1), null, ...held.slice(-1), null] : held;

type View = Extract<ReturnType<typeof screen.toJSON>, { type: string }>;

/** The visible content, with a line for each view and text. */
const linesOf = (node: View | string): string[] =>
  typeof node === 'string'
    ? [node]
    : [
        `${node.type} ${JSON.stringify(StyleSheet.flatten(node.props.style))}`,
        ...(node.children ?? []).flatMap(linesOf),
      ];

function linesOfScene(Demo: ComponentType, change: typeof mockChange) {
  mockChange = change;
  render(<Demo />);
  return [screen.toJSON() ?? []].flat().flatMap(linesOf);
}

test.each(Object.entries(scenes))(
  '%s look the same with null in every list, and with frozen records',
  (_, { Demo }) => {
    const whole = linesOfScene(Demo, props => props);
    expect(linesOfScene(Demo, props => harmed(props, withNulls))).toEqual(whole);
    expect(linesOfScene(Demo, props => harmed(props, Object.freeze))).toEqual(whole);
  },
);
