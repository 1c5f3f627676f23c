import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { blocks } from './theme/blocks';

interface Props {
  title?: ReactNode;
  /** At the right of the title: a StatusTag, a date, an arrow. */
  state?: ReactNode;
  /** Of all but the foot. */
  onPress?: () => void;
  /** The card's steps, at the right. */
  foot?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const words = (node: ReactNode, style: StyleProp<object>) =>
  typeof node === 'string' || typeof node === 'number' ? <Text style={style}>{node}</Text> : node;

/** A white block on the grey page: its title and state, what it tells, and its steps. */
export const SectionCard = ({ title, state, onPress, foot, style, children }: Props) => {
  const hasHead = title != null || state != null;
  return (
    <View style={[styles.card, style]}>
      <Pressable
        disabled={!onPress}
        accessibilityRole={onPress && 'button'}
        style={({ pressed }) => [styles.main, pressed && blocks.pressed]}
        onPress={onPress}
      >
        {hasHead && (
          <View style={[styles.head, children != null && blocks.ruleBelow]}>
            <View style={styles.title}>{words(title, [blocks.title, styles.titleText])}</View>
            {words(state, blocks.grey)}
          </View>
        )}
        {children != null && <View style={styles.body}>{children}</View>}
      </Pressable>
      {foot != null && <View style={[styles.foot, blocks.ruleAbove]}>{foot}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { marginTop: 10, backgroundColor: '#FFFFFF' },
  main: { paddingHorizontal: 15 },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  title: { flex: 1 },
  titleText: { fontWeight: '600' },
  body: { gap: 8, paddingVertical: 12 },
  foot: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 12,
    marginHorizontal: 15,
    paddingVertical: 10,
  },
});
