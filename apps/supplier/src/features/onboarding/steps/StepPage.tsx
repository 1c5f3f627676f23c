/*
 * Frames one step of the application. The step number feeds both the title and the width of the
 * progress bar, while the form's page props go to the scroll view. A tap on the button runs onNext
 * through useSubmit, and the button is busy during that run or while a picture uploads.
 */
import { appTheme } from '@zv/app-theme';
import type { ComponentProps, ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { useForm } from '../../../ui/form/useForm';
import type { Leaving } from '../../../ui/form/useLeaving';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { blocks } from '../../../ui/theme/blocks';
import { useUploading } from '../../../ui/upload/useUploading';
import { useSubmit } from '../../../ui/useSubmit';
import { MainButton } from '../MainButton';
import { Notice } from '../Notice';

/**
 * Step 3 shows "(3/4)" and a bar of 75%. Adding a step means raising this and renumbering the
 * screens after it.
 */
const steps = 4;

interface Props {
  step: Leaving;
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

/** The frame of the application's steps: the progress, a notice, the form, and the button at the foot. */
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
  // The async wrapper gives useSubmit a promise even for a plain onNext, and turns its throw into
  // a rejection.
  const [next, busy] = useSubmit(async () => onNext());
  const isUploading = useUploading();
  return (
    <View style={blocks.page}>
      <SCMHeader title={`(${number}/${steps})${title}`} onPressLeft={step.askToLeave} />
      <View style={[styles.progress, { width: `${(number / steps) * 100}%` }]} />
      <ScrollView {...page} style={styles.form} contentContainerStyle={styles.content}>
        <Notice text={notice} />
        {children}
      </ScrollView>
      <MainButton title={buttonText} isReady={isComplete} busy={isUploading || busy} onPress={next} />
    </View>
  );
}

/** White rows that belong together. */
export const Group = (view: ComponentProps<typeof View> & { ref?: Ref<View> }) => (
  <View {...view} style={styles.group} />
);

/**
 * Group sets its style after the caller's props, so a style passed to it is replaced.
 */
const styles = StyleSheet.create({
  form: { flex: 1 },
  progress: { height: 2, backgroundColor: appTheme.$global_base },
  content: { paddingBottom: 24 },
  group: { marginBottom: 10, backgroundColor: '#FFFFFF' },
});
