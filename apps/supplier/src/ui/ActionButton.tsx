import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { color } from './theme/color';

interface Props {
  title: string;
  onPress: () => void;
  /** Outlined for a button beside the main one. */
  look?: 'filled' | 'outlined';
  disabled?: boolean;
  /** Grey and disabled while the form is incomplete. */
  incomplete?: boolean;
  /** Ignores taps and shows 请稍候…, or this text, while its work runs. */
  busy?: boolean | string;
  /** For screen readers, if several buttons on the page have the same title. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The usual button, large enough for a gloved finger. */
export const ActionButton = ({
  title,
  onPress,
  look = 'filled',
  busy = false,
  disabled = false,
  incomplete = false,
  accessibilityLabel,
  style,
  textStyle,
}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    disabled={disabled || incomplete || Boolean(busy)}
    style={({ pressed }) => [
      styles.button,
      styles[look],
      incomplete ? styles.grey : (pressed || disabled || busy) && styles.pale,
      style,
    ]}
    onPress={onPress}
  >
    <Text
      style={[
        styles.text,
        look === 'outlined' && styles.outlinedText,
        incomplete && styles.greyText,
        textStyle,
      ]}
    >
      {busy === true ? '请稍候…' : busy || title}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    minWidth: 96,
    height: 44,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: 1,
    borderColor: color.theme,
  },
  filled: { backgroundColor: color.theme },
  outlined: { backgroundColor: '#FFFFFF' },
  pale: { opacity: 0.6 },
  grey: { borderColor: '#D8D8D8', backgroundColor: '#D8D8D8' },
  text: { fontSize: 16, color: '#FFFFFF' },
  outlinedText: { color: color.theme },
  greyText: { color: '#555555' },
});
