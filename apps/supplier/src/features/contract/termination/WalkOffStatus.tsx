/*
 * Shows how one request ended or where it stands, from the record passed in the params; nothing is
 * loaded here. The status number is looked up in a table that gives the words, the sign and
 * whether a new request may be sent. The same number also chooses between the time of the request
 * and the details of the review.
 */
import type { ScreenProps } from '@zv/host';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { dayOfSeconds } from '../../../core/format/dates';
import { FootButton } from '../../../ui/FootButton';
import { NavBar } from '../../../ui/headers/NavBar';
import { blocks } from '../../../ui/theme/blocks';

/**
 * Any field may be missing, so the page leaves out the reason and the review time when they are
 * empty.
 */
interface QuitAuditRecord {
  quitAuditStatus?: number;
  /**
   * Shown whenever it has text, whatever the status.
   */
  refuseReason?: string | null;
  auditUserName?: string | null;
  /** The times of the review and of the request, in Unix seconds. */
  quitAuditTime?: number | null;
  cT?: number | null;
}

/**
 * The paths are drawn in an 80 by 80 box, white on a circle around its centre at 40, 40.
 */
const signs = {
  underReview: { colour: '#FF8722', path: 'M40 24v18l12 8' },
  rejected: { colour: '#F54235', path: 'm29 29 22 22M51 29 29 51' },
  ended: { colour: '#8A949B', path: 'm27 41 9 9 18-20' },
};

/**
 * Without words only the sign stands above the facts.
 */
interface Result {
  words?: string;
  sign: keyof typeof signs;
  /** The supplier may send a new request. */
  isOpen?: boolean;
}

/**
 * Statuses 1 and 4 read the same, but only 1 shows the time of the request; 4 shows the reviewer.
 * Status 6 has no words of its own, so the refusal reason, if there is one, has to explain the red
 * sign.
 */
const results: Record<number, Result> = {
  1: { words: '审批中', sign: 'underReview' },
  2: { words: '已经终止合作', sign: 'ended' },
  3: { words: '终止合作被驳回', sign: 'rejected', isOpen: true },
  4: { words: '审批中', sign: 'underReview' },
  5: { words: '终止合作驳回', sign: 'rejected', isOpen: true },
  6: { sign: 'rejected', isOpen: true },
};

declare module '@zv/host' {
  interface ScreenParams {
    WalkOffStatus: { item?: QuitAuditRecord };
  }
}

/** The result of one request to end the contract. */
export function WalkOffStatus({ history, params }: ScreenProps<'WalkOffStatus'>) {
  // Keeps the record from the first render, or an empty one if none was passed, so later params
  // don't change the page.
  const [item] = useState(params.item ?? {});
  // A missing status becomes 0, which the table doesn't hold.
  const { quitAuditStatus = 0, refuseReason, auditUserName, quitAuditTime, cT } = item;
  // An unknown status, such as 0 or 7, gets the grey sign, no words and no button for a new
  // request.
  const { words, sign, isOpen } = results[quitAuditStatus] ?? { sign: 'ended' };
  // Skips the pages in between and returns to the root page.
  const leave = () => history.goBackTo('Root');
  // The phone's back key does the same as the header's arrow.
  useEffect(() => history.setPreventBack(true, leave), []);
  return (
    <View style={blocks.page}>
      <NavBar navTitle="终止合同" onLeftPress={leave} />
      <View style={styles.result}>
        <Svg width={80} height={80} viewBox="0 0 80 80" fill="none">
          <Circle cx={40} cy={40} r={38} fill={signs[sign].colour} />
          <Path
            d={signs[sign].path}
            stroke="#FFFFFF"
            strokeWidth={5}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
        {words ? <Text style={styles.words}>{words}</Text> : null}
        {refuseReason ? <Text style={styles.fact}>{refuseReason}</Text> : null}
        {quitAuditStatus === 1 ? (
          <Text style={styles.fact}>发起时间:{dayOfSeconds(cT)}</Text>
        ) : (
          <>
            <Text style={styles.fact}>审核人:{auditUserName}</Text>
            {quitAuditTime ? <Text style={styles.time}>审核时间:{dayOfSeconds(quitAuditTime)}</Text> : null}
          </>
        )}
      </View>
      {isOpen && (
        <FootButton
          title="重新发起申请"
          style={styles.again}
          onPress={() => history.push('WalkOff', { pushType: '0' })}
        />
      )}
    </View>
  );
}

/**
 * The result takes the free height, which keeps the button for a new request at the bottom.
 */
const styles = StyleSheet.create({
  result: { flex: 1, alignItems: 'center', gap: 8, paddingTop: 120, paddingHorizontal: 32 },
  words: { marginTop: 8, fontSize: 22, lineHeight: 30, color: '#333333' },
  fact: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#333333' },
  time: { fontSize: 12, lineHeight: 18, color: '#757575' },
  again: { backgroundColor: '#FF8722', borderColor: '#FF8722' },
});
