/*
 * Wraps the platform's components so that callers can write theme tokens in styles and text
 * colours. On each render a wrapper reads the theme from the context, useThemeProps swaps tokens
 * for values in a copy of the props, and the platform's component gets the result. A change of
 * theme therefore redraws the wrappers that read it. The text input and the cached picture have
 * wrappers of their own, since the first needs its own ref and the second draws another component,
 * but both use the same hook.
 */
import { SideScroll as PlatformSideScroll } from '@zv/phone';
import { Thumbnail } from '@zv/pictures';
import { type ComponentProps, type ComponentType, type ReactElement, type Ref, useContext } from 'react';
import {
  type FlatListProps,
  type ImageStyle,
  ActivityIndicator as PlatformActivityIndicator,
  FlatList as PlatformFlatList,
  Image as PlatformImage,
  ImageBackground as PlatformImageBackground,
  RefreshControl as PlatformRefreshControl,
  ScrollView as PlatformScrollView,
  SectionList as PlatformSectionList,
  Text as PlatformText,
  TextInput as PlatformTextInput,
  TouchableHighlight as PlatformTouchableHighlight,
  TouchableOpacity as PlatformTouchableOpacity,
  View as PlatformView,
  type SectionListProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ThemeContext } from './context';
import { useKeyboardImperativeHandleRef } from './keyboardHooks';
import { getTransFormedStyle, getTransFormedThemeValue, type Themed } from './resolve';

/** The platform's props with tokens in their styles. */
export type ThemedProps<Props, Style> = Omit<Props, 'style' | 'contentContainerStyle'> & {
  /**
   * The condition below adds contentContainerStyle just for components that have it, so a View
   * doesn't accept one.
   */
  style?: StyleProp<Themed<Style>>;
} & ('contentContainerStyle' extends keyof Props
    ? { contentContainerStyle?: StyleProp<Themed<ViewStyle>> }
    : unknown);

/** Gives the tokens of styles and text colours their values. Every other prop stays as it is. */
export function useThemeProps<Props extends object>(props: Props): Props {
  const { theme } = useContext(ThemeContext);
  // React's props must not be changed, so the values are replaced in a shallow copy.
  const resolved = { ...props } as Record<string, unknown>;
  // Flattens arrays of styles as well. A missing style becomes an empty object, and the object is
  // new on each render, so a memoised child can't rely on its identity.
  resolved.style = getTransFormedStyle(theme, resolved.style);
  for (const colour of ['placeholderTextColor', 'color']) {
    // The check keeps a colour that wasn't given from being added as a key.
    if (resolved[colour]) resolved[colour] = getTransFormedThemeValue(theme, resolved[colour]);
  }
  if (resolved.contentContainerStyle) {
    resolved.contentContainerStyle = getTransFormedStyle(theme, resolved.contentContainerStyle);
  }
  return resolved as Props;
}

/** The platform's component with the current theme. A `ref` is passed on like any other prop. */
export const themed = <Props, Style, Instance = unknown>(Component: ComponentType<Props>) =>
  function ThemedComponent(props: ThemedProps<Props, Style> & { ref?: Ref<Instance> }) {
    // The ref is among the copied props, so it reaches the platform's component without
    // forwardRef.
    return <Component {...(useThemeProps(props) as unknown as Props & object)} />;
  };

/**
 * These wrappers are created once, at module level. Calling themed while rendering would make a
 * new component type each time, and React would remount everything inside it.
 */
export const View = themed<ComponentProps<typeof PlatformView>, ViewStyle, PlatformView>(PlatformView);
export const Text = themed<ComponentProps<typeof PlatformText>, TextStyle, PlatformText>(PlatformText);
export const Image = themed<ComponentProps<typeof PlatformImage>, ImageStyle, PlatformImage>(PlatformImage);
export const ImageBackground = themed<
  ComponentProps<typeof PlatformImageBackground>,
  ViewStyle,
  PlatformImageBackground
>(PlatformImageBackground);
export const ScrollView = themed<ComponentProps<typeof PlatformScrollView>, ViewStyle, PlatformScrollView>(
  PlatformScrollView,
);
/** Has its own name because callers expect it. The normal one also scrolls inside other gestures. */
export const GHScrollView = ScrollView;
export const SideScroll = themed<ComponentProps<typeof PlatformSideScroll>, ViewStyle, PlatformScrollView>(
  PlatformSideScroll,
);
export const TouchableOpacity = themed<
  ComponentProps<typeof PlatformTouchableOpacity>,
  ViewStyle,
  PlatformView
>(PlatformTouchableOpacity);
export const TouchableHighlight = themed<
  ComponentProps<typeof PlatformTouchableHighlight>,
  ViewStyle,
  PlatformView
>(PlatformTouchableHighlight);
export const RefreshControl = themed<
  ComponentProps<typeof PlatformRefreshControl>,
  ViewStyle,
  PlatformRefreshControl
>(PlatformRefreshControl);
export const ActivityIndicator = themed<
  ComponentProps<typeof PlatformActivityIndicator>,
  ViewStyle,
  PlatformActivityIndicator
>(PlatformActivityIndicator);

/**
 * The wrapper itself isn't generic. The cast restores the type parameter, so renderItem knows the
 * type of the caller's items.
 */
export const FlatList = themed(PlatformFlatList as ComponentType<object>) as <Item>(
  props: ThemedProps<FlatListProps<Item>, ViewStyle> & { ref?: Ref<PlatformFlatList<Item>> },
) => ReactElement;
export const SectionList = themed(PlatformSectionList as unknown as ComponentType<object>) as <Item, Section>(
  props: ThemedProps<SectionListProps<Item, Section>, ViewStyle> & {
    ref?: Ref<PlatformSectionList<Item, Section>>;
  },
) => ReactElement;

type InputProps = ComponentProps<typeof PlatformTextInput>;

/**
 * Takes the ref out of the props because two parties need the instance: the caller, and the hook
 * that blurs the input when the keyboard hides.
 */
export function TextInput({
  ref,
  ...props
}: ThemedProps<InputProps, TextStyle> & { ref?: Ref<PlatformTextInput> }) {
  // No dependencies are passed, so the caller's ref is refreshed after every render.
  const input = useKeyboardImperativeHandleRef(ref);
  // The spread can't replace this ref, since props no longer contains one.
  return <PlatformTextInput ref={input} {...(useThemeProps(props) as InputProps)} />;
}

/** A picture that the platform caches. */
export function FastImage({ source, ...props }: Omit<ComponentProps<typeof Image>, 'ref'>) {
  return <Thumbnail source={source} {...(useThemeProps(props) as ComponentProps<typeof PlatformImage>)} />;
}
FastImage.resizeMode = { contain: 'contain', cover: 'cover', stretch: 'stretch', center: 'center' } as const;
