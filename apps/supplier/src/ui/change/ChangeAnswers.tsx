import { Resting } from '@zv/phone';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ActionButton } from '../ActionButton';
import { BottomBar } from '../BottomBar';

interface Props {
  /** The change to answer. */
  change: unknown;
  /** The look of the button that refuses. */
  refusal: Pick<ComponentProps<typeof ActionButton>, 'look' | 'style' | 'textStyle'>;
  onRefuse: () => void;
  onAgree: () => void;
  disabled?: boolean;
}

/** The buttons to refuse or accept a change, at the foot of its page. */
export const ChangeAnswers = ({ change, refusal, onRefuse, onAgree, disabled }: Props) => (
  <BottomBar>
    <Resting after={change} style={styles.answers}>
      <ActionButton
        {...refusal}
        title="拒绝修改"
        disabled={disabled}
        style={[styles.answer, refusal.style]}
        onPress={onRefuse}
      />
      <ActionButton title="同意修改" disabled={disabled} style={styles.answer} onPress={onAgree} />
    </Resting>
  </BottomBar>
);

const styles = StyleSheet.create({
  answers: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  answer: { flex: 1 },
});
