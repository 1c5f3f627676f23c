import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '../ActionButton';
import { BottomBar } from '../BottomBar';

interface Props {
  /** The look of the button that refuses. */
  refusal: Pick<ComponentProps<typeof ActionButton>, 'look' | 'style' | 'textStyle'>;
  onRefuse: () => void;
  onAgree: () => void;
  disabled?: boolean;
}

/** The buttons to refuse or accept a change, at the foot of its page. */
export const ChangeAnswers = ({ refusal, onRefuse, onAgree, disabled }: Props) => (
  <BottomBar>
    <View style={styles.answers}>
      <ActionButton
        {...refusal}
        title="拒绝修改"
        disabled={disabled}
        style={[styles.answer, refusal.style]}
        onPress={onRefuse}
      />
      <ActionButton title="同意修改" disabled={disabled} style={styles.answer} onPress={onAgree} />
    </View>
  </BottomBar>
);

const styles = StyleSheet.create({
  answers: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  answer: { flex: 1 },
});
