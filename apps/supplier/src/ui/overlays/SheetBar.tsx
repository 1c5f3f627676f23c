import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../Button';
import { color } from '../theme/color';
import { useGuarded } from '../useSubmit';

interface Props {
  title?: string;
  confirmText: string;
  disabled?: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

export const barHeight = 50;

/** The bar on top of a sheet: a button to cancel, the title, and a button to confirm. */
export const SheetBar = ({ title, confirmText, disabled = false, onCancel, onConfirm }: Props) => (
  <View style={styles.bar}>
    <Button
      title="取消"
      style={[styles.action, styles.pale]}
      containerStyle={styles.button}
      onPress={onCancel}
    />
    <Text style={styles.title} numberOfLines={1}>
      {title}
    </Text>
    <Button
      title={confirmText}
      disabled={disabled}
      style={[styles.action, disabled && styles.pale]}
      containerStyle={styles.button}
      onPress={onConfirm}
    />
  </View>
);

/**
 * The bar of a sheet with input fields. `useGuarded` waits for the last typed characters before it confirms.
 */
export function EntryBar({ onConfirm, ...bar }: Props) {
  const [confirm] = useGuarded(async () => {
    if (!bar.disabled) onConfirm();
  });
  return <SheetBar {...bar} onConfirm={confirm} />;
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: '#F2F2F2' },
  button: { height: barHeight, paddingHorizontal: 20 },
  action: { fontSize: 17, color: color.theme },
  pale: { color: color.grayT },
  title: { flex: 1, textAlign: 'center', fontSize: 16, fontWeight: '600', color: color.fontColor },
});
