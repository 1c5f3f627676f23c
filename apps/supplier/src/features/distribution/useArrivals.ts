import { Modal } from '@zv/legacy-kit';
import { loadingToast, shortToast } from '@zv/toasts';
import { useCallback, useState } from 'react';
import { useSubmit } from '../../ui/useSubmit';
import { type DistributionOrderItem, type Id, sendCodes, stillWaiting } from './api';
import { orderedInPriceUnit, readQuantity } from './quantities';

const isUsable = (quantity = '') => (readQuantity(quantity) ?? 0) > 0;

/**
 * The arrived quantity of each line, and the ticked lines. Both stay when the list reloads: a ticked line is
 * also sent while the filter hides it.
 */
export function useArrivals(
  orderStatus: number,
  showAnswered: (ids: Id[]) => void,
  reload: () => Promise<void>,
) {
  const [inputItems, setInputItems] = useState<Record<Id, string>>({});
  const [selectItems, setSelectItems] = useState<Id[]>([]);
  /** The line whose quantity is being entered. */
  const [item, setItem] = useState<DistributionOrderItem>();

  const closeInput = () => setItem(undefined);
  const deselect = (id: Id) => setSelectItems(ids => ids.filter(other => other !== id));

  function store({ omcOrderItemId }: DistributionOrderItem, quantity: string) {
    setInputItems(items => ({ ...items, [omcOrderItemId]: quantity }));
    if (!isUsable(quantity)) deselect(omcOrderItemId);
    closeInput();
  }

  /** Unticks lines that a colleague has sent meanwhile: with one of them the server refuses all others. */
  async function deselectSent() {
    const waiting = await stillWaiting(orderStatus, selectItems).catch(() => undefined);
    if (waiting) setSelectItems(ids => ids.filter(id => !selectItems.includes(id) || waiting.includes(id)));
  }

  const [sendMsg] = useSubmit(
    async () => {
      if (selectItems.length === 0) return shortToast('请选择订单');
      const arrivals = selectItems.map(id => ({ fOmcOrderItem: id, distributeWeight: inputItems[id] ?? '' }));
      if (!(await loadingToast.during(sendCodes(arrivals)))) return false;
      shortToast('发送成功，请到验证中查看');
      setSelectItems([]);
      showAnswered(selectItems);
    },
    { reload: () => Promise.all([reload(), deselectSent()]) },
  );

  // The callback stays the same, so that a tick draws only its own line again.
  const selectItem = useCallback((id: Id, quantity: string) => {
    if (!isUsable(quantity)) return void shortToast('请输入到货量');
    setSelectItems(ids => (ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id]));
  }, []);

  return {
    selectItems,
    selectItem,
    item,
    showInput: setItem,
    closeInput,
    sendMsg,
    weightOf: (id: Id) => inputItems[id] || '-',

    inputWeight(quantity: string) {
      if (!item) return;
      const entered = readQuantity(quantity);
      const ordered = orderedInPriceUnit(item);
      if (entered !== undefined && entered > ordered) return shortToast('到货量不能大于下单量');
      if (entered === ordered) return store(item, quantity);
      Modal.alert('提示', '您输入的到货量和下单量不一致, 是否继续验证?', [
        { text: '取消' },
        { text: '确定', onPress: () => store(item, quantity) },
      ]);
    },
  };
}
