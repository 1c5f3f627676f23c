import { type ComponentType, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from './context';
import { getTransFormedStyle, getTransformedStyles, type Themed } from './resolve';

interface Looks {
  style?: unknown;
  styles?: unknown;
}

type Wrapped<Props> = Omit<Props, 'style' | 'styles'> & {
  style?: StyleProp<Themed<ViewStyle>>;
  /** Overrides of named parts. */
  styles?: { [part: string]: object | undefined };
};

/** A control of the sumac kit whose `style` and `styles` may hold tokens of the library's theme. */
export function wrapKitControl<Props extends Looks>(Control: ComponentType<Props>) {
  function Wrapper({ style, styles, ...props }: Wrapped<Props>) {
    const { theme } = useTheme();
    // The kit merges the same overrides only once.
    const looks = useMemo(
      () => ({ style: getTransFormedStyle(theme, style), styles: getTransformedStyles(theme, styles) }),
      [theme, style, styles],
    );
    return <Control {...(props as unknown as Props)} {...looks} />;
  }
  // Copies static fields, by which the kit recognises its controls, such as a step inside `Steps`.
  return Object.assign(Wrapper, Control as object);
}
