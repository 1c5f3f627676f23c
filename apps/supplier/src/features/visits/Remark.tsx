/*
 * Supplies the remark field that VisitDeal and VisitUnDeal share, and the check that both run on
 * its text before a record is sent.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CountedInput } from '../../ui/form/CountedInput';
import { FieldTitle } from '../../ui/form/FieldTitle';
import { blocks } from '../../ui/theme/blocks';

/**
 * Both title props may be left out, as VisitUnDeal does; they go on to FieldTitle untouched.
 */
interface Props extends Pick<ComponentProps<typeof FieldTitle>, 'place' | 'errorText'> {
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
}

/**
 * The check and the input's counter share this limit, so they can't drift apart.
 */
const longest = 100;

/**
 * Returns the text to show, or undefined when the remark will do. Spaces alone count as empty, but
 * the length is measured untrimmed: 99 letters and two spaces make 101 and are refused.
 */
export function mistakeInRemark(remark: string): string | undefined {
  if (!remark.trim()) return '请输入备注信息';
  if (remark.length > longest) return `备注最多${longest}字`;
}

/** The field for a remark on a visit. */
export const Remark = ({ placeholder, value, onChange, ...title }: Props) => (
  <View style={[blocks.block, styles.block]}>
    <FieldTitle {...title} style={blocks.title}>
      备注
    </FieldTitle>
    <CountedInput
      accessibilityLabel="备注"
      placeholder={placeholder}
      longest={longest}
      style={styles.input}
      value={value}
      onChange={onChange}
    />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8, paddingVertical: 14 },
  input: { height: 72, fontSize: 15 },
});
