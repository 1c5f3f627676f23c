import { appTheme } from '@zv/app-theme';
import { type ComponentProps, type ReactNode, type Ref, useRef } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { useForm } from '../../../ui/form/useForm';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { blocks } from '../../../ui/theme/blocks';
import { useFormSubmit } from '../../../ui/upload/runningUploads';
import { MainButton } from '../MainButton';
import { Notice } from '../Notice';
import type { Step } from './useStep';

const steps = 4;

interface Props {
  step: Step;
  number: number;
  title: string;
  notice: string;
  page: ReturnType<typeof useForm>['page'];
  /** Colours the button, which can be tapped in either case. */
  isComplete?: boolean;
  buttonText?: string;
  onNext: () => unknown;
  children: ReactNode;
}

/** The frame of the application's steps: how far it is, what to do, the form, and the way on in thumb's reach. */
export function StepPage(props: Props) {
  const {
    step,
    number,
    title,
    notice,
    page,
    isComplete = true,
    buttonText = '下一步',
    onNext,
    children,
  } = props;
  const hasTurnedAway = useRef(false);
  const [next, busy] = useFormSubmit(async () => {
    // While a picture was on its way the user may have gone elsewhere, or opened something in the form.
    if (hasTurnedAway.current || !step.isShown()) return;
    Keyboard.dismiss();
    await onNext();
  });
  return (
    <View style={blocks.page}>
      <SCMHeader title={`(${number}/${steps})${title}`} onPressLeft={step.askToLeave} />
      <View style={[styles.progress, { width: `${(number / steps) * 100}%` }]} />
      <View
        style={styles.form}
        // Hears of every touch, and takes none.
        onStartShouldSetResponderCapture={() => {
          hasTurnedAway.current = true;
          return false;
        }}
      >
        <ScrollView
          {...page}
          contentContainerStyle={styles.content}
          // Whoever only looks on still waits.
          onScrollBeginDrag={() => {
            hasTurnedAway.current = false;
          }}
        >
          <Notice text={notice} />
          {children}
        </ScrollView>
      </View>
      <MainButton
        title={busy ? '请稍候…' : buttonText}
        isReady={isComplete}
        disabled={busy}
        onPress={() => {
          hasTurnedAway.current = false;
          void next();
        }}
      />
    </View>
  );
}

/** White rows that belong together. */
export const Group = (view: ComponentProps<typeof View> & { ref?: Ref<View> }) => (
  <View {...view} style={styles.group} />
);

const styles = StyleSheet.create({
  form: { flex: 1 },
  progress: { height: 2, backgroundColor: appTheme.$global_base },
  content: { paddingBottom: 24 },
  group: { marginBottom: 10, backgroundColor: '#FFFFFF' },
});
