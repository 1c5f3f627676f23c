import { pxToDp } from '@zv/app-theme';
import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ImageCheckBox } from '../../ui/ImageCheckBox';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { colors } from '../../ui/theme/colors';

interface Props {
  checked: boolean;
  /** Gets the box's value before the tap. */
  onChange: (before: boolean) => void;
  children: ReactNode;
}

// Stays as it is while the total changes with each tick.
const AllBox = memo(ImageCheckBox);

/** The bar under lines to be selected: everything at once, what the selection comes to, and the next step. */
export const SelectionBar = ({ checked, onChange, children }: Props) => (
  <View style={[styles.bar, blocks.ruleAbove]}>
    <AllBox checked={checked} onChange={onChange} label="全选" labelContainerStyle={styles.label} />
    {children}
  </View>
);

interface ButtonProps {
  title: string;
  onPress: () => void;
  colour?: string;
  /** While its work runs: it keeps its colour. */
  busy?: boolean;
  disabled?: boolean;
}

/** As high as the bar, at its right end. */
export const BarButton = ({ title, onPress, colour = color.theme, busy = false, disabled }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ busy, disabled }}
    disabled={busy || disabled}
    style={({ pressed }) => [
      styles.button,
      { backgroundColor: disabled ? colors.$TGreyLight : colour, opacity: pressed || busy ? 0.7 : 1 },
    ]}
    onPress={onPress}
  >
    <Text style={styles.buttonText}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: { height: 54, flexDirection: 'row', alignItems: 'stretch', backgroundColor: '#FFFFFF' },
  label: { marginHorizontal: 6 },
  // Narrow phones keep room for the total.
  button: { minWidth: pxToDp(76), alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 16, color: '#FFFFFF' },
});
