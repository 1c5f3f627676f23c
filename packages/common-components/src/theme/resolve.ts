import { deepMerge } from '@zvrn/sumac/deepMerge';
import { StyleSheet } from 'react-native';

/** Values by their tokens. */
export type Theme = Readonly<Record<string, string | number>>;

/** A token's name, also with an alpha. */
export type Token = `$${string}`;

/** Styles whose sizes and colours may be tokens of the theme. */
export type Themed<Style> = { [Key in keyof Style]?: Style[Key] | Token };

/** Only these follow the theme's scale. */
const scaled = new Set(
  (
    'height width margin marginBottom marginEnd marginTop marginVertical paddingBottom paddingTop ' +
    'paddingVertical right start top fontSize borderRadius'
  ).split(' '),
);

/** Two hexadecimal digits as they are; a fraction or a percentage turned into them. */
export function getOpacity16(alpha: string | number): string {
  const text = String(alpha).replace(/\s/g, '');
  if (/^[\da-f]{2}$/i.test(text)) return text;
  const share = Number(text.replaceAll('%', ''));
  const percent = share <= 1 ? share * 100 : share;
  return Math.round((255 * percent) / 100)
    .toString(16)
    .padStart(2, '0');
}

/** A token's value, also with an alpha: "$primary_color | 4D". Everything else is used as it stands. */
export function getTransFormedThemeValue<Value>(theme: Theme, value: Value): Value | string | number {
  if (typeof value !== 'string') return value;
  if (theme[value]) return theme[value];
  const [token, alpha] = value.split('|');
  const colour = token && alpha !== undefined && theme[token.replace(/\s/g, '')];
  return colour ? `${colour}${getOpacity16(alpha)}` : value;
}

/** One flat style without tokens. */
export function getTransFormedStyle(theme: Theme, style?: unknown): Record<string, unknown> {
  const scale = Number(theme.$sizeScale) || 1;
  return Object.fromEntries(
    Object.entries(StyleSheet.flatten(style as object) ?? {}).map(([key, written]) => {
      const value = getTransFormedThemeValue(theme, written);
      return [key, typeof value === 'number' && scaled.has(key) ? value * scale : value];
    }),
  );
}

/** Every named part of a component's looks without tokens. */
export const getTransformedStyles = <Part extends string>(
  theme: Theme,
  styles?: Readonly<Partial<Record<Part, unknown>>>,
) =>
  Object.fromEntries(
    Object.entries(styles ?? {}).map(([part, style]) => [part, getTransFormedStyle(theme, style)]),
  ) as Record<Part, Record<string, unknown>>;

/** The second style, or map of named styles, over the first. */
export const mergeStyles = <Styles extends object>(styles?: Styles, overrides?: unknown): Styles =>
  deepMerge(StyleSheet.flatten(styles) ?? {}, StyleSheet.flatten(overrides as object) ?? {}) as Styles;

export const getStyles = <Styles>(styles: Styles): Styles => styles;

/** The theme as the sumac kit names its tokens: without the "$". */
export const getCommonTheme = (theme: Theme): Theme =>
  Object.fromEntries(Object.entries(theme).map(([token, value]) => [token.replace(/^\$/, ''), value]));
