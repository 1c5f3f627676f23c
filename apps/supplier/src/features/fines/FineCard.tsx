/*
 * Turns a fine into a card whose badge, tap and buttons all follow from one derived state.
 * `fineState` reduces the record to that state, which looks up the badge in `badges` and the steps
 * in `offered`. The key of a step then leads to its title in `titles` and to its callback in the
 * props. The card sends no request itself: it hands the fine to the parent's callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { dayOfSeconds, slashed, timeOfSeconds } from '../../core/format/dates';
import { words } from '../../core/format/words';
import { ActionButton } from '../../ui/ActionButton';
import { SectionCard } from '../../ui/SectionCard';
import { StatusTag } from '../../ui/StatusTag';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import type { FineRecord } from './api';
import { FineCountdown } from './FineCountdown';
import { badges, type FineState, fineState, penalty } from './fineStates';

/**
 * The keys double as the identifiers of the buttons, so a step added here also needs a title
 * before the code compiles. `onConfirm` takes no index, yet it can be called like the others,
 * because a function may ignore extra arguments.
 */
interface Steps {
  onAppeal: (fine: FineRecord, index: number) => void;
  onConfirm: (fine: FineRecord) => void;
  onAppealDetail: (fine: FineRecord, index: number) => void;
  onFineDetail: (fine: FineRecord, index: number) => void;
}

const titles: Record<keyof Steps, string> = {
  onAppeal: '申诉',
  onConfirm: '确认',
  onAppealDetail: '申诉详情',
  onFineDetail: '罚款明细',
};

/**
 * Buttons appear in the order given here, and the `Record` type demands an entry for each state.
 * An open fine lists no `onFineDetail`, because there a tap on the card itself opens the details.
 */
const offered: Record<FineState, (keyof Steps)[]> = {
  isWaitConfirm: ['onAppeal', 'onConfirm'],
  isAppealing: ['onAppealDetail'],
  isAppealSuccess: ['onAppealDetail', 'onFineDetail'],
  isAppealFail: ['onAppealDetail', 'onFineDetail'],
  isAlreadyConfirm: ['onFineDetail'],
};

interface Props extends Steps {
  fine: FineRecord;
  index: number;
}

/** A fine in the list, with what can be done about it. */
export function FineCard({ fine, index, ...steps }: Props) {
  // Without a state the card still shows the facts of the fine, but has no badge, no foot and no
  // reaction to a tap.
  const state = fineState(fine);
  const badge = state && badges[state];
  // Right after an appeal its number is missing. The list's reload brings it.
  const isReady = (step: keyof Steps) => step !== 'onAppealDetail' || Boolean(fine.appealNo);
  // For a fine in `isAppealing` without an `appealNo`, `offered` gives only `onAppealDetail` and
  // `isReady` removes it, so the foot shows the waiting text alone. Once the number is there, the
  // button appears beside that text.
  return (
    <SectionCard
      isRounded
      title={penalty(fine.deductionMoney, fine.deductionNum)}
      state={badge && <StatusTag colour={badge.colour}>{badge.text}</StatusTag>}
      onPress={state === 'isWaitConfirm' ? () => steps.onFineDetail(fine, index) : undefined}
      foot={
        state && (
          <>
            <View style={styles.outlook}>
              {state === 'isWaitConfirm' && <FineCountdown deadline={fine.appealDeadline} />}
              {state === 'isAppealing' && (
                <>
                  <Text style={blocks.text}>待审核团队审核</Text>
                  <Text style={blocks.grey}>申诉时间：{slashed(timeOfSeconds(fine.appealCt))}</Text>
                </>
              )}
            </View>
            {offered[state].filter(isReady).map(step => (
              <ActionButton
                key={step}
                title={titles[step]}
                look={step === 'onConfirm' ? 'filled' : 'outlined'}
                style={styles.button}
                textStyle={styles.buttonText}
                onPress={() => steps[step](fine, index)}
              />
            ))}
          </>
        )
      }
    >
      <View style={styles.kind}>
        {fine.sourceFromStr ? (
          <StatusTag colour={color.statusTColorOrange} ground={color.statusBgColorOrange}>
            {fine.sourceFromStr}
          </StatusTag>
        ) : null}
        <Text style={[blocks.text, styles.type]}>{fine.typeName}</Text>
      </View>
      <Text style={blocks.grey}>{words`SKU：${fine.skuName}`}</Text>
      <Text style={blocks.grey}>创建日期：{slashed(dayOfSeconds(fine.cT))}</Text>
      <Text style={blocks.grey}>{words`仓库：${fine.globalWareName}`}</Text>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  // Beside a long source the type moves to a line of its own.
  kind: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  type: { flex: 1, minWidth: '40%' },
  // As high as the buttons, so that the card keeps its height when one appears.
  outlook: { flex: 1, minHeight: 44, justifyContent: 'center' },
  button: { minWidth: 68, borderRadius: 2 },
  buttonText: { fontSize: 14 },
});
