/*
 * Gives HTML elements a `setNativeProps` method that writes straight to the DOM, without a React
 * render. The getter ties the method to the element it is read from, and style names and values
 * are turned into CSS on the way.
 */
import { StyleSheet } from 'react-native-web';
import { motionOf } from './scroll/ScrollMotion';

interface NativeProps {
  style?: object;
  text?: string;
  scrollEnabled?: boolean;
  [prop: string]: unknown;
}

// The web toolkit sets an empty `setNativeProps` on every view. This property ignores that.
Object.defineProperty(HTMLElement.prototype, 'setNativeProps', {
  configurable: true,
  get() {
    return (props: NativeProps) => update(this, props);
  },
  set: () => undefined,
});

function update(node: HTMLElement, { style, text, scrollEnabled, ...rest }: NativeProps) {
  // A value set by hand lasts until the `scrollEnabled` prop of the `ScrollView` changes, which
  // clears it.
  const motion = scrollEnabled === undefined ? undefined : motionOf(node);
  if (motion) motion.enabledByHand = scrollEnabled;
  if (text !== undefined) (node as HTMLInputElement).value = text;
  if (rest.pointerEvents) node.style.pointerEvents = String(rest.pointerEvents);
  for (const [name, value] of Object.entries(StyleSheet.flatten(style) ?? {})) {
    node.style.setProperty(cssName(name), cssValue(name, value));
  }
}

const cssName = (name: string) => name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`);

const unitless = new Set([
  'opacity',
  'zIndex',
  'flex',
  'flexGrow',
  'flexShrink',
  'fontWeight',
  'aspectRatio',
]);

/**
 * A `width` of 10 becomes `10px`, but an `opacity` of 0.5 stays a bare number.
 */
function cssValue(name: string, value: unknown): string {
  if (name === 'transform' && Array.isArray(value)) return value.map(transformStep).join(' ');
  return typeof value === 'number' && !unitless.has(name) ? `${value}px` : String(value);
}

/**
 * Reads only the first entry of a step: `{ translateX: 10 }` gives `translateX(10px)`, `{ scale: 2
 * }` gives `scale(2)`.
 */
function transformStep(step: Record<string, number | string>): string {
  const [name, value] = Object.entries(step)[0]!;
  return `${name}(${typeof value === 'number' && /^translate|^perspective/.test(name) ? `${value}px` : value})`;
}
