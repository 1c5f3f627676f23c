import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, type TextStyle, TouchableWithoutFeedback, type ViewStyle } from 'react-native';
import { type StyleOverrides, theme } from '../theme';

export interface MenuEntry {
  text?: ReactNode;
  /** An element drawn instead of the text. */
  children?: ReactNode;
  /** Called with the entry itself. */
  onSelect?(entry: MenuEntry): void;
  [key: string]: unknown;
}

interface TouchProps {
  onPress: () => void;
  children: ReactNode;
}

export interface MenuConfig {
  /** "SlideMenu" slides a panel as wide as the screen; anything else is a bubble beside the trigger. */
  type: 'Popover' | 'SlideMenu' | (string & {});
  /** The side of the trigger where the bubble opens. */
  placement: 'bottom' | 'top' | (string & {});
  slide: 'down' | 'up' | (string & {});
  onOpen: () => void;
  onClose: () => void;
  customStyles: {
    anchor?: StyleProp<ViewStyle>;
    option: {
      /** Styles of the list, of one entry, of its touch area and of its text. */
      container?: StyleProp<ViewStyle>;
      wrapper?: StyleProp<ViewStyle>;
      touchable?: StyleProp<ViewStyle>;
      text?: StyleProp<TextStyle>;
    };
  };
  touchableComponent: { trigger: ComponentType<TouchProps> };
  options: MenuEntry[];
  /** Overrides of the menu's own `options`, `option` and `border`. */
  menuStyle?: StyleOverrides;
}

export type MenuOptions = Partial<Omit<MenuConfig, 'customStyles' | 'touchableComponent'>> & {
  customStyles?: Partial<MenuConfig['customStyles']>;
  touchableComponent?: Partial<MenuConfig['touchableComponent']>;
};

const nothing = () => {};

const shadow = {
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.1,
  shadowRadius: 8,
  // Android ignores the properties above.
  elevation: 4,
};

/** Fills up a screen's options with defaults. Given styles are merged with the default ones. */
export function menuConfig(given: MenuOptions): MenuConfig {
  const { container, text, ...option } = given.customStyles?.option ?? {};
  const trigger = given.touchableComponent?.trigger ?? TouchableWithoutFeedback;
  return {
    type: given.type ?? 'Popover',
    placement: given.placement ?? 'bottom',
    slide: given.slide ?? 'down',
    onOpen: given.onOpen ?? nothing,
    onClose: given.onClose ?? nothing,
    customStyles: {
      ...given.customStyles,
      option: { ...option, container: [shadow, container], text: [{ color: theme.$color_text_base }, text] },
    },
    touchableComponent: { trigger: trigger as ComponentType<TouchProps> },
    options: given.options ?? [],
    menuStyle: given.menuStyle,
  };
}
