/*
 * Answers the calls behind a supplier's home page: banners, open tasks, loan status, weekly totals
 * and quality lights, plus the contract notice. The page is put together afresh on each call from
 * state that other modules keep, while the banners and weekly totals are set here. The contract
 * notice is the one piece of state held here: one call reads it and another clears it.
 */
import type { Call, Handlers } from '../call';
import { pendingBills } from '../state/bills';
import { lights } from '../state/lights';
import { loans } from '../state/loans';
import { allLines, day, purchaseOrders, waiting } from '../state/purchaseOrders';
import { preparedChange } from '../state/settlement';
import { dayText } from '../state/wireOrders';
import { supplierState } from '../World';

/** Whether the supplier must still agree to the new contract. Only suppliers of the second passport must. */
const contractNotice = supplierState(supplierId => ({ isFirstNotice: supplierId >= 7200 }));

/**
 * The name is encoded because it becomes part of a URL path. pic_name falls back to the plain
 * name, so only a banner that reports another name passes a fourth argument.
 */
const banner = (origin: string, name: string, pic_click: string, pic_name = name) => ({
  pic_src: `${origin}/images/banners/${encodeURIComponent(name)}.svg`,
  pic_click,
  pic_name,
});

/** Eight weeks, newest first. */
function weekTotals() {
  const totals = [186_420.5, 174_305.25, 181_960, 158_233.8, 149_870.6, 163_412.35, 151_208, 139_664.9];
  // Each week is compared with the next entry, the week before it: 186420.5 / 174305.25 - 1 gives
  // 0.0695. The last entry has no earlier week and gets '--', so the ratio is either a number or
  // text.
  return totals.map((def1, at) => ({
    weekStart: dayText(day(-7 * at)).slice(5),
    def1,
    circleRatio: at + 1 < totals.length ? Number((def1 / totals[at + 1]! - 1).toFixed(4)) : '--',
  }));
}

function pendingTasks(call: Call) {
  const open = allLines(purchaseOrders(call)).filter(waiting).length;
  return [
    { key: 'poi', value: open },
    { key: 'bill', value: pendingBills(call) },
    { key: 'contract', value: preparedChange(call).length },
  ];
}

/** The newest lights, as the pages of quality warnings list them. */
const lit = (call: Call, isRed: boolean, count: number) =>
  lights(call)
    .filter(light => light.isOn && (light.colour === 2) === isRed)
    .slice(0, count)
    .map(({ goods }) => ({ skuId: goods.id, skuName: goods.name }));

export const supplier: Handlers = {
  '/home/indexNew': call => ({
    picInfoList: [
      banner(
        call.origin,
        '年货节备货指南',
        `${call.origin}/richText/1000902`,
        '年货节备货指南|n.4101.8983.0',
      ),
      banner(call.origin, '供应商调研', 'survey'),
      banner(call.origin, '营销活动报名', 'promotion'),
      banner(call.origin, '致供应商的一封信', 'aLetter'),
      banner(call.origin, '物资开放业务', 'Material'),
      banner(call.origin, '泽链贷', 'zeliandai'),
    ],
    waitTaskList: pendingTasks(call),
    supplierLoan: { status: loans(call).status, resultRemark: loans(call).resultRemark },
    supplierStatistics: { statisticsData: weekTotals() },
    lightData: { yellow: lit(call, false, 2), red: lit(call, true, 1) },
    supplierId: call.supplierId,
  }),

  '/procurementorder/isFristNotice': call => ({ isFirstNotice: contractNotice(call).isFirstNotice }),

  '/procurementorder/noticeRead': call => {
    // Changes the supplier's stored object in place, so that a later isFristNotice call answers
    // false.
    contractNotice(call).isFirstNotice = false;
    return { code: 1 };
  },

  '/public/zehengShow': () => ({ ZEHENG_SHOW: 'yes' }),
};
