/*
 * Draws one amount of a price: a label with the currency sign, a numeric input and, if wanted, a
 * button that unfolds a note. The field keeps no state of its own. Its text and the note's state
 * come from the parent, and each edit or press goes back there through a callback. Whether the
 * amount makes sense isn't checked here.
 */
import { InputItem } from '@zv/legacy-kit';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { withoutBlanks } from '../../core/format/numbers';

interface Props {
  label: string;
  /**
   * Text rather than a number, so a half-typed amount such as "1." isn't rewritten while the user
   * is typing.
   */
  value: string;
  /**
   * Gets the text after `withoutBlanks`, not the raw input.
   */
  onChange: (text: string) => void;
  autoFocus?: boolean;
  /** Whether the note is open, in a field that has one. */
  isNoteShown?: boolean;
  /**
   * The parent must flip `isNoteShown` in answer, or the press changes nothing.
   */
  onNotePress?: () => void;
}

const grey = '#999999';
/**
 * Built once when the module loads and shared by all fields, since nothing in them varies.
 */
const pictures = {
  'warning-circle': (
    <Svg width={18} height={18} viewBox="0 0 18 18">
      <Circle cx={9} cy={9} r={7.5} stroke={grey} strokeWidth={1.2} fill="none" />
      <Path d="M9 5v5M9 12.2v.6" stroke={grey} strokeWidth={1.4} strokeLinecap="round" />
    </Svg>
  ),
  folding: (
    <Svg width={18} height={18} viewBox="0 0 18 18">
      <Path
        d="m4 11 5-5 5 5"
        stroke={grey}
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Svg>
  ),
};

/** One part of the price. With `onNotePress` it has a note that the user can unfold. */
export function PriceField({ label, value, onChange, autoFocus, isNoteShown, onNotePress }: Props) {
  // Stays undefined without `onNotePress`, and the input then has no button at its right.
  const noteSwitch = onNotePress && (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}说明`}
      accessibilityState={{ expanded: isNoteShown }}
      style={styles.noteSwitch}
      onPress={onNotePress}
    >
      {pictures[isNoteShown ? 'folding' : 'warning-circle']}
    </Pressable>
  );
  // The note depends on `isNoteShown` alone, so a field without a note has to leave that unset.
  return (
    <View style={styles.field}>
      <InputItem
        type="number"
        accessibilityLabel={label}
        autoFocus={autoFocus}
        border={false}
        placeholder="0"
        value={value}
        onChange={text => onChange(withoutBlanks(text))}
        extra={noteSwitch}
        styles={inputStyles}
      >
        <View style={styles.label}>
          <Text style={styles.text}>{label}</Text>
          <Text style={styles.text}>¥</Text>
        </View>
      </InputItem>
      {isNoteShown && <Text style={styles.note}>仅联采供应商需填写，非联采供应商无需填写</Text>}
    </View>
  );
}

/**
 * `as const` keeps 'stretch' a literal type; as a plain `string` it wouldn't fit a style's
 * `alignSelf`.
 */
const inputStyles = {
  container: { marginLeft: 0, paddingRight: 0 },
  input: { fontSize: 18, alignSelf: 'stretch' },
} as const;

const styles = StyleSheet.create({
  field: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#E5E5E5' },
  label: {
    width: 116,
    marginRight: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  text: { fontSize: 16, color: '#333333' },
  noteSwitch: { width: 44, height: 44, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
  note: { paddingBottom: 10, fontSize: 12, lineHeight: 17, color: grey },
});
