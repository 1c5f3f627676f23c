/*
 * Lets a supplier look up fines, confirm them, and appeal or take an appeal back. The fine's state
 * drives all of this: confirming and appealing need a waiting fine, and taking back needs one
 * under appeal. An appeal is stored on its fine, so the answers about both are read from the same
 * object. The `second` handlers show the same fines in another form, with the amounts from before
 * any appeal.
 */
import { type Call, type Handlers, list, page, Refusal } from '../call';
import { confirm, type Fine, type FineState, fines, seconds, sources } from '../state/fines';
import { timeText } from '../state/wireOrders';
import { isStored } from '../uploads';

const dayOfSeconds = 86_400;

/** `deductionStatus` and `itemStatus` by the fine's state. */
const codes: Record<FineState, [number, number]> = {
  waiting: [2, 1],
  appealing: [7, 1],
  revoked: [4, 5],
  reduced: [5, 5],
  upheld: [6, 5],
  confirmed: [2, 5],
};

/**
 * An empty source is turned into NaN on purpose: Number('') would be 0 and pick the first entry of
 * `sources`, while NaN finds nothing and gives an empty text.
 */
const record = (fine: Fine) => ({
  deductionNo: fine.no,
  fineId: fine.id,
  appealNo: fine.appeal?.no ?? null,
  deductionStatus: codes[fine.state][0],
  itemStatus: codes[fine.state][1],
  deductionMoney: fine.money,
  deductionNum: fine.points,
  sourceFromStr: sources[Number(fine.source || Number.NaN)] ?? '',
  typeName: fine.kind.name,
  groupId: fine.kind.groupId,
  groupName: fine.kind.groupName,
  skuName: fine.goods.name,
  globalWareName: fine.warehouse.name,
  cT: fine.createdAt,
  deductionDate: fine.happenedAt,
  appealDeadline: fine.deadline,
  appealCt: fine.appeal?.createdAt ?? null,
  creator: fine.source === '1' ? '系统' : '张丽（品控）',
  deductionDesc: fine.kind.reason,
  picPath: fine.pictures,
  approvalDate: fine.confirmedAt ?? null,
  gatherTypeStr: fine.source === '3' ? '保证金抵扣' : '',
  cityName: fine.warehouse.name.slice(0, 2),
});

/** 1 under review, 2 revoked, 3 reduced, 4 upheld. */
const appealStatus: Partial<Record<FineState, number>> = { appealing: 1, revoked: 2, reduced: 3, upheld: 4 };

function find(call: Call, field: 'deductionNo' | 'appealNo'): Fine {
  const number = call.body[field];
  // The `number &&` guard matters for appeals. Fines without one have an undefined appeal number,
  // which a request without a number would otherwise match.
  const fine = fines(call).find(
    ({ no, appeal }) => number && number === (field === 'appealNo' ? appeal?.no : no),
  );
  if (!fine) throw new Refusal(field === 'appealNo' ? '申诉单不存在' : '罚单不存在');
  return fine;
}

/**
 * Both confirming and appealing come through here, so neither works on a fine that is already
 * settled or under appeal.
 */
function findOpen(call: Call): Fine {
  const fine = find(call, 'deductionNo');
  if (fine.state !== 'waiting') throw new Refusal('罚单状态已变化，请刷新后重试');
  return fine;
}

export const supplier: Handlers = {
  '/deduction/query': call => {
    const { startTime, endTime, sourceFrom, deductionStatusList } = call.body;
    const statuses = list(deductionStatusList).map(Number);
    // The range reaches a full day past endTime, so fines made during the day that begins at
    // endTime are included. A status of 2 finds waiting and confirmed fines alike.
    const found = fines(call).filter(
      ({ createdAt, source, state }) =>
        createdAt >= startTime &&
        createdAt < endTime + dayOfSeconds &&
        (sourceFrom === '' || source === String(sourceFrom)) &&
        statuses.includes(codes[state][0]),
    );
    return page(found.map(record), call.body);
  },

  '/deduction/confirm': call => {
    confirm(findOpen(call));
    return null;
  },

  '/deduction/appeal/add': call => {
    const { appealReason, picPath, appealType, modifyMoney, deductionId } = call.body;
    const fine = findOpen(call);
    // The request names the fine by number and by id, and the two must agree.
    if (Number(deductionId) !== fine.id) throw new Refusal('罚单不存在');
    if (!appealReason || appealReason.length > 200) throw new Refusal('申诉原因有误');
    // Paths arrive as one text joined by semicolons. At most 15 are accepted, and each must be a
    // stored upload.
    const pictures = String(picPath).split(';');
    if (pictures.length > 15 || !pictures.every(isStored)) throw new Refusal('申诉凭证有误，请重新上传');
    // Type 2 asks for a lower amount. Any other value counts as 1, a request to revoke the fine.
    const type = Number(appealType) === 2 ? 2 : 1;
    if (type === 2 && Number(modifyMoney) > fine.money) throw new Refusal('调整金额不能大于罚款金额');
    // Nothing on the fine changes before this point, so a refused appeal leaves it waiting.
    fine.state = 'appealing';
    // The appeal number is the fine's with its first two characters replaced, so XX1042 gives
    // SS1042 and each is easy to trace to the other.
    fine.appeal = {
      no: `SS${fine.no.slice(2)}`,
      type,
      reason: appealReason,
      pictures: picPath,
      modifyMoney: Number(modifyMoney) || 0,
      createdAt: seconds(new Date()),
    };
    return null;
  },

  '/deduction/appeal/get': call => {
    const fine = find(call, 'appealNo');
    // The `!` holds because the fine was found by its appeal's number. The amounts after the
    // decision stay null until reviewedAt is set.
    const { type, reason, pictures, modifyMoney, createdAt, reviewedAt } = fine.appeal!;
    return {
      appealType: type,
      appealTypeName: type === 2 ? '调整扣款' : '撤销处罚',
      status: appealStatus[fine.state] ?? null,
      picPath: pictures,
      deductionNo: fine.no,
      beforeApprovalDeductionMoney: fine.formerMoney,
      beforeApprovalDeductionScore: fine.formerPoints,
      afterApprovalDeductionMoney: reviewedAt ? fine.money : null,
      afterApprovalDeductionScore: reviewedAt ? fine.points : null,
      createName: '王建国',
      cT: createdAt,
      appealReason: reason,
      approvalDate: reviewedAt ?? null,
      modifyMoney,
    };
  },

  '/deduction/appeal/revert': call => {
    const fine = find(call, 'appealNo');
    if (fine.state !== 'appealing') throw new Refusal('申诉已审核，不能撤销');
    // Clearing the appeal along with the state makes the fine open again, so it can be confirmed
    // or appealed anew.
    Object.assign(fine, { state: 'waiting', appeal: undefined });
    return null;
  },

  '/supplierFine/querySupplierDeductionMoney': call => moneyOf(between(call)),
};

/** The supplier's fines in a period. */
const between = (call: Call) =>
  fines(call).filter(
    ({ createdAt }) => createdAt >= Number(call.body.startTime) && createdAt <= Number(call.body.endTime),
  );

/**
 * Adds up the amounts from before any appeal. Rounding to two digits removes the remainders of
 * floating-point sums: 0.1 + 0.2 comes out as 0.3.
 */
const moneyOf = (found: Fine[]) =>
  Number(found.reduce((sum, { formerMoney }) => sum + formerMoney, 0).toFixed(2));

/**
 * Fines keep their times in Unix seconds, while Date needs milliseconds.
 */
const text = (unixSeconds: number) => timeText(new Date(unixSeconds * 1000));

/**
 * Some fields are filled only for certain kinds. A late delivery (type 1) gets an actual time 102
 * minutes after the appointment, matching timeLagStr. A quality fine (type 4) gets an inspection
 * text and, if its id is odd, counts as rejected.
 */
function breach(fine: Fine, { origin }: Call) {
  const { kind, state, happenedAt, appeal } = fine;
  const isLate = kind.type === 1;
  const isQuality = kind.type === 4;
  return {
    id: fine.id,
    deductionDateStr: text(happenedAt),
    globalWareName: fine.warehouse.name,
    typeName: kind.name,
    type: kind.type,
    deductionMoney: fine.formerMoney,
    deductionNum: fine.formerPoints,
    isAppeal: appeal ? 1 : 0,
    appealStatus: appealStatus[state] ?? 0,
    appealDeductionMoney: state === 'reduced' ? fine.money : null,
    deductionDesc: kind.reason,
    skuId: fine.goods.id,
    skuName: fine.goods.name,
    class1Name: '生鲜',
    class2Name: fine.goods.isWeight ? '蔬菜水果' : null,
    appointmentTime: isLate ? text(happenedAt) : null,
    actualTime: isLate ? text(happenedAt + 102 * 60) : null,
    timeLagStr: isLate ? '102分钟' : null,
    isReject: isQuality && fine.id % 2 ? 1 : 0,
    qualityDesc: isQuality ? '抽检20件，其中3件腐烂、1件有异味' : null,
    picPath: fine.pictures
      .split(';')
      .map(path => path && `${origin}/images/${encodeURIComponent(path)}`)
      .join(';'),
  };
}

/**
 * Both handlers use the same period, with both ends included, so the sum covers every page of the
 * list and not just the one shown.
 */
export const second: Handlers = {
  'GET /supplier/deduction': call => page(between(call), call.body).rows.map(fine => breach(fine, call)),
  'GET /supplier/deductionMoney': call => moneyOf(between(call)),
};
