import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldTitle } from '../../ui/form/FieldTitle';
import { ZVTextInput } from '../../ui/page/ZVTextInput';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';

interface Props extends Pick<ComponentProps<typeof FieldTitle>, 'place' | 'errorText'> {
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
}

/** What the platform should know of a visit. */
export const Remark = ({ placeholder, value, onChange, ...title }: Props) => (
  <View style={[blocks.block, styles.block]}>
    <FieldTitle {...title} style={blocks.title}>
      备注
    </FieldTitle>
    <ZVTextInput
      accessibilityLabel="备注"
      multiline
      numberOfLines={3}
      maxLength={100}
      placeholder={placeholder}
      placeholderTextColor="#999999"
      style={styles.input}
      value={value}
      onChangeText={onChange}
    />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8, paddingVertical: 14 },
  input: {
    height: 72,
    padding: 0,
    fontSize: 15,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: color.fontColor,
  },
});
