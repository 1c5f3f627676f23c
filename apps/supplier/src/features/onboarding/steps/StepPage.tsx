import { appTheme } from '@zv/app-theme';
import type { ComponentProps, ReactNode, Ref } from 'react';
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
  const [next, busy] = useFormSubmit(async () => {
    // The user may have gone elsewhere while a picture was on its way.
    if (!step.isShown()) return;
    Keyboard.dismiss();
    await onNext();
  });
  return (
    <View style={blocks.page}>
      <SCMHeader title={`(${number}/${steps})${title}`} onPressLeft={step.askToLeave} />
      <View style={[styles.progress, { width: `${(number / steps) * 100}%` }]} />
      <ScrollView {...page} contentContainerStyle={styles.content}>
        <Notice text={notice} />
        {children}
      </ScrollView>
      <MainButton title={busy ? '请稍候…' : buttonText} isReady={isComplete} disabled={busy} onPress={next} />
    </View>
  );
}

/** White rows that belong together. */
export const Group = (view: ComponentProps<typeof View> & { ref?: Ref<View> }) => (
  <View {...view} style={styles.group} />
);

const styles = StyleSheet.create({
  progress: { height: 2, backgroundColor: appTheme.$global_base },
  content: { paddingBottom: 24 },
  group: { marginBottom: 10, backgroundColor: '#FFFFFF' },
});
