import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageCheckBox } from '../../ui/ImageCheckBox';
import { blocks } from '../../ui/theme/blocks';

interface Props {
  checked: boolean;
  /** Gets the box's value before the tap. */
  onChange: (before: boolean) => void;
  children: ReactNode;
}

// Memoized: most ticks change only the total.
const AllBox = memo(ImageCheckBox);

/** The bar under selectable lines: the box for all lines, the total, and the next step. */
export const SelectionBar = ({ checked, onChange, children }: Props) => (
  <View style={[styles.bar, blocks.ruleAbove]}>
    <AllBox checked={checked} onChange={onChange} label="全选" labelContainerStyle={styles.label} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 54, flexDirection: 'row', alignItems: 'stretch', backgroundColor: '#FFFFFF' },
  label: { marginHorizontal: 6 },
});
