/*
 * Loads the lines of one state page by page and carries each button of a row through to the
 * server. `btnClick` either cancels a code or opens a box, and the boxes answer through
 * `confirmBtnClick` or `checkOmcVerifyCode`. All four requests pass through `submit`, which on
 * success takes the line away, closes the boxes and reloads. One quantity box serves both shipping
 * and arrival, told apart by `orderStatus`. The first load waits for the parent to call `refresh`.
 */
import { history } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { loadingToast, shortToast } from '@zv/toasts';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { useSubmit } from '../../ui/useSubmit';
import {
  type CodeCheck,
  cancelCode,
  checkCode,
  confirmShipped,
  type DistributionOrderItem,
  fetchOrders,
  pageSize,
  sendCode,
  toShip,
} from './api';
import { ConfirmModal, type ConfirmModalHandle } from './ConfirmModal';
import { type ActionKind, actions, DistributionCell } from './DistributionCell';
import { orderedInPriceUnit, readQuantity } from './quantities';
import { VerificationCodeModal, type VerificationCodeModalHandle } from './VerificationCodeModal';

/** What the screen can call on the list of the chosen tab. */
export interface TabList {
  refresh: () => void;
  /** Closes what lies over the list, when another tab is chosen. */
  close?: () => void;
}

interface Props {
  ref?: Ref<TabList>;
  orderStatus: number;
}

/** The order lines in one state, with the buttons for their next steps. */
export function DistributionList({ ref, orderStatus }: Props) {
  const confirmModal = useRef<ConfirmModalHandle>(null);
  const codeModal = useRef<VerificationCodeModalHandle>(null);
  // `waits` leaves the first load to `refresh`. Otherwise each tab that is drawn ahead would send
  // a request at the start.
  const { list, answer, reload } = usePages(page => fetchOrders({ orderStatus, page }), [orderStatus], {
    pageSize,
    waits: true,
  });
  // The dependency replaces the handle when `reload` changes, so the parent never calls an
  // outdated one.
  useImperativeHandle(ref, () => ({ refresh: reload }), [reload]);

  /** Closes the open box and reloads the lines. */
  function showLines() {
    confirmModal.current?.closeModal();
    codeModal.current?.closeModal();
    return reload();
  }
  // `request` is a function, not a running promise, so a call that `useSubmit` holds back sends
  // nothing. A result of false is a refusal: the lines reload, but the line isn't taken away.
  const [submit] = useSubmit(
    async (id: DistributionOrderItem['omcOrderItemId'], request: () => Promise<boolean>, receipt: string) => {
      // The box stays open with what was typed.
      if (!(await loadingToast.during(request()))) return void reload();
      shortToast(receipt);
      // The reload brings the line back if its next step is on this tab.
      list.pages.takeAway(line => line.omcOrderItemId === id);
      // Not awaited, so the step ends here and the next line can be shipped while a slow list
      // still loads.
      void showLines();
    },
    { reload: showLines },
  );

  const changeOrderStatus = (id: DistributionOrderItem['omcOrderItemId'], quantity: string) =>
    submit(id, () => confirmShipped(id, quantity), '出库量确认成功，请开始配送');

  // Exactly the ordered quantity passes; '40.50' against 40 ends with the toast. Both sides are
  // made numbers, since as texts '9.00' would rank above '40'.
  async function sendMsg({ omcOrderItemId, expectWeight }: DistributionOrderItem, quantity: string) {
    if (Number(quantity) > Number(expectWeight)) return shortToast('到货量不能大于下单量');
    const arrival = { fOmcOrderItem: omcOrderItemId, distributeWeight: quantity };
    await submit(omcOrderItemId, () => sendCode(arrival), '到货量确认成功，请校验验证码');
  }

  // The cell has already asked the user, so this sends at once.
  const cancelVerifyCode = ({ omcOrderItemId, orderId }: DistributionOrderItem) =>
    submit(
      omcOrderItemId,
      () => cancelCode({ fOmcOrderItem: omcOrderItemId, fMallOrder: orderId }),
      '验证码取消成功',
    );

  const checkOmcVerifyCode = (check: CodeCheck) =>
    submit(check.fOmcOrderItem, () => checkCode(check), '验证码校验成功');

  // With 40 ordered, '40.0' goes on at once and '2' asks first. '两箱' gives undefined and ends with
  // a toast, leaving the box open.
  function confirmBtnClick(line: DistributionOrderItem, entered: string) {
    const number = readQuantity(entered);
    if (number === undefined)
      return shortToast(entered.trim() === '' ? '到货量不能为空' : '请输入正确的数量');
    // The server gets text with two decimals, 40 as '40.00', while the comparison below uses the
    // number as it was read.
    const quantity = number.toFixed(2);
    // Holds `line` and `quantity` itself, so it still works from the question, when the box has
    // closed.
    const goOn = () => {
      if (orderStatus === toShip) void changeOrderStatus(line.omcOrderItemId, quantity);
      else void sendMsg(line, quantity);
    };
    if (number === orderedInPriceUnit(line)) return goOn();
    const question =
      orderStatus === toShip
        ? '您输入的出库量和下单量不一致, 是否继续操作出库?'
        : '您输入的到货量和下单量不一致, 是否继续验证?';
    // The question is opened from the closing callback, so it appears only once the box is gone.
    confirmModal.current?.closeModal(() =>
      Modal.alert('提示', question, [{ text: '取消' }, { text: '确定', onPress: goOn }]),
    );
  }

  // Shipping and arrival share the last branch. `kind` is not kept: on confirmation the state of
  // the tab decides which of the two is sent.
  function btnClick(line: DistributionOrderItem, kind: ActionKind) {
    if (kind === actions.cancelCode) void cancelVerifyCode(line);
    else if (kind === actions.checkCode) codeModal.current?.showModal(line);
    else confirmModal.current?.showModal(line);
  }

  const goToDetail = (line: DistributionOrderItem) =>
    history.push('DistributionDetail', { infoDetail: line, roleId: answer?.extDataMap?.roleId ?? '' });

  // The boxes stand once beside the list, not in the cells, so an open box doesn't vanish with a
  // row that is taken away.
  return (
    <>
      <RefreshList
        {...list}
        keyExtractor={line => String(line.omcOrderItemId)}
        item={row => <DistributionCell row={row} btnClick={btnClick} goToDetail={goToDetail} />}
      />
      <ConfirmModal ref={confirmModal} orderStatus={orderStatus} confirmBtnClick={confirmBtnClick} />
      <VerificationCodeModal ref={codeModal} maxLength={6} checkOmcVerifyCode={checkOmcVerifyCode} />
    </>
  );
}
