import { type ComponentProps, type ComponentType, createContext, useContext } from 'react';
import {
  type ImageStyle,
  Image as PlatformImage,
  Text as PlatformText,
  View as PlatformView,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { defaultTheme } from './lightTheme';
import { getTransFormedStyle } from './resolve';

export const ThemeContext = createContext({ theme: defaultTheme });

/** Styles whose sizes and colours may be tokens of the theme. */
export type Themed<Style> = { [Key in keyof Style]?: Style[Key] | `$${string}` };

/** The platform's component with tokens in its `style`; they get their values as it is drawn. */
function themed<Props extends { style?: unknown }, Style>(Component: ComponentType<Props>) {
  return function ThemedComponent({
    style,
    ...props
  }: Omit<Props, 'style'> & { style?: StyleProp<Themed<Style>> }) {
    const { theme } = useContext(ThemeContext);
    return <Component {...(props as unknown as Props)} style={getTransFormedStyle(theme, style)} />;
  };
}

export const View = themed<ComponentProps<typeof PlatformView>, ViewStyle>(PlatformView);
export const Text = themed<ComponentProps<typeof PlatformText>, TextStyle>(PlatformText);
export const Image = themed<ComponentProps<typeof PlatformImage>, ImageStyle>(PlatformImage);
