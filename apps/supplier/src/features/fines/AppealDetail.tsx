/*
 * Shows one appeal from two sources: the fine in the screen's parameters, which is there at once,
 * and the appeal record fetched by its number, which arrives later. The fetched record decides the
 * status tag, the withdraw button and the result card. A successful withdrawal hands the changed
 * fine to `showAnswered` and then leaves through the same `goBack` as the navigation bar.
 */
import type { ScreenProps } from '@zv/host';
import { loadingToast } from '@zv/toasts';
import { Toast } from '@zvrn/sumac';
import { dayOfSeconds, slashed, timeOfSeconds } from '../../core/format/dates';
import { figure, words } from '../../core/format/words';
import { ActionButton } from '../../ui/ActionButton';
import { Answered } from '../../ui/Answered';
import { Facts } from '../../ui/Facts';
import { SectionCard } from '../../ui/SectionCard';
import { StatusTag } from '../../ui/StatusTag';
import { StepBar } from '../../ui/StepBar';
import { useAnswer } from '../../ui/useAnswer';
import { useSubmit } from '../../ui/useSubmit';
import { type AppealRecord, type FineParams, fetchAppeal, withdrawAppeal } from './api';
import { Evidence } from './EvidenceStrip';
import { FineFacts, FinePage, Reason } from './FinePage';
import { appealState, penalty, withdrawn } from './fineStates';
import { showAnswered } from './useFines';
import { useWayBack } from './useWayBack';

/** In milliseconds: time to read the message before the page closes. */
const farewell = 500;

/**
 * Declaration merging adds this route to the host's parameter map. `ScreenProps<'AppealDetail'>`
 * below takes the type of `params` from this entry, so the two names must match.
 */
declare module '@zv/host' {
  interface ScreenParams {
    AppealDetail: FineParams;
  }
}

/** 申诉详情: the supplier's appeal against a fine, and its result. */
export function AppealDetail({ history, params: fine }: ScreenProps<'AppealDetail'>) {
  const appealNo = fine.appealNo ?? '';
  const asked = useAnswer(() => fetchAppeal(appealNo), [appealNo]);
  const appeal = asked.answer;
  // Can be empty while there is no record, which is why the tag and the button both test it before
  // reading a property.
  const state = appealState(appeal);
  const goBack = useWayBack(history, fine);

  const [withdraw, busy] = useSubmit(
    async () => {
      // A falsy result ends the attempt here: the appeal is loaded again and the page stays open,
      // with no success message and no change to the fine.
      if (!(await loadingToast.during(withdrawAppeal(appealNo)))) return void asked.reload();
      void Toast.success('撤销成功');
      showAnswered(withdrawn(fine));
      await new Promise<void>(resolve => setTimeout(resolve, farewell));
      goBack();
    },
    // After a lost answer the list shows whether the appeal was withdrawn.
    { reload: async () => goBack() },
  );

  // The button needs a known state that isn't reviewed yet, so it is absent during loading and
  // after a decision. The penalty among the first facts is the one from before the approval; the
  // one from after it is in `AppealFacts`.
  return (
    <FinePage
      title="申诉详情"
      onBack={goBack}
      foot={
        state &&
        !state.isReviewed && (
          <StepBar>
            <ActionButton title="撤销申诉" disabled={busy} onPress={withdraw} />
          </StepBar>
        )
      }
    >
      <SectionCard
        title={`申诉单号：${appealNo}`}
        state={
          state && (
            <StatusTag colour={state.colour} ground={state.ground}>
              {state.text}
            </StatusTag>
          )
        }
      />
      <FineFacts
        fine={fine}
        first={[
          ['处罚单号', figure(appeal && words`${appeal.deductionNo}`)],
          [
            '处罚结果',
            figure(
              appeal &&
                penalty(appeal.beforeApprovalDeductionMoney ?? 0, appeal.beforeApprovalDeductionScore ?? 0),
            ),
          ],
        ]}
      />
      <Answered asked={asked}>{answer => <AppealFacts appeal={answer} />}</Answered>
    </FinePage>
  );
}

/**
 * `Number` lets the type arrive as 2 or "2". Type 2 with an amount of 50 ends in 为50元, and a
 * missing amount is written as 0. Other types show just their name.
 */
const outcome = ({ appealType, appealTypeName, modifyMoney }: AppealRecord) =>
  Number(appealType) === 2 ? words`接受扣分，但${appealTypeName}为${modifyMoney ?? 0}元` : appealTypeName;

/**
 * Rendered by `Answered` with a loaded record, so the fields are read without a check on the
 * record itself. The second card waits for `isReviewed`, and a missing amount or score then
 * reaches `penalty` as 0.
 */
const AppealFacts = ({ appeal }: { appeal: AppealRecord }) => (
  <>
    <SectionCard title="申诉信息">
      <Facts
        isApart
        facts={[
          ['申诉人', appeal.createName],
          ['申诉时间', slashed(dayOfSeconds(appeal.cT))],
          ['申诉原因', <Reason key="reason">{appeal.appealReason}</Reason>],
        ]}
      />
      <Evidence label="申诉凭证" pictures={appeal.picPath} />
      <Facts isApart facts={[['申请处理结果', outcome(appeal)]]} />
    </SectionCard>
    {appealState(appeal)?.isReviewed && (
      <SectionCard title="处罚结果">
        <Facts
          isApart
          facts={[
            [
              '审核处理结果',
              penalty(appeal.afterApprovalDeductionMoney ?? 0, appeal.afterApprovalDeductionScore ?? 0),
            ],
            ['申诉审核时间', slashed(timeOfSeconds(appeal.approvalDate))],
          ]}
        />
      </SectionCard>
    )}
  </>
);
