/*
 * Simulates how a supplier changes the bank account that it is paid to. `settlements` keeps a
 * mutable record for each supplier, seeded from `samples`, and the functions that take a call read
 * or alter it, apart from `findBranch`, which only looks in the bank table. A supplier either
 * submits a change, which then waits under review, or answers one that the platform prepared. Only
 * an agreed prepared change replaces `accounts`. Failed checks throw a `Refusal` before anything
 * is written.
 */
import { type Call, Refusal } from '../call';
import { supplierState } from '../World';

interface Branch {
  province: string;
  city: string;
  bankName: string;
  bankBranch: string;
}

interface Account extends Branch {
  bankNo: string;
  accountName: string;
  account: string;
  accountPic: string;
}

interface Change extends Account {
  cityId: number;
  changeLetterPic: string;
  changeApprovedPic: string;
}

interface Settlement {
  /** 0 the platform has prepared a change, 1 approved, 3 under review, 4 rejected. */
  approveStatus: number;
  payWay: number;
  /** The accounts by the ids of their cities. 0 is for all cities. */
  accounts: Map<number, Account>;
  change?: Change;
  rejectReason?: string;
  /** The platform's own change, which the supplier has still to answer. */
  prepared?: { account: Account; uT: number };
}

const branch = (province: string, city: string, bankName: string, bankBranch: string): Branch => ({
  province,
  city,
  bankName,
  bankBranch,
});

const branches: Record<string, Branch> = {
  '102100099996': branch('北京市', '北京市', '中国工商银行', '中国工商银行股份有限公司北京市新发地支行'),
  '103100000026': branch('北京市', '北京市', '中国农业银行', '中国农业银行股份有限公司北京丰台支行'),
  '308290003020': branch('上海市', '上海市', '招商银行', '招商银行股份有限公司上海江桥支行'),
  '301651000017': branch('四川省', '成都市', '交通银行', '交通银行成都彭州濛阳支行'),
};

export const cities = [
  { cityId: 0, cityName: '全国', supplierId: '' },
  { cityId: 1, cityName: '北京', supplierId: 7101 },
  { cityId: 2, cityName: '上海', supplierId: 7102 },
  { cityId: 35, cityName: '黔东南苗族侗族自治州', supplierId: 7103 },
];

const picture = `goods/${encodeURIComponent('证')}.svg`;

/**
 * `bankNo` must be a key of `branches`. With an unknown one the spread adds nothing, and the
 * branch fields would be missing without an error.
 */
function makeAccount(bankNo: string, accountName: string, account: string): Account {
  return { bankNo, ...branches[bankNo]!, accountName, account, accountPic: picture };
}

/**
 * The records of all suppliers share these account objects, so replace an account rather than
 * change its fields.
 */
const main = makeAccount('102100099996', '北京绿源蔬菜配送有限公司', '0200001009014493725');
const other = makeAccount('308290003020', '上海绿源蔬菜配送有限公司', '121908765410902');
const wanted = makeAccount('301651000017', '绿源（北京）农产品供应链管理有限公司', '511511010018000203415');

/** One account for each state. */
const samples: Record<number, Pick<Settlement, 'approveStatus' | 'payWay'>> = {
  7101: { approveStatus: 0, payWay: 5 },
  7201: { approveStatus: 1, payWay: 4 },
  7202: { approveStatus: 4, payWay: 2 },
  7203: { approveStatus: 3, payWay: 2 },
  7301: { approveStatus: 2, payWay: 5 },
  7501: { approveStatus: 6, payWay: 1 },
};

/**
 * Supplier 7202 starts with status 4, thus with a change and a reason but nothing prepared; 7101
 * starts with 0 and has only the prepared one. A supplier without a sample gets status 1 and
 * neither.
 */
const settlements = supplierState((supplierId): Settlement => {
  const sample = samples[supplierId] ?? { approveStatus: 1, payWay: 2 };
  const isRejected = [4, 6].includes(sample.approveStatus);
  const isChanging = isRejected || sample.approveStatus === 3;
  return {
    ...sample,
    accounts: new Map([
      [0, main],
      [2, other],
    ]),
    change: isChanging
      ? { ...wanted, cityId: 0, changeLetterPic: picture, changeApprovedPic: picture }
      : undefined,
    rejectReason: isRejected ? '结算信息变更函未加盖企业公章，请重新上传' : '',
    prepared: sample.approveStatus === 0 ? { account: wanted, uT: 1_797_984_000 } : undefined,
  };
});

const cityNameOf = (cityId: number) => cities.find(city => city.cityId === cityId)?.cityName;

/** The fields of the new account, under their names in the record. */
const renewed = (account?: Account) =>
  Object.fromEntries(Object.entries(account ?? {}).map(([name, value]) => [`${name}New`, value]));

/**
 * Without `selectedId` the answer holds the current account under its plain names and the new one
 * beside it with `New` added, such as `accountName` and `accountNameNew`. With it, only one
 * account is sent: 2 gives that city's own, while 1 falls back to the account for all cities.
 */
export function accountInfo(call: Call) {
  const { accounts, change, approveStatus, payWay, rejectReason } = settlements(call);
  const { selectedId } = call.body;
  // For a single city, only its account is sent.
  if (selectedId !== undefined) return accounts.get(Number(selectedId)) ?? accounts.get(0);
  const cityId = change?.cityId ?? 0;
  return {
    id: call.supplierId * 10,
    approveStatus,
    basicInfo: { nature: 3, balanceType: 1, ensureMoneyType: 2, payWay },
    cityId,
    cityIdName: cityNameOf(cityId),
    ...accounts.get(0),
    ...renewed(change),
    changeLetterPic: change?.changeLetterPic,
    changeApprovedPic: change?.changeApprovedPic,
    rejectReason,
  };
}

export const findBranch = ({ body }: Call): Branch | null => branches[String(body.bankNo)] ?? null;

export function submitChange(call: Call) {
  const settlement = settlements(call);
  const { cityId, bankNo, accountName, account, accountPic, changeLetterPic, changeApprovedPic } = call.body;
  const found = branches[String(bankNo)];
  // A successful submission sets 3, so a second one is refused while that status lasts.
  if ([3, 5].includes(settlement.approveStatus)) throw new Refusal('您有变更正在审核中，请勿重复提交');
  if (!found || found.bankBranch !== call.body.bankBranch) throw new Refusal('开户行信息与行号不一致');
  if (!accountName || !/^\d{8,30}$/.test(String(account))) throw new Refusal('账号格式不正确');
  if (!changeLetterPic) throw new Refusal('请上传结算信息变更函');
  // City 35 has no account of its own at the start, so the new holder is compared with that of
  // account 0.
  const before = settlement.accounts.get(Number(cityId)) ?? settlement.accounts.get(0);
  if (accountName !== before?.accountName && !changeApprovedPic)
    throw new Refusal('请上传企业名称变更核准通知书');
  const documents = { accountPic, changeLetterPic, changeApprovedPic };
  // The bank's data come from the table, not from the request. The accounts in use stay as they
  // are.
  settlement.change = { ...found, bankNo, accountName, account, ...documents, cityId: Number(cityId) };
  settlement.approveStatus = 3;
  return null;
}

/** A change that the platform has prepared; an empty list when there is none. */
export function preparedChange(call: Call) {
  const { prepared, accounts } = settlements(call);
  // Entry 0 is in every seeded map and in the one that `answerPrepared` makes. Keep it there, as
  // this line relies on it.
  const before = accounts.get(0)!;
  if (!prepared) return [];
  const { account, uT } = prepared;
  return [
    {
      modifyCityNames: '北京、上海、黔东南苗族侗族自治州',
      accountName: before.accountName,
      accountNameNew: account.accountName,
      accountBankNo: before.bankNo,
      accountBankNoNew: account.bankNo,
      accountBankName: before.bankBranch,
      accountBankNameNew: account.bankBranch,
      account: before.account,
      accountNew: account.account,
      bankName: before.bankName,
      bankNameNew: account.bankName,
      uT,
    },
  ];
}

export function answerPrepared(call: Call, isAgreed: boolean) {
  const settlement = settlements(call);
  const { prepared } = settlement;
  if (Number(call.body.fSupplier) !== call.supplierId) throw new Refusal('无权操作此供应商');
  if (!prepared) throw new Refusal('没有待确认的变更');
  if (isAgreed) {
    // The time ties the consent to the change that the supplier was shown. A supplier that
    // declines needs no matching time.
    if (Number(call.body.ut) !== prepared.uT) throw new Refusal('变更内容已更新，请重新确认');
    // The new map has no entry for city 2, so that city now falls back to the prepared account as
    // well.
    settlement.accounts = new Map([[0, prepared.account]]);
  }
  settlement.prepared = undefined;
  settlement.approveStatus = isAgreed ? 1 : 2;
  return null;
}
