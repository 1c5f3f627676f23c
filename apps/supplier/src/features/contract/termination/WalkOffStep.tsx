/*
 * Shows the progress of a request: the steps in the header, and below them either the server's
 * message or one row per review. The data comes from the params and isn't loaded again here. Where
 * the server allows it, a button starts the process anew through the shared termination hook. That
 * hook needs to know whether the page is in front, so the host's appear and disappear events feed
 * it a flag.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { timeOfSeconds } from '../../../core/format/dates';
import { ActionButton } from '../../../ui/ActionButton';
import { SceneryHeader } from '../../../ui/headers/SceneryHeader';
import type { QuitApplyInfo, QuitAuditRow } from '../../../ui/termination/api';
import { useTermination } from '../../../ui/termination/useTermination';
import { blocks } from '../../../ui/theme/blocks';
import { Panel } from './Panel';
import { TerminationSteps } from './TerminationSteps';

/**
 * The params are the server's answer itself, passed on whole by the page that opens this one.
 */
declare module '@zv/host' {
  interface ScreenParams {
    WalkOffStep: QuitApplyInfo;
  }
}

/** The progress of a request to end the contract. */
export function WalkOffStep({ ref, history, params }: ScreenProps<'WalkOffStep'>) {
  // Read once, so the page keeps the state it was opened with. A message takes the place of the
  // rows; if there is neither, the panel stays empty.
  const [{ rows, message, allowReApply, tabs }] = useState(params);
  // Starts as true because the page is opened in front. It turns false when another page covers it
  // and true again on return.
  const [isShown, setShown] = useState(true);
  // The prompt is an element that must be rendered, as at the end of this page, or the hook's
  // question would not appear. The busy flag goes to the restart button.
  const { begin, isBeginning, prompt } = useTermination({ history, isShown });
  // The host calls these through the ref. Mounting alone doesn't tell if the page is visible,
  // since a covered page can stay mounted.
  useLifeCycle(ref, {
    componentDidAppear: () => setShown(true),
    componentDidDisappear: () => setShown(false),
  });
  return (
    <View style={blocks.page}>
      <SceneryHeader title="退场进度" onPressLeft={() => history.goBackTo('Root')}>
        <TerminationSteps tabs={tabs ?? []} />
      </SceneryHeader>
      <Panel>
        <ScrollView>
          {message ? (
            <Message text={message} />
          ) : (
            ((rows ?? []) as QuitAuditRow[]).map((row, at) => <AuditRow key={at} {...row} />)
          )}
        </ScrollView>
        {allowReApply === true && (
          <ActionButton
            title="重新发起退场"
            busy={isBeginning}
            style={styles.restart}
            onPress={() => void begin({ resetApply: true })}
          />
        )}
      </Panel>
      {prompt}
    </View>
  );
}

/** Shows the numbers and dates of the server's text in bold. */
const Message = ({ text }: { text: string }) => (
  <Text style={styles.message}>
    {text.split(/([\d+.-]+)/).map((part, at) =>
      at % 2 === 1 ? (
        <Text key={at} style={styles.bold}>
          {part}
        </Text>
      ) : (
        part
      ),
    )}
  </Text>
);

const green = { color: '#08B054', borderColor: '#08B054' };
const grey = { color: '#757575', borderColor: '#A7A7A7' };
const orange = { color: '#FF7C00', borderColor: '#FF7C00' };
/**
 * Colours by audit status: green for 1, grey for 2 and 4, orange for 3, 5 and 6. Another status
 * finds nothing, and the tag keeps its border and size but gets no colour from here.
 */
const looks: Record<number, object> = { 1: green, 2: grey, 3: orange, 4: grey, 5: orange, 6: orange };

/**
 * The tag needs a status name and the time line a time other than 0 or null; without them the row
 * closes up. The city takes the free width, which pushes the reviewer and the time to the right
 * edge.
 */
const AuditRow = ({ auditStatus, auditStatusName, cityName, auditUserName, auditTime }: QuitAuditRow) => (
  <View style={[styles.row, blocks.ruleBelow]}>
    {auditStatusName ? <Text style={[styles.tag, looks[auditStatus]]}>{auditStatusName}</Text> : null}
    <Text style={styles.city}>{cityName}</Text>
    <View style={styles.audit}>
      <Text style={styles.fact}>{auditUserName}</Text>
      {auditTime ? <Text style={styles.fact}>{timeOfSeconds(auditTime)}</Text> : null}
    </View>
  </View>
);

/**
 * Digits of equal width keep the times of neighbouring rows aligned. The tag has no fixed width
 * and grows with its name.
 */
const styles = StyleSheet.create({
  message: { padding: 16, fontSize: 15, lineHeight: 24, color: '#222222' },
  bold: { fontWeight: 'bold' },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 16,
    paddingVertical: 8,
  },
  tag: { borderWidth: 1, borderRadius: 5, paddingHorizontal: 6, fontSize: 14, lineHeight: 22 },
  city: { flex: 1, fontSize: 15, lineHeight: 21, color: '#222222' },
  audit: { alignItems: 'flex-end' },
  fact: { fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'], color: '#757575' },
  restart: { marginHorizontal: 56, marginVertical: 12 },
});
