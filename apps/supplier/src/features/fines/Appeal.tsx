import type { ScreenProps } from '@zv/host';
import { Toast } from '@zvrn/sumac';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../ui/ActionButton';
import { SectionCard } from '../../ui/SectionCard';
import { StepBar } from '../../ui/StepBar';
import { blocks } from '../../ui/theme/blocks';
import { AppealCard } from './AppealCard';
import { type FineParams, submitAppeal } from './api';
import { appealMistake, emptyAppeal, outcomes } from './appealForm';
import { FineCountdown } from './FineCountdown';
import { FineFacts, FinePage } from './FinePage';
import { penalty } from './fineStates';
import { useFinalSubmit } from './useFinalSubmit';
import { useWayBack } from './useWayBack';

declare module '@zv/host' {
  interface ScreenParams {
    Appeal: FineParams;
  }
}

/** 发起申诉: objects to an open fine, with pictures that prove it. */
export function Appeal({ history, params: fine }: ScreenProps<'Appeal'>) {
  const [draft, setDraft] = useState(emptyAppeal);
  const { goBack, send } = useWayBack(history, fine);

  const [submit, busy, watch] = useFinalSubmit(async () => {
    const mistake = appealMistake(draft);
    if (mistake) {
      Toast.msg(mistake);
      return false;
    }
    const { appealType } = outcomes.find(({ key }) => key === draft.outcome)!;
    const isTaken = await send(
      submitAppeal({
        deductionNo: fine.deductionNo,
        deductionId: fine.fineId,
        picPath: draft.pictures.join(';'),
        appealReason: draft.appealReason,
        modifyMoney: draft.modifyMoney,
        appealType,
      }),
    );
    if (!isTaken) return false;
    void Toast.success('提交申诉成功');
    goBack();
    return true;
  });

  return (
    <FinePage
      title="发起申诉"
      onBack={goBack}
      page={watch.page}
      foot={
        <StepBar>
          <ActionButton title="提交申诉" busy={busy} onPress={submit} />
          <ActionButton title="取消" look="outlined" onPress={goBack} />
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
      <View {...watch.fields}>
        <AppealCard
          fine={fine}
          draft={draft}
          onChange={change => setDraft(last => ({ ...last, ...change }))}
        />
      </View>
    </FinePage>
  );
}

const styles = StyleSheet.create({ time: { flexDirection: 'row' } });
