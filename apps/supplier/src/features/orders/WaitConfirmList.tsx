import { loadingToast, shortToast } from '@zv/toasts';
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inTime } from '../../core/inTime';
import { tracking } from '../../core/usage/tracking';
import { useGoodsStandard } from '../../ui/goods/useGoodsStandard';
import { useSubmit } from '../../ui/useSubmit';
import { type ConfirmStatus, confirmLines } from './api';
import { OrderFooter } from './OrderRows';
import { OrderSections } from './OrderSections';
import { type Id, OrderSelection } from './OrderSelection';
import { RuleModal, type RuleModalHandle } from './RuleModal';
import { SelectableLine, SelectableOrder, SelectionFooter } from './selectable';
import type { SubListProps } from './subList';
import { useOrders } from './useOrders';

const clickIds: Record<ConfirmStatus, string> = { 2: 'n.4041.8218.0', 4: 'n.4279.8217.0' };
const receipts: Record<ConfirmStatus, string> = { 2: '已确认', 4: '已取消' };

/** 待确认: the lines that wait for the supplier's answer, to be selected and answered together. */
export function WaitConfirmList({ ref }: SubListProps) {
  const [selection] = useState(() => new OrderSelection());
  /**
   * What the next load selects, if not all: another tap must not take in what was left out, or after a lost answer or a refusal
   * never meant.
   */
  const selects = useRef<Parameters<OrderSelection['reset']>[1]>(undefined);
  const asked = useOrders(
    { itemStatus: 1 },
    {
      onLoaded(orders) {
        selection.reset(orders, selects.current);
        selects.current = undefined;
      },
    },
  );
  const { answer, reload } = asked;
  const rules = useRef<RuleModalHandle>(null);
  const { open, sheet } = useGoodsStandard('n.4279.9052.0');

  const [confirmpoitemavailable, busy] = useSubmit(
    async (ids: Id[], status: ConfirmStatus) => {
      tracking.click(clickIds[status]);
      if (ids.length === 0) return shortToast('请选择要确认的订单');
      if (!(await loadingToast.during(confirmLines(ids, status)))) {
        selects.current = selection.hasLine;
        return void reload(true);
      }
      shortToast(`${receipts[status]}${ids.length}条`);
      selects.current = status === 2 ? selection.hasLine : undefined;
      // Nothing else is answered before the list has come, or has taken too long.
      await inTime(reload()).catch(() => {});
    },
    {
      reload() {
        selects.current = selection.hasLine;
        return reload();
      },
    },
  );

  function pull() {
    selects.current ??= selection.hasLineOrNew;
    return reload();
  }

  useImperativeHandle(ref, () => ({
    querypoitemtoconfirm(again = false) {
      // What has come meanwhile among those that he has looked at waits for its own tick.
      if (again && answer?.length) selects.current = selection.hasLine;
      void reload(again);
    },
    showRule: () => rules.current?.showModal(),
  }));

  return (
    <View style={styles.page}>
      <OrderSections
        asked={{ ...asked, reload: pull }}
        renderHeader={order => <SelectableOrder selection={selection} sectionData={order} />}
        renderItem={line => <SelectableLine selection={selection} rowItem={line} onPressSku={open} />}
        renderFooter={order => <OrderFooter amount={order.amount} />}
      />
      {answer?.length ? (
        <SelectionFooter selection={selection} busy={busy} confirmpoitemavailable={confirmpoitemavailable} />
      ) : null}
      <RuleModal ref={rules} />
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
