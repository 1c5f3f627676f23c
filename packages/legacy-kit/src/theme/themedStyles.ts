import { useMemo } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { useTokens } from './ThemeProvider';
import type { Tokens } from './theme';

/** One named part of a component's look. */
export type PartStyle = ViewStyle & TextStyle & ImageStyle;
/** Turns tokens into named styles. It must be a module constant, so that it runs once for each theme. */
export type StyleFactory<Part extends string> = (tokens: Tokens) => Record<Part, PartStyle>;
/** What callers pass as `styles`: any parts, any of their properties. */
export type StyleOverrides = { [part: string]: StyleProp<PartStyle | ViewStyle | TextStyle | ImageStyle> };

const built = new WeakMap<Tokens, Map<StyleFactory<string>, Record<string, PartStyle>>>();

function build<Part extends string>(factory: StyleFactory<Part>, tokens: Tokens): Record<Part, PartStyle> {
  let ofTable = built.get(tokens);
  if (!ofTable) {
    ofTable = new Map();
    built.set(tokens, ofTable);
  }
  let styles = ofTable.get(factory) as Record<Part, PartStyle> | undefined;
  if (!styles) {
    styles = factory(tokens);
    ofTable.set(factory, styles);
  }
  return styles;
}

/** Lays overrides over the parts that exist, property by property; unknown part names change nothing. */
function override<Part extends string>(styles: Record<Part, PartStyle>, overrides: StyleOverrides) {
  const merged = { ...styles };
  for (const part of Object.keys(styles) as Part[]) {
    if (overrides[part])
      merged[part] = { ...styles[part], ...(StyleSheet.flatten(overrides[part]) as PartStyle) };
  }
  return merged;
}

/** A component's named styles in the current theme, with the caller's `styles` laid over them. */
export function useThemedStyles<Part extends string>(factory: StyleFactory<Part>, styles?: StyleOverrides) {
  const base = build(factory, useTokens());
  return useMemo(() => (styles ? override(base, styles) : base), [base, styles]);
}
