/*
 * Shows the final penalty of a fine beside the one first imposed; the two can differ once an
 * appeal has succeeded. The fine comes complete in the parameters, while the appeal is fetched
 * only if the fine has an appeal number. A successful appeal supplies the original figures and the
 * adjustment card. While the fine waits for confirmation, the foot leads either to the appeal form
 * or to the confirmation dialog.
 */
import type { ScreenProps } from '@zv/host';
import { StyleSheet, Text, View } from 'react-native';
import { dayOfSeconds, slashed } from '../../core/format/dates';
import { figure } from '../../core/format/words';
import { ActionButton } from '../../ui/ActionButton';
import { Facts } from '../../ui/Facts';
import { TryAgain } from '../../ui/lists/listParts';
import { SectionCard } from '../../ui/SectionCard';
import { StepBar } from '../../ui/StepBar';
import { blocks } from '../../ui/theme/blocks';
import { useAnswer } from '../../ui/useAnswer';
import { type FineParams, fetchAppeal } from './api';
import { FineFacts, FinePage, Reason } from './FinePage';
import { adjustment, fineState, hasSucceeded, penalty } from './fineStates';
import { useFineConfirmation } from './useFineConfirmation';
import { useWayBack } from './useWayBack';

declare module '@zv/host' {
  interface ScreenParams {
    PunishDetail: FineParams;
  }
}

/** 罚单明细: a fine and its result. While the fine is open, the supplier can answer it here too. */
export function PunishDetail({ history, params: fine }: ScreenProps<'PunishDetail'>) {
  const { appealNo, deductionMoney, deductionNum } = fine;
  // Without an appeal number this resolves to undefined and sends no request. An undefined
  // `appeal` therefore means either that none exists or that it hasn't arrived, and the tests of
  // `appealNo && !appeal` below tell the two apart.
  const asked = useAnswer(async () => (appealNo ? fetchAppeal(appealNo) : undefined), [appealNo]);
  const appeal = asked.answer;
  // Serves as both flag and record: it is set only for an appeal that succeeded, so a pending or
  // rejected one changes nothing on the page.
  const reduced = hasSucceeded(appeal) ? appeal : undefined;

  // The fine itself carries the final figures. If an appeal lowered 300 yuan to 100,
  // `deductionMoney` is 100 and fills the large line at the top, while 300 comes from
  // `beforeApprovalDeductionMoney` and appears under 处罚结果.
  const imposed = reduced
    ? penalty(reduced.beforeApprovalDeductionMoney, reduced.beforeApprovalDeductionScore)
    : penalty(deductionMoney, deductionNum);

  const goBack = useWayBack(history, fine);
  // Both callbacks leave the page, because it draws the fine it was opened with and would go on
  // showing the old state.
  const confirmation = useFineConfirmation(goBack, async () => goBack());

  // `replace` puts the appeal form in the place of this page, so going back from the form doesn't
  // land on a fine that has since been answered. The retry needs an appeal number, no appeal and
  // no request under way, which is the case after a failed load.
  return (
    <FinePage
      title="罚单明细"
      onBack={goBack}
      foot={
        fineState(fine) === 'isWaitConfirm' && (
          <StepBar>
            <ActionButton
              title="申诉"
              look="outlined"
              onPress={() => history.replace('Appeal', { ...fine })}
            />
            <ActionButton title="确认" onPress={() => confirmation.ask(fine)} />
          </StepBar>
        )
      }
    >
      <View style={[blocks.block, styles.result]}>
        <Text style={blocks.grey}>最终处罚结果</Text>
        <Text style={blocks.title}>
          罚款<Text style={styles.large}>{deductionMoney}元</Text> 扣
          <Text style={styles.large}>{deductionNum}分</Text>
        </Text>
      </View>
      <FineFacts
        fine={fine}
        first={[
          ['处罚单号', fine.deductionNo],
          // An appeal may have changed the fine's amount, so it isn't shown before the appeal has loaded.
          ['处罚结果', figure(appealNo && !appeal ? undefined : imposed)],
        ]}
        more={[
          ['SKU', fine.skuName],
          ['处罚日期', slashed(dayOfSeconds(fine.cT))],
        ]}
      />
      <SectionCard title="罚单信息">
        <Facts
          isApart
          facts={[
            ['罚单ID', fine.fineId],
            ['确认日期', slashed(dayOfSeconds(fine.approvalDate))],
          ]}
        />
      </SectionCard>
      {appealNo && !appeal && !asked.isWaiting ? <TryAgain onPress={asked.reload} /> : null}
      {reduced && (
        <SectionCard title="调整单信息">
          <Facts
            isApart
            facts={[
              ['调整金额', adjustment(reduced)],
              ['调整日期', slashed(dayOfSeconds(reduced.approvalDate))],
              ['调整原因', <Reason key="reason">{reduced.appealReason}</Reason>],
            ]}
          />
        </SectionCard>
      )}
      <SectionCard title="其他信息">
        <Facts
          isApart
          facts={[
            ['收取方式', fine.gatherTypeStr || '货款抵扣'],
            ['城市', fine.cityName],
          ]}
        />
      </SectionCard>
      {confirmation.dialog}
    </FinePage>
  );
}

const styles = StyleSheet.create({
  result: { marginTop: 0, alignItems: 'center', gap: 6, paddingVertical: 16 },
  large: { fontSize: 30, lineHeight: 38, fontWeight: 'bold', fontVariant: ['tabular-nums'] },
});
