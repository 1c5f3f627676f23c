/*
 * Checks four forms for the same promise: what is sent holds the last typed characters, even if
 * the button is pressed before React has drawn them. Each test first types something that is
 * drawn, then sends the rest together with the press through typeAndPress. A form that reads its
 * text from the last render would send the earlier value and fail. Two tests look at a callback's
 * arguments, two at the request itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { createRef, type ReactElement } from 'react';
import { answerServers } from './core/server/testing';
import { AddAccount } from './features/account/subAccounts/AddAccount';
import type { WaitBookingOrder } from './features/orders/booking/api';
import { WaitBookingList } from './features/orders/booking/WaitBookingList';
import { PriceModal, type PriceModalHandle } from './features/prices/PriceModal';
import {
  ServiceBillAppeal,
  type ServiceBillAppealHandle,
} from './features/receipts/service/ServiceBillAppeal';

jest.mock('./core/server/postMethod');
jest.mock('./core/server/clients');
jest.mock('./core/usage/tracking', () => ({ tracking: { click() {}, page() {} } }));

const draw = (content: ReactElement) => render(<PortalHost>{content}</PortalHost>);
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);

/** A busy phone delivers all waiting events at once, and React renders only after the last one. */
async function typeAndPress(keys: [field: string, text: string][], button: string) {
  // One act around all events holds back rendering until the last of them, so the press runs with
  // the handlers of the render before the typing. An act for each event would draw in between and
  // hide the case.
  act(() => {
    for (const key of keys) type(...key);
    fireEvent.press(screen.getByText(button));
  });
  // Gives the promises that the press started time to finish.
  await act(async () => {});
}

describe('a tap right after the last typed characters sends them too:', () => {
  // No test moves the clock on, so text held back by a timer would be missing from what is sent.
  beforeEach(() => jest.useFakeTimers());

  // Fractions are cut off, not rounded: 1250.5 becomes 1250, where rounding would give 1251.
  test.each([
    ['1250.5', '1250'],
    ['12.345', '12'],
  ])('an amount of %s', async (typed, amount) => {
    const reserve = jest.fn();
    const line = { fProcurementOrder: 1, fProcurementItem: 11, skuName: '番茄', bookingWeight: 2000 };
    const answer = [{ fProcurementOrder: 1, procurementOrderItemList: [line] }] as WaitBookingOrder[];
    // Stands for a load that has finished, so the order can be opened and its line ticked at once.
    const asked = {
      answer,
      isWaiting: false,
      hasFailed: false,
      loads: 0,
      reload: async () => {},
      change() {},
    };
    draw(<WaitBookingList asked={asked} reserve={reserve} />);
    fireEvent.press(screen.getByText('订单ID 1'));
    fireEvent.press(screen.getByRole('checkbox', { name: '番茄' }));
    const field = '番茄未预约量';
    // The first character is drawn on its own, so a stale form would have '1' to send.
    type(field, typed.slice(0, 1));
    // Grows the text as a keyboard does: '12.345' gives '1', '12', '12.' and so on. The first is
    // already typed, so the burst starts from the second.
    const keys = [...typed].map((_, at): [string, string] => [field, typed.slice(0, at + 1)]);
    await typeAndPress(keys.slice(1), '预约');
    // The nested arrays must match in length too, so this also proves that the press reserved
    // exactly once.
    expect(reserve.mock.calls).toMatchObject([[{ skuList: [{ amount }] }]]);
    // The field must show the same whole amount that was sent.
    expect(screen.getByLabelText(field)).toHaveProp('value', amount);
  });

  test('a price', async () => {
    const submit = jest.fn(async () => true);
    const sheet = createRef<PriceModalHandle>();
    const quoting = { submitQuotation: submit, showGoods: async () => {}, isBidOver: () => false };
    draw(<PriceModal ref={sheet} {...quoting} />);
    act(() => sheet.current!.showModal({ supplierContentId: 1 } as never));
    // Drawn before the burst: 12 is what a stale form would submit in place of 120.
    type('裸价', '12');
    await typeAndPress([['裸价', '120']], '提交');
    expect(submit.mock.calls).toMatchObject([[{ basePrice: '120' }]]);
  });

  test("a colleague's number, pasted with blanks", async () => {
    const path = '/supplierAccountManage/checkPassportPhone';
    const calls = answerServers({ [path]: null });
    draw(<AddAccount history={{ push() {} } as unknown as History} params={{}} />);
    const field = '请输入你要添加的手机号';
    // A complete number is drawn first, so a stale form would pass as valid and ask about the
    // wrong phone. The burst then deletes a digit and pastes another number, whose blanks must be
    // gone from the request.
    type(field, '13800000001');
    await typeAndPress(
      [
        [field, '1380000000'],
        [field, '138 0000 0002'],
      ],
      '下一步',
    );
    expect(calls).toEqual([{ path, phone: '13800000002' }]);
  });

  test('a loss, with the reason for it', async () => {
    const path = '/bills/chargeReceipts/appeal';
    const calls = answerServers({ [path]: null });
    const sheet = createRef<ServiceBillAppealHandle>();
    draw(<ServiceBillAppeal ref={sheet} callback={() => {}} />);
    act(() => sheet.current!.showModal({ bmsItemId: 1 }));
    type('报损数量', '12');
    // Two fields change within one burst, and neither change may undo the other; the reason has
    // not been drawn at all when the button is pressed.
    await typeAndPress(
      [
        ['报损数量', '120'],
        ['备注', '少'],
      ],
      '提交',
    );
    expect(calls).toEqual([{ path, bmsItemId: 1, adjustQuality: '120', adjustReason: '少' }]);
  });
});
