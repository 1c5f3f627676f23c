/*
 * Collects an appeal against one fine and sends it. The draft lives here; the card below sends
 * partial changes, which are merged into it, and the form's rules are built anew from the draft on
 * each render. Submitting runs in a fixed order: check, send, mark the fine as answered, go back.
 * Cancelling and the header's back button share one path, which asks `useLeaving`.
 */
import type { ScreenProps } from '@zv/host';
import { loadingToast } from '@zv/toasts';
import { Toast } from '@zvrn/sumac';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../ui/ActionButton';
import { useForm } from '../../ui/form/useForm';
import { useLeaving } from '../../ui/form/useLeaving';
import { SectionCard } from '../../ui/SectionCard';
import { StepBar } from '../../ui/StepBar';
import { blocks } from '../../ui/theme/blocks';
import { useUploading } from '../../ui/upload/useUploading';
import { useSubmit } from '../../ui/useSubmit';
import { AppealCard } from './AppealCard';
import { type FineParams, submitAppeal } from './api';
import { emptyAppeal, outcomes, rulesOf } from './appealForm';
import { FineCountdown } from './FineCountdown';
import { FineFacts, FinePage } from './FinePage';
import { appealed, penalty } from './fineStates';
import { showAnswered } from './useFines';

declare module '@zv/host' {
  interface ScreenParams {
    Appeal: FineParams;
  }
}

/** 发起申诉: objects to an open fine, with pictures that prove it. */
export function Appeal({ history, params: fine }: ScreenProps<'Appeal'>) {
  // Starts as the shared `emptyAppeal` object itself, since `isChanged` compares by identity. Each
  // edit makes a new object, so text that was typed and then erased still counts as a change.
  const [draft, setDraft] = useState(emptyAppeal);
  // With this result the list reloads.
  const result = { index: fine.index };
  const { askToLeave } = useLeaving(history, { isChanged: () => draft !== emptyAppeal, result });
  const isUploading = useUploading();
  const form = useForm(rulesOf(draft));

  const [submit, busy] = useSubmit(async () => {
    // A mistake ends the submission here with its message, before any request is made.
    const mistake = form.check();
    if (mistake) return Toast.msg(mistake);
    // The `!` relies on `draft.outcome` being a key in `outcomes`, the same list from which the
    // card builds its choices.
    const { appealType } = outcomes.find(({ key }) => key === draft.outcome)!;
    const isTaken = await loadingToast.during(
      submitAppeal({
        deductionNo: fine.deductionNo,
        deductionId: fine.fineId,
        picPath: draft.pictures.join(';'),
        appealReason: draft.appealReason,
        modifyMoney: draft.modifyMoney,
        appealType,
      }),
    );
    // Returns before the success message, the mark and `goBack`, so the user stays on the screen
    // with the draft as it was.
    if (!isTaken) return false;
    void Toast.success('提交申诉成功');
    showAnswered(appealed(fine));
    history.goBack(result);
  });

  // The submit button is also busy while pictures upload, because the draft gets their ids only
  // from the upload's answer.
  return (
    <FinePage
      title="发起申诉"
      onBack={askToLeave}
      page={form.page}
      foot={
        <StepBar>
          <ActionButton title="提交申诉" busy={isUploading || busy} onPress={submit} />
          <ActionButton title="取消" look="outlined" onPress={askToLeave} />
        </StepBar>
      }
    >
      <SectionCard>
        <View style={styles.time}>
          <Text style={blocks.text}>确认时间：</Text>
          <FineCountdown deadline={fine.appealDeadline} />
        </View>
      </SectionCard>
      <FineFacts
        fine={fine}
        groupLabel="处罚类型归属"
        first={[
          ['处罚编号', fine.deductionNo],
          ['处罚结果', penalty(fine.deductionMoney, fine.deductionNum)],
        ]}
      />
      <AppealCard
        fine={fine}
        form={form}
        draft={draft}
        onChange={change => setDraft(last => ({ ...last, ...change }))}
      />
    </FinePage>
  );
}

const styles = StyleSheet.create({ time: { flexDirection: 'row' } });
