import { screen } from '@testing-library/react-native';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

interface Drawn {
  type: unknown;
  parent: Drawn | null;
  props: { style?: StyleProp<TextStyle> };
  findAll: (test: (element: Drawn) => boolean) => Drawn[];
}

export const styleOf = (element: Pick<Drawn, 'props'>): TextStyle =>
  StyleSheet.flatten(element.props.style) ?? {};

/** The styles of everything that is drawn, or of what is drawn within an element. */
export const drawnStyles = (within: Drawn = screen.root): TextStyle[] =>
  within.findAll(({ type }) => typeof type === 'string').map(styleOf);

/** The nearest native view around an element. */
export function viewAround(element: Drawn): Drawn {
  let view = element.parent;
  while (view && typeof view.type !== 'string') view = view.parent;
  return view ?? screen.root;
}
