/*
 * Draws a short label in a coloured box, with an optional close button. The type picks the
 * background and text colours, the size sets the font and the height of the box, and the caller's
 * styles come last so that they win. Presses on the text and on the close button are reported
 * separately; the tag stays until the caller stops rendering it.
 */
import {
  Platform,
  Pressable,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { RemoteIcon } from '../RemoteIcon/RemoteIcon';
import { type Tokens, useTokens } from '../theme';

interface TagProps {
  text?: string | number;
  /**
   * `string & {}` admits other strings while editors still suggest the named types, which a plain
   * `string` would absorb.
   */
  type?: 'primary' | 'primary-reverse' | 'important' | 'important-reverse' | 'message' | (string & {});
  /** The font size. A tag with size 14 is higher. */
  size?: number;
  closeable?: boolean;
  onClick?: () => void;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

type Look = [background: string | undefined, text: string];

const looks = (tokens: Tokens): Record<string, Look | undefined> => ({
  primary: [tokens.$global_base, tokens.$color_reverse],
  'primary-reverse': [tokens.$global_base_4, tokens.$global_base],
  important: [tokens.$global_important, tokens.$color_reverse],
  'important-reverse': ['#FCD9D2', tokens.$global_important],
  message: [tokens.$fill_msg, tokens.$color_text_msg],
});

/** Corrects the place of texts: iOS draws digits higher than letters, Android draws all texts too low. */
const baseline = (text: string) => {
  // On iOS "3天" holds a digit and gets no padding, while "新品" is pushed down by a padding of 1 at
  // the top.
  if (Platform.OS !== 'ios') return { paddingBottom: 1 };
  return /\d/.test(text) ? undefined : { paddingTop: 1 };
};

/** A small coloured label. */
export function Tag({
  text = '',
  type = 'primary',
  size = 12,
  closeable = false,
  onClick,
  onClose,
  style,
  textStyle,
}: TagProps) {
  const tokens = useTokens();
  // A type that is not in the table gets no background, which is then left to `style`, and the
  // reverse text colour.
  const [backgroundColor, color] = looks(tokens)[type] ?? [undefined, tokens.$color_reverse];
  // Only a size of exactly 14 gives the height 24; 12, 13 and 16 all give 18.
  const base: ViewStyle = {
    backgroundColor,
    borderRadius: tokens.$radius_xs,
    paddingHorizontal: tokens.$h_spacing_sm,
    height: size === 14 ? 24 : 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  };
  return (
    <View style={[base, baseline(String(text)), style]}>
      <Text onPress={onClick} style={[{ color, fontSize: size }, textStyle]}>
        {text}
      </Text>
      {closeable && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="关闭"
          hitSlop={10}
          onPress={() => onClose?.()}
        >
          <RemoteIcon icon="/icon/new/icon_white_close" size={8} style={{ marginLeft: 5 }} />
        </Pressable>
      )}
    </View>
  );
}
