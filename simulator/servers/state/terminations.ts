import { type Call, list, Refusal } from '../call';
import { supplierState } from '../World';
import { day } from './purchaseOrders';

interface AuditRow {
  auditStatus: number;
  auditStatusName: string;
  cityName: string;
  auditUserName: string;
  auditTime: number;
}

interface Termination {
  /** With several cities, a signed letter names those that the supplier leaves. */
  cities: { cityName: string; supplierId: number }[];
  /** Undefined until the supplier has applied. */
  rows?: AuditRow[];
  /** 1 applied, 2 under review, 3 the deposit is being paid back. */
  step: number;
  message: string;
}

const seconds = (date: Date) => date.getTime() / 1000;

const audit = (cityName: string, auditStatus: number, auditStatusName: string, daysAgo = 0): AuditRow => ({
  auditStatus,
  auditStatusName,
  cityName,
  auditUserName: daysAgo ? '李采购' : '',
  auditTime: daysAgo ? seconds(day(-daysAgo, 15, 20)) : 0,
});

const cities = ['北京', '上海', '成都', '黔东南苗族侗族自治州'].map((cityName, at) => ({
  cityName,
  supplierId: 7101 + at,
}));

const samples: Record<number, Partial<Termination>> = {
  7101: { cities },
  7201: { cities },
  // Refused, so the supplier can apply again.
  7203: { cities, rows: [audit('成都', 3, '已驳回', 3), audit('上海', 2, '已终止', 9)], step: 2 },
  7302: { step: 3, message: '您的保证金15000.00元将于2027-01-15退还至尾号为3725的结算账户。' },
  7501: {
    rows: [audit('广州', 1, '审批中'), audit('深圳', 3, '已驳回', 2), audit('珠海', 2, '已终止', 6)],
    step: 2,
  },
};

const terminations = supplierState(
  (supplierId): Termination => ({ cities: [], step: 1, message: '', ...samples[supplierId] }),
);

const isRejected = ({ rows = [] }: Termination) => rows.some(({ auditStatus }) => auditStatus === 3);

/**
 * The next step for a supplier that wants to leave: the application, its letter, or the progress of the last
 * one.
 */
export function quitApplyInfo(call: Call) {
  const termination = terminations(call);
  const { rows, message, step } = termination;
  const hasApplied = rows !== undefined || message !== '';
  if (hasApplied && !call.body.resetApply) {
    const tabs = [1, 2, 3].map(id => ({ id, activated: id === step }));
    return { jumpPage: 2, rows: rows ?? [], message, tabs, allowReApply: isRejected(termination) };
  }
  return {
    jumpPage: termination.cities.length > 1 ? 1 : 0,
    contractEndTime: seconds(day(190)),
    rows: termination.cities,
    quitTemplateUrl: `${call.origin}/documents/contract-termination.pdf`,
    cityQuitTemplateUrl: `${call.origin}/documents/city-exit.pdf`,
  };
}

export function applyQuit(call: Call) {
  const termination = terminations(call);
  const { applyPics, supplierIds, quitReason } = call.body;
  // Only this call wraps its message in JSON.
  const refuse = (msg: string) => new Refusal(JSON.stringify({ msg }));
  if (!quitReason || String(quitReason).length > 200) throw refuse('请填写退场原因');
  if (termination.rows?.some(({ auditStatus }) => auditStatus === 1)) throw refuse('您的退场申请正在审核中');
  const chosen = new Set(list(supplierIds).map(Number));
  const left = termination.cities.filter(({ supplierId }) => chosen.has(supplierId));
  if (termination.cities.length > 1 && (left.length === 0 || !applyPics))
    throw refuse('请上传已盖章的申请书');
  const names = left.length > 0 ? left.map(({ cityName }) => cityName) : ['全部城市'];
  termination.rows = names.map(name => audit(name, 1, '审批中'));
  termination.step = 2;
  termination.message = '';
  return null;
}
