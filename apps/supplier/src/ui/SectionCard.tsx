import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Arrow } from './Arrow';
import { blocks } from './theme/blocks';

interface Props {
  title?: ReactNode;
  /** At the right of the title: a StatusTag, a date, an amount. */
  state?: ReactNode;
  /** Called on a tap outside the foot. If the card folds, only a tap on its title line counts. */
  onPress?: () => void;
  /** If given, the card can be folded, and its content shows while this is true. */
  isOpen?: boolean;
  /** Rounds the corners, for a card that doesn't reach the page's edges. */
  isRounded?: boolean;
  /** The card's buttons, at the right. */
  foot?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const words = (node: ReactNode, style: StyleProp<object>) =>
  typeof node === 'string' || typeof node === 'number' ? <Text style={style}>{node}</Text> : node;

/** A white block on the grey page: title and state, content, and buttons. */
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
        // Not a disabled `Pressable`: screen readers would call the buttons inside it disabled too.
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
  // A long state shrinks before the title does.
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
