import { StyleSheet, Text, View } from 'react-native';
import { ZVTextInput } from '../../ui/page/ZVTextInput';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';

interface Props {
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
}

/** What the platform should know of a visit. */
export const Remark = ({ placeholder, value, onChange }: Props) => (
  <View style={[blocks.block, styles.block]}>
    <Text style={blocks.title}>备注</Text>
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
