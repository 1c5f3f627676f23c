import { useContext } from 'react';
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { deepMerge } from './deepMerge';
import type { OldTokens } from './oldTheme';
import { useRelease } from './release';
import type { Tokens } from './tokens';

/** One named part of a component's look. */
export type PartStyle = ViewStyle & TextStyle & ImageStyle;
export type PartStyles<Part extends string = string> = Record<Part, PartStyle>;
/** What callers pass as `styles`: any parts, any of their properties. */
export type StyleOverrides = { [part: string]: PartStyle | undefined };
type Factory<T, S> = (tokens: T) => S;

/** Caches the result for each pair of objects as long as both are in use. */
function remembered<A extends object, B extends object, R extends object>(work: (one: A, other: B) => R) {
  const known = new WeakMap<A, WeakMap<B, R>>();
  return (one: A, other: B): R => {
    let ofOne = known.get(one);
    if (!ofOne) {
      ofOne = new WeakMap();
      known.set(one, ofOne);
    }
    let result = ofOne.get(other);
    if (!result) {
      result = work(one, other);
      ofOne.set(other, result);
    }
    return result;
  };
}

// Each factory runs once for a token record, and the same overrides are merged into its styles once.
const build = remembered((tokens: object, factory: Factory<never, object>) =>
  StyleSheet.create(factory(tokens as never) as PartStyles),
);
const override = remembered((base: object, overrides: StyleOverrides) => deepMerge(base, overrides));

function stylesFor<T extends object, S>(factory: Factory<T, S>, tokens: T, overrides?: StyleOverrides): S {
  const base = build(tokens, factory as Factory<never, object>);
  return (overrides ? override(base, overrides) : base) as S;
}

export const useTheme = (): OldTokens => useContext(useRelease().ThemeContext);
export const useThemeNew = (): Tokens => useContext(useRelease().ThemeContextNew);

/**
 * A component's styles in the current theme, with the caller's overrides. The factory must be a module
 * constant, so that it runs once for each token record and not at every render.
 */
export const useStyleNew = <S>(factory: Factory<Tokens, S>, overrides?: StyleOverrides): S =>
  stylesFor(factory, useThemeNew(), overrides);

/** As `useStyleNew`, over the older `$` record. */
export const useStyle = <S>(factory: Factory<OldTokens, S>, overrides?: StyleOverrides): S =>
  stylesFor(factory, useTheme(), overrides);
