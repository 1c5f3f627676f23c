import { deepMerge } from '@zvrn/sumac/deepMerge';
import { StyleSheet } from 'react-native';

/** The values of all tokens. */
export type Theme = Readonly<Record<string, string | number>>;

/** The name of a token, optionally with an alpha. */
export type Token = `$${string}`;

/** Styles whose sizes and colours may be tokens of the theme. */
export type Themed<Style> = { [Key in keyof Style]?: Style[Key] | Token };

/** Only these properties are scaled by `$sizeScale`. */
const scaled = new Set(
  (
    'height width margin marginBottom marginEnd marginTop marginVertical paddingBottom paddingTop ' +
    'paddingVertical right start top fontSize borderRadius'
  ).split(' '),
);

/** An alpha as two hexadecimal digits. It can also be given as a fraction or a percentage. */
export function getOpacity16(alpha: string | number): string {
  const text = String(alpha).replace(/\s/g, '');
  if (/^[\da-f]{2}$/i.test(text)) return text;
  const share = Number(text.replaceAll('%', ''));
  const percent = share <= 1 ? share * 100 : share;
  return Math.round((255 * percent) / 100)
    .toString(16)
    .padStart(2, '0');
}

/**
 * The value of a token, optionally with an alpha: "$primary_color | 4D". Other values are returned unchanged.
 */
export function getTransFormedThemeValue<Value>(theme: Theme, value: Value): Value | string | number {
  if (typeof value !== 'string') return value;
  if (theme[value]) return theme[value];
  const [token, alpha] = value.split('|');
  const colour = token && alpha !== undefined && theme[token.replace(/\s/g, '')];
  return colour ? `${colour}${getOpacity16(alpha)}` : value;
}

/** A flat style with the values of its tokens. */
export function getTransFormedStyle(theme: Theme, style?: unknown): Record<string, unknown> {
  const scale = Number(theme.$sizeScale) || 1;
  return Object.fromEntries(
    Object.entries(StyleSheet.flatten(style as object) ?? {}).map(([key, written]) => {
      const value = getTransFormedThemeValue(theme, written);
      return [key, typeof value === 'number' && scaled.has(key) ? value * scale : value];
    }),
  );
}

/** The named styles of a component with the values of their tokens. */
export const getTransformedStyles = <Part extends string>(
  theme: Theme,
  styles?: Readonly<Partial<Record<Part, unknown>>>,
) =>
  Object.fromEntries(
    Object.entries(styles ?? {}).map(([part, style]) => [part, getTransFormedStyle(theme, style)]),
  ) as Record<Part, Record<string, unknown>>;

/** Merges two styles, or two maps of named styles. The second one wins. */
export const mergeStyles = <Styles extends object>(styles?: Styles, overrides?: unknown): Styles =>
  deepMerge(StyleSheet.flatten(styles) ?? {}, StyleSheet.flatten(overrides as object) ?? {}) as Styles;

export const getStyles = <Styles>(styles: Styles): Styles => styles;

/** The theme with the token names of the sumac kit, which have no "$". */
export const getCommonTheme = (theme: Theme): Theme =>
  Object.fromEntries(Object.entries(theme).map(([token, value]) => [token.replace(/^\$/, ''), value]));
