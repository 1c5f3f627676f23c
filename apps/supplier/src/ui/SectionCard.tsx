import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Arrow } from './Arrow';
import { blocks } from './theme/blocks';

interface Props {
  title?: ReactNode;
  /** At the right of the title: a StatusTag, a date, an amount. */
  state?: ReactNode;
  /** Of all but the foot; of the title's line alone where the card folds. */
  onPress?: () => void;
  /** Given where the card folds: what it tells shows while it is open. */
  isOpen?: boolean;
  /** Stands free of the page's edges. */
  isRounded?: boolean;
  /** The card's steps, at the right. */
  foot?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const words = (node: ReactNode, style: StyleProp<object>) =>
  typeof node === 'string' || typeof node === 'number' ? <Text style={style}>{node}</Text> : node;

/** A white block on the grey page: its title and state, what it tells, and its steps. */
export function SectionCard(props: Props) {
  const { title, state, onPress, isOpen, isRounded, foot, style, children } = props;
  const folds = isOpen !== undefined;
  const hasBody = Boolean(children) && isOpen !== false;
  const head = (title != null || state != null) && (
    <View style={[styles.head, hasBody && blocks.ruleBelow]}>
      <View style={styles.title}>{words(title, [blocks.title, styles.titleText])}</View>
      {words(state, [blocks.grey, styles.state])}
      {folds && <Arrow size={8} color="#999999" direction={isOpen ? 'top' : 'bottom'} />}
    </View>
  );
  const body = hasBody && <View style={styles.body}>{children}</View>;
  const main = (
    <>
      {head}
      {!folds && body}
    </>
  );
  return (
    <View style={[styles.card, isRounded && styles.rounded, style]}>
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityState={folds ? { expanded: isOpen } : undefined}
          style={({ pressed }) => [styles.main, pressed && blocks.pressed]}
          onPress={onPress}
        >
          {main}
        </Pressable>
      ) : (
        // No switched-off button: screen readers would call the buttons in it switched off too.
        <View style={styles.main}>{main}</View>
      )}
      {folds && <View style={styles.main}>{body}</View>}
      {foot ? <View style={[styles.foot, blocks.ruleAbove]}>{foot}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, backgroundColor: '#FFFFFF' },
  rounded: { marginHorizontal: 10, borderRadius: 8, overflow: 'hidden' },
  main: { paddingHorizontal: 15 },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 130 },
  titleText: { fontWeight: '600' },
  // A long one gives way before the title does.
  state: { flexShrink: 99, textAlign: 'right' },
  body: { gap: 8, paddingVertical: 12 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    marginHorizontal: 15,
    paddingVertical: 10,
  },
});
