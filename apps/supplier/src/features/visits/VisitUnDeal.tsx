/*
 * Records why a visit brought no order: a single remark, checked and sent through useVisitRecord,
 * as VisitDeal does with its longer form.
 */
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionButton } from '../../ui/ActionButton';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { blocks } from '../../ui/theme/blocks';
import { type VisitTask, visitNodeService } from './api';
import { mistakeInRemark, Remark } from './Remark';
import { useVisitRecord } from './useVisitRecord';

declare module '@zv/host' {
  interface ScreenParams {
    /**
     * The same parameter as for VisitDeal, since VisitList opens either form with one call.
     */
    VisitUnDeal: { taskID: VisitTask['id'] };
  }
}

/** 未成交: the form for why a visited merchant has ordered nothing. */
export function VisitUnDeal({ history, params }: ScreenProps<'VisitUnDeal'>) {
  const [remark, setRemark] = useState('');
  // With a single field, the remark's own check serves directly and no useForm is needed. The
  // record carries dealStatus 2, no deal, for the hook; the request sends only the id and the
  // remark, as its address already names the outcome.
  const [submitUnDeal, busy] = useVisitRecord(
    history,
    () => mistakeInRemark(remark),
    { id: params.taskID, dealStatus: 2, remark },
    () => visitNodeService.unDeal({ taskId: params.taskID, remark }),
  );
  return (
    <View style={blocks.page}>
      <SCMHeader title="未成交原因" onPressLeft={() => history.goBack()} />
      <ScrollView keyboardShouldPersistTaps="handled">
        <Remark placeholder="请输入未成交原因" value={remark} onChange={setRemark} />
        <ActionButton title="提交" style={styles.submit} busy={busy} onPress={submitUnDeal} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ submit: { marginHorizontal: 15, marginTop: 20 } });
