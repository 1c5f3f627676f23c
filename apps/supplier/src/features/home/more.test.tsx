/*
 * Presses entries of `More` by their text and compares the complete calls of `push`, `goBack` and
 * the click tracking with a table, so an unexpected extra call fails too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { tracking } from '../../core/usage/tracking';
import { More } from './More';

const history = { push: jest.fn(), goBack: jest.fn() } as unknown as jest.Mocked<History>;
const click = jest.spyOn(tracking, 'click').mockImplementation(() => {});
// The mocks live as long as the module. Without this, the calls of one row would also show up in
// the next.
beforeEach(() => jest.clearAllMocks());

const loan = { status: 3 };

// Each row holds the text, the arguments for `push`, those for `goBack`, and the tracked ids. 预约
// goes back with a tab index instead of pushing a screen, and 供应商罚款 tracks nothing.
test.each([
  ['直送', [['DistributionOrder', {}, 'SupplierNew']], [], ['n.4136.8197.0']],
  ['供应商罚款', [['SupplierPunish', {}, 'SupplierNew']], [], []],
  ['蓝镜', [['StarLens', {}, 'SupplierNew']], [], ['n.4101.8211.0']],
  ['泽链贷', [['AuditStatus', { supplierLoan: loan }]], [], ['n.4136.8344.0']],
  ['预约', [], [[{ tabIndex: 2, page: 1 }]], ['n.4136.8198.0']],
])('%s opens its screen or tab', (name, pushed, back, clicked) => {
  render(<More history={history} params={{ isShowZehengLoan: true, supplierLoan: loan }} />);
  fireEvent.press(screen.getByText(name));
  expect(history.push.mock.calls).toEqual(pushed);
  expect(history.goBack.mock.calls).toEqual(back);
  expect(click.mock.calls.flat()).toEqual(clicked);
});

test('the loan shows only where the platform offers it', () => {
  render(<More history={history} params={{}} />);
  expect(screen.queryByText('泽链贷')).toBeNull();
  expect(screen.getAllByRole('button', { name: /./ })).toHaveLength(11);
});
