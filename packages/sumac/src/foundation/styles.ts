import { useContext, useMemo } from 'react';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { OldTokens } from './oldTheme';
import { useRelease } from './release';
import type { Tokens } from './tokens';

/** One named part of a component's look. */
export type PartStyle = ViewStyle & TextStyle & ImageStyle;
export type PartStyles<Part extends string = string> = Record<Part, PartStyle>;
/** What callers pass as `styles`: any parts, any of their properties. */
export type StyleOverrides = { [part: string]: PartStyle | undefined };
type Factory<T, S> = (tokens: T) => S;

const noOverrides: StyleOverrides = {};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Records merge key by key, lists are joined, anything else is replaced. Changes neither input. */
export function deepMerge<T>(base: T, overrides: unknown): T {
  if (Array.isArray(base) && Array.isArray(overrides)) return [...base, ...overrides] as T;
  if (!isRecord(base) || !isRecord(overrides)) return overrides as T;
  const merged: Record<string, unknown> = { ...base };
  for (const [key, value] of Object.entries(overrides)) {
    merged[key] = key in base ? deepMerge(base[key], value) : value;
  }
  return merged as T;
}

// A factory runs once for a token record, however many components read it.
const built = new WeakMap<object, WeakMap<object, unknown>>();

function build<T extends object, S>(factory: Factory<T, S>, tokens: T): S {
  let ofTokens = built.get(tokens);
  if (!ofTokens) {
    ofTokens = new WeakMap();
    built.set(tokens, ofTokens);
  }
  if (!ofTokens.has(factory)) ofTokens.set(factory, factory(tokens));
  return ofTokens.get(factory) as S;
}

function useMerged<T extends object, S>(factory: Factory<T, S>, tokens: T, overrides = noOverrides): S {
  const base = build(factory, tokens);
  return useMemo(() => (overrides === noOverrides ? base : deepMerge(base, overrides)), [base, overrides]);
}

export const useTheme = (): OldTokens => useContext(useRelease().ThemeContext);
export const useThemeNew = (): Tokens => useContext(useRelease().ThemeContextNew);

/**
 * A component's looks from the tokens in force, with the caller's overrides. The factory must be a
 * constant of its module: it runs once per token record, not at every render.
 */
export const useStyleNew = <S>(factory: Factory<Tokens, S>, overrides?: StyleOverrides): S =>
  useMerged(factory, useThemeNew(), overrides);

/** As `useStyleNew`, over the older `$` record. */
export const useStyle = <S>(factory: Factory<OldTokens, S>, overrides?: StyleOverrides): S =>
  useMerged(factory, useTheme(), overrides);
