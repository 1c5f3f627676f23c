/*
 * Checks with a mocked `nodeRequest` which address and fields the bill operations hand over.
 */
import { billsNodeService } from './billsNodeService';
import { nodeRequest } from './clients';

jest.mock('./clients', () => ({ nodeRequest: jest.fn() }));

test('each operation sends the named fields and no others', () => {
  billsNodeService.billsDeductionConfirm('D1');
  // `token` isn't a field of the operation, so it must be missing from the data that is sent.
  const week = { startTime: '2026-12-01', endTime: '2026-12-07', pageSize: 20, pageNum: 1, token: 'no' };
  billsNodeService.getChargeReceiptsOfWeek(week);
  const { token: _token, ...data } = week;
  expect(jest.mocked(nodeRequest).mock.calls).toEqual([
    [{ url: '/bills/deduction/confirm', params: { deductionNo: 'D1' } }],
    [{ url: '/bills/getChargeReceiptsOfWeek', method: 'POST', data }],
  ]);
});
