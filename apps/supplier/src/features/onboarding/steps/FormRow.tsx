import { appTheme } from '@zv/app-theme';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { withoutBlanks } from '../../../core/format/numbers';
import { ErrorInputItem } from '../../../ui/form/ErrorInputItem';

interface Props extends Omit<ComponentProps<typeof ErrorInputItem>, 'children'> {
  label: string;
  /** Small text under the label. */
  note?: string;
  /** The width of the labels of a group, in characters. */
  labelNumber?: number;
  /** A number with letters in it. */
  isCode?: boolean;
}

const characterWidth = 15.75;
/** China's. No phone number there begins with 86. */
const countryCode = /^(\+86|0086|86(?=1))/;

/** A row of the application: the label, the typed or chosen value beside it, and a mistake below. */
export const FormRow = ({ label, note, labelNumber = 4, isCode, maxLength, ...row }: Props) => {
  const width = labelNumber * characterWidth;
  /** Numbers may have been typed in full width, or pasted with blanks. */
  function plain(text: string) {
    const number = withoutBlanks(text);
    return (row.type === 'phone-pad' ? number.replace(countryCode, '') : number).slice(0, maxLength);
  }
  const isPlain = isCode || row.type;
  return (
    <ErrorInputItem
      accessibilityLabel={label}
      placeholderTextColor="#999999"
      // A chosen text may be long.
      multiline={row.editable === false}
      unEditableStyle={[styles.chosen, row.value ? null : styles.open]}
      errorTextStyle={{ paddingLeft: 15 + width + 12 }}
      {...row}
      maxLength={isPlain ? undefined : maxLength}
      onChange={(text, raw) => row.onChange?.(isPlain ? plain(text) : text, raw)}
    >
      <View style={{ width, marginRight: 12 }}>
        <Text style={styles.label}>{label}</Text>
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
    </ErrorInputItem>
  );
};

const styles = StyleSheet.create({
  label: { fontSize: 15, lineHeight: 21, color: appTheme.$color_text_base },
  note: { fontSize: 11, lineHeight: 14, color: appTheme.$color_text_third },
  chosen: { fontSize: 15, lineHeight: 21, color: appTheme.$color_text_base },
  open: { color: '#999999' },
});
