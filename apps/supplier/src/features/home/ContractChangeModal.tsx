/*
 * Shows the paragraphs of `contractChange` in a scrolling body, with a button to refuse and one to
 * sign below it. The dialog has no state of its own: the parent shows and hides it through
 * `isVisible`, and a press just hands 0 or 1 to `agree`.
 */
import { Flex, ModalView } from '@zv/legacy-kit';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { color } from '../../ui/theme/color';
import { contractChange } from './contractChange';

interface Props {
  isVisible: boolean;
  /** The answer is being sent. */
  busy?: boolean;
  /** 1 for agreement, 0 for refusal. */
  agree: (answer: 0 | 1) => void;
}

/** Changed terms of the purchase contract. The dialog closes only when the supplier has answered. */
export function ContractChangeModal({ isVisible, busy = false, agree }: Props) {
  // The first paragraph starts at the margin; the later ones are indented by eight spaces.
  return (
    <ModalView visible={isVisible} wrapStyle={styles.place} style={styles.panel}>
      <Text style={styles.title}>合同条款变更</Text>
      <ScrollView style={styles.body}>
        {contractChange.map((paragraph, at) => (
          <Text key={at} style={styles.text}>
            {at === 0 ? paragraph : ' '.repeat(8) + paragraph}
          </Text>
        ))}
      </ScrollView>
      <View style={[styles.buttons, busy && styles.busy]}>
        <Flex flex={1} justify="center" style={styles.button} onPress={() => agree(0)}>
          <Text style={styles.refuse}>不同意</Text>
        </Flex>
        <Flex flex={1} justify="center" style={[styles.button, styles.filled]} onPress={() => agree(1)}>
          <Text style={styles.sign}>同意签署</Text>
        </Flex>
      </View>
    </ModalView>
  );
}

/**
 * `panel` fills the height that the padding of `place` leaves, and `body` takes what remains
 * between title and buttons. Without the `flex` of `body`, a long text could push the buttons out
 * of the panel. The radius of 22 is half the button's height, which makes its ends round.
 */
const styles = StyleSheet.create({
  place: { paddingVertical: 80, paddingHorizontal: 15 },
  panel: { flex: 1, backgroundColor: '#FFFFFF', borderRadius: 10, padding: 16 },
  title: { fontSize: 18, color: color.theme, textAlign: 'center', marginBottom: 12 },
  body: { flex: 1 },
  text: { fontSize: 14, lineHeight: 20, color: '#515254', marginBottom: 8 },
  busy: { opacity: 0.5 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: {
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: color.theme,
  },
  filled: { backgroundColor: color.theme },
  refuse: { fontSize: 16, color: color.theme },
  sign: { fontSize: 16, color: '#FFFFFF' },
});
