/*
 * Loads the orders with item status 1, lets the user tick their lines and sends one answer for the
 * ticked ones. An `OrderSelection` holds the ticks; loaded orders pass through it on their way in,
 * and an accepted answer takes its lines out of it before the next load. `changes` ties the
 * selection to the footer: it goes up when the selected lines change without a tick, and `Resting`
 * then holds back touches for a moment, so that the user doesn't answer lines they haven't seen.
 */
import { Resting } from '@zv/phone';
import { loadingToast, shortToast } from '@zv/toasts';
import { compareStructural } from 'mobx';
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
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
  // Created once by the initializer and then changed in place, so the ticks survive renders and
  // reloads.
  const [selection] = useState(() => new OrderSelection());
  /** Counts how often the selected lines have changed without a tick. */
  const [changes, setChanges] = useState(0);
  function select(work: () => void) {
    const before = selection.selectedLines;
    work();
    if (!compareStructural(before, selection.selectedLines)) setChanges(count => count + 1);
  }
  const asked = useOrders({ itemStatus: 1 }, orders => select(() => selection.show(orders)));
  const { answer, change, reload } = asked;
  const rules = useRef<RuleModalHandle>(null);
  const { open, sheet } = useGoodsStandard('n.4279.9052.0');

  const [confirmpoitemavailable, busy] = useSubmit(
    async (ids: Id[], status: ConfirmStatus) => {
      tracking.click(clickIds[status]);
      // The ids were read at the tap. An empty answer ends here, after the click has been tracked
      // but before the server is asked.
      if (ids.length === 0) return shortToast('请选择要确认的订单');
      if (!(await loadingToast.during(confirmLines(ids, status)))) return false;
      shortToast(`${receipts[status]}${ids.length}条`);
      // The list shows what is left at once, without waiting for the reload below.
      const left = selection.takeAway(ids);
      change(() => left);
      // After 有货, lines that the user left out stay unselected: the next tap would confirm them too.
      if (status === 4) selection.selectAll(true);
      void reload();
    },
    { reload },
  );

  // Without a dependency list the handle is renewed on each render, so its methods use the current
  // `reload`.
  useImperativeHandle(ref, () => ({
    querypoitemtoconfirm(again = false) {
      // Passing `again` keeps the user's ticks; without it all lines are ticked before the reload.
      if (!again) select(() => selection.selectAll(true));
      void reload();
    },
    showRule: () => rules.current?.showModal(),
  }));

  return (
    <View style={styles.page}>
      <OrderSections
        asked={asked}
        renderHeader={order => <SelectableOrder selection={selection} sectionData={order} />}
        renderItem={line => <SelectableLine selection={selection} rowItem={line} onPressSku={open} />}
        renderFooter={order => <OrderFooter amount={order.amount} />}
      />
      {answer?.length ? (
        <Resting after={changes}>
          <SelectionFooter
            selection={selection}
            busy={busy}
            confirmpoitemavailable={confirmpoitemavailable}
          />
        </Resting>
      ) : null}
      <RuleModal ref={rules} />
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
