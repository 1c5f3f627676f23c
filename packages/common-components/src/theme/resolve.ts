import { StyleSheet } from 'react-native';

/** Values by their tokens. */
export type Theme = Readonly<Record<string, string | number>>;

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
