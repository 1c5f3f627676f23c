import { isValidElement, type ReactNode } from 'react';
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { type PartStyles, type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

export interface SuspensionButtonProps {
  /** Without one of these looks nothing is drawn. */
  type?: 'dark' | 'light';
  /** "block" keeps the height of a circle whatever it holds. */
  sizeType?: 'block';
  /** An element above the label, such as an icon. */
  children?: ReactNode;
  /** At most three characters are shown. */
  text?: string;
  onPress?: () => void;
  /** Its place over the screen. */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const buttonStyles = (tokens: Tokens) => {
  const body = {
    width: tokens.btn_size,
    borderRadius: tokens.btn_size,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: tokens.wrapper_padding_vertical,
  } as const;
  return {
    wrapper: {},
    darkWrapper: { ...body, backgroundColor: tokens.popup_mask_color },
    lightWrapper: {
      ...body,
      backgroundColor: tokens.text_color_revert,
      elevation: 8,
      shadowColor: '#000000',
      shadowOpacity: 0.1,
      shadowOffset: { width: 0, height: 8 },
      shadowRadius: 8,
    },
    textStyle: { fontSize: tokens.text_size },
  } satisfies PartStyles;
};

const looks = {
  dark: { body: 'darkWrapper', text: { color: '#ffffff' } as TextStyle },
  light: { body: 'lightWrapper', text: undefined },
} as const;

/** A small round button that floats over a screen. */
export function SuspensionButton(props: SuspensionButtonProps) {
  const { type, sizeType, children, text, onPress } = props;
  const tokens = useThemeNew();
  const styles = useStyleNew(buttonStyles, props.styles);
  const look = type && looks[type];
  if (!look) return null;
  return (
    <View style={[styles.wrapper, props.style]}>
      <Pressable accessibilityRole="button" accessibilityLabel={text} onPress={() => onPress?.()}>
        <View style={[styles[look.body], sizeType === 'block' && { height: tokens.btn_size }]}>
          {isValidElement(children) && children}
          {text ? <Text style={[styles.textStyle, look.text]}>{text.slice(0, 3)}</Text> : null}
        </View>
      </Pressable>
    </View>
  );
}
