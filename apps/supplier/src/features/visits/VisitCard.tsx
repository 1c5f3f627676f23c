/*
 * Draws one visit task as a card, with its state as a tag and, at the foot, either buttons or the
 * recorded outcome. The card keeps no state: visitStatus picks the tag and the next step from
 * visitStates, while dealStatus decides between buttons and outcome. Presses go up through onStep
 * and onDetail to VisitList, which acts on them.
 */
import { appTheme } from '@zv/app-theme';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { unitPrice } from '../../core/format/decimals';
import { ActionButton } from '../../ui/ActionButton';
import { Arrow } from '../../ui/Arrow';
import { Field } from '../../ui/Field';
import { SectionCard } from '../../ui/SectionCard';
import { StatusTag } from '../../ui/StatusTag';
import { blocks } from '../../ui/theme/blocks';
import type { VisitTask } from './api';
import { unDealText, visitStates } from './states';

interface Props {
  /**
   * Has to carry both statuses: they are read independently, so a task can be done (visitStatus 2)
   * and still have no outcome (dealStatus 0).
   */
  task: VisitTask;
  /** Called with the text of the pressed button. */
  onStep: (step: string) => void;
  /**
   * Reached only through a recorded outcome, as the buttons take its place while dealStatus is 0.
   */
  onDetail: () => void;
}

/** The buttons for the next step, or the outcome of a finished visit. */
function Outcome({ task, onStep, onDetail }: Props) {
  // For example, visitStatus 1 with dealStatus 0 gives one button with that state's step.
  // visitStatus 2 with dealStatus 0 adds the outlined no-deal button before it. With dealStatus 1
  // or 2 no button is left, whatever visitStatus says.
  const { visitStatus, dealStatus, dealMoney } = task;
  // A status without an entry in visitStates gives undefined. The step button is then left out
  // instead of failing on state.step.
  const state = visitStates[visitStatus];
  if (!dealStatus) {
    return (
      <>
        {visitStatus === 2 && (
          <ActionButton look="outlined" title={unDealText} onPress={() => onStep(unDealText)} />
        )}
        {/* The key makes each step a new button, so that a finger on the last one doesn't press it. */}
        {state && <ActionButton key={state.step} title={state.step} onPress={() => onStep(state.step)} />}
      </>
    );
  }
  // The whole row opens the detail. Only a deal shows an amount and an arrow; any other non-zero
  // dealStatus shows the no-deal text, and can be pressed as well.
  return (
    <Pressable accessibilityRole="button" style={styles.detail} onPress={onDetail}>
      {dealStatus === 1 ? (
        <>
          <Text style={blocks.text}>
            成交金额：<Text style={styles.money}>￥{unitPrice(dealMoney)}</Text>
          </Text>
          <Arrow size={8} color="#999999" />
        </>
      ) : (
        <Text style={blocks.grey}>{unDealText}</Text>
      )}
    </Pressable>
  );
}

/** A merchant to visit. */
export function VisitCard(props: Props) {
  const { merchantName, merchantAddress, merchantTypeName, registerContactPerson, visitSkill, visitStatus } =
    props.task;
  // Guarded like the lookup in Outcome: an unknown status costs the card its tag, but the address
  // and the other fields still show.
  const state = visitStates[visitStatus];
  return (
    <SectionCard
      title={<Text style={styles.name}>{merchantName}</Text>}
      state={
        state && (
          <StatusTag isFilled colour={state.colour}>
            {state.text}
          </StatusTag>
        )
      }
      foot={
        <View style={styles.outcome}>
          <Outcome {...props} />
        </View>
      }
    >
      <Field label="店铺地址：">{merchantAddress}</Field>
      <Field label="商户特性：">{merchantTypeName}</Field>
      <Field label="注册商户：">{registerContactPerson}</Field>
      {visitSkill ? <Text style={[blocks.grey, styles.skill]}>{visitSkill}</Text> : null}
    </SectionCard>
  );
}

/**
 * The detail row is at least 44 points high, so that a single line of text remains easy to press.
 */
const styles = StyleSheet.create({
  name: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: appTheme.$color_text_base },
  skill: { padding: 10, borderRadius: 8, backgroundColor: '#F8F9FA' },
  outcome: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  detail: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 24 },
  money: { fontWeight: '600', color: appTheme.$global_important },
});
