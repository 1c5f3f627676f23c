/*
 * Draws a short text on a rounded ground whose colour the caller may choose; the text itself keeps
 * one colour.
 */
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Token } from '../../theme/resolve';

interface Props {
  children: string;
  colour?: Token;
}

/** A small label before a task's name. */
export const TaskChip = ({ children, colour = '$supplementary_colorTwo' }: Props) => (
  <View style={[styles.chip, { backgroundColor: colour }]}>
    <Text style={styles.text}>{children}</Text>
  </View>
);

/**
 * The line is as high as the box, 14, which keeps the text centred.
 */
const styles = CStyleSheet.create({
  chip: { height: 14, marginRight: 4, paddingHorizontal: 4, borderRadius: '$borderRadius_s' },
  text: { color: '$text_color_revert', fontSize: '$font_size_tag', lineHeight: 14 },
});
