import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

type Style = ViewStyle & TextStyle & ImageStyle;
/** A style whose values may be variables ("$theme") or multiples of `$rem` ("0.81rem"). */
type VariableStyle = { [Property in keyof Style]?: Style[Property] | `$${string}` | `${number}rem` };
type Sheet = Record<string, VariableStyle>;
type Variables = Record<string, string | number | boolean>;

let variables: Variables | undefined;
const waiting: Sheet[] = [];

function resolveValue(value: unknown, known: Variables): unknown {
  if (typeof value !== 'string') return value;
  if (value in known) return known[value];
  return /^-?[\d.]+rem$/.test(value) ? Number.parseFloat(value) * Number(known.$rem) : value;
}

function resolve(sheet: Sheet, known: Variables) {
  for (const name of Object.keys(sheet)) {
    const entries = Object.entries(sheet[name] as object);
    sheet[name] = Object.fromEntries(
      entries.map(([property, value]) => [property, resolveValue(value, known)]),
    );
  }
}

/** Style sheets with variables. Sheets that are created before `build` get their values when it runs. */
export const VariableSheet = {
  create<S extends Sheet>(sheet: S): { [Name in keyof S]: Style } {
    const own: Sheet = { ...sheet };
    if (variables) resolve(own, variables);
    else waiting.push(own);
    return own as { [Name in keyof S]: Style };
  },
  build(values: Variables) {
    variables = values;
    for (const sheet of waiting.splice(0)) resolve(sheet, values);
  },
};
