/*
 * Answers the simulated supplier's calls about its account: sub-accounts, money, contacts, rules
 * and quotation periods. The handlers are looked up by path, and their result becomes the answer's
 * data, while a `Refusal` turns the request down. The sub-accounts are kept for each phone and
 * supplier, so additions and removals show in later lists. Most other answers are computed from
 * constants and the supplier's number, where certain numbers select special cases.
 */
import { type Call, type Handlers, list, Refusal } from '../call';
import { grantDownload } from '../personalData';
import { day } from '../state/purchaseOrders';
import { timeText } from '../state/wireOrders';
import { supplierState } from '../World';

/**
 * One row stands for one phone number in one city, so a person with three cities has three rows.
 */
interface SubAccount {
  id: number;
  cityId: number;
  cityName: string;
  phone: string;
  roleIdName: string;
  /** 1 is the company's main account. */
  accountType: number;
}

const roles = [
  { id: 1, value: '管理员' },
  { id: 2, value: '业务员' },
  { id: 3, value: '财务' },
  { id: 4, value: '仓库主管' },
];
/**
 * Ids are places plus one. `subAccounts` finds a city by `cityId - 1`, so the order matters.
 */
const cities = ['北京', '上海', '成都', '杭州', '黔东南苗族侗族自治州'].map((name, at) => ({
  id: at + 1,
  name,
}));

/**
 * Runs once for each world and supplier. Later calls get the same array, which is why the handlers
 * can change it in place.
 */
const subAccounts = supplierState((supplierId): SubAccount[] => {
  // Ids start at a hundred times the supplier's number: supplier 7301 has 730100 to 730105. The
  // row at place 1 gets the phone number 13912341037.
  const make = (
    at: number,
    cityId: number,
    role: number,
    phone = `1391234${1000 + at * 37}`,
  ): SubAccount => ({
    id: supplierId * 100 + at,
    cityId,
    cityName: cities[cityId - 1]!.name,
    phone,
    roleIdName: roles[role - 1]!.value,
    accountType: at === 0 ? 1 : 2,
  });
  // The main account comes first. The others take the roles 2, 3, 4, 2, 3, so none of them is an
  // administrator.
  return [
    make(0, 1, 1, supplierId < 7200 ? '13800000001' : '13900000000'),
    ...[2, 5, 3, 1, 4].map((city, at) => make(at + 1, city, 2 + (at % 3))),
  ];
});

/** Phone numbers that can't be added, with the answer of the passport server. */
const strangers: Record<string, [message: string, code: number]> = {
  '13900000011': ['该手机号未注册', 11],
  '13900000008': ['通行证不存在', 8],
  '13900000045': ['该手机号已在外部注册', 45],
};

function addAccount(call: Call) {
  const { phone, roleId, cityIds } = call.body;
  const role = roles.find(({ id }) => id === Number(roleId));
  // `list` accepts an array, JSON text or ids joined by commas, whose items may be texts, hence
  // the conversion. `[1,3]` and `1,3` both choose the first and third city; unknown ids are
  // ignored.
  const chosen = cities.filter(({ id }) => list(cityIds).map(Number).includes(id));
  if (!role || chosen.length === 0) throw new Refusal('请选择角色和城市');
  const rows = subAccounts(call);
  // The answer has a `ret` of its own.
  if (rows.some(row => row.phone === phone)) return { ret: 0, errMsg: '该手机号已是您的子账号' };
  for (const { id: cityId, name: cityName } of chosen) {
    // Computed anew in each round, because the row just added has the highest id. The list is
    // never empty here, since the main account can't be removed.
    const id = Math.max(...rows.map(row => row.id)) + 1;
    rows.push({ id, cityId, cityName, phone, roleIdName: role.value, accountType: 2 });
  }
  return { ret: 1 };
}

/**
 * Removes a single row, so the same phone number keeps its other cities.
 */
function removeAccount(call: Call) {
  const rows = subAccounts(call);
  const at = rows.findIndex(({ id }) => id === Number(call.body.id));
  if (at < 0 || rows[at]!.accountType === 1) throw new Refusal('该账号不能删除');
  rows.splice(at, 1);
  return '删除账号成功';
}

/**
 * The order decides the sign in `money`: the first two add to the deposit and the last two reduce
 * it.
 */
const movements = ['供应商转账', '货款抵扣', '罚款扣除', '保证金退还'];

/**
 * Supplier 7202 gets a wallet code without a balance, 7203 a wallet error, and 7301 an empty
 * deposit without movements; others get the usual amounts. The movement at place 2 reads
 * `-5624.80`, from 5000 + 2 × 312.4.
 */
function money({ supplierId }: Call) {
  return {
    supWalletMap: { 7202: { code: -10 }, 7203: { code: 2, error: '未开通' } }[supplierId] ?? {
      code: 1,
      balance: '12860.50',
    },
    supEnsureMoneyMap: {
      supEnsureMoney: 20_000,
      marginBalance: supplierId === 7301 ? 0 : 1_200_000.5,
      supEnsureMoneyList: Array.from({ length: supplierId === 7301 ? 0 : 24 }, (_, at) => ({
        typeStr: movements[at % 4],
        uTStr: timeText(day(-at * 9, 11, at)),
        amountStr: `${at % 4 > 1 ? '-' : '+'}${(5000 + at * 312.4).toFixed(2)}`,
      })),
    },
  };
}

/**
 * The dates are weekdays for type 1, numbers for type 2 and an empty list for type 0.
 */
const classes: [name: string, type: number, dates: string[]][] = [
  ['蔬菜', 1, ['周一', '周四']],
  ['水果', 1, ['周二']],
  ['米面粮油', 2, ['1', '15']],
  ['调味品及干货', 2, ['10']],
  ['冻品', 0, []],
];

/**
 * The place also gives the page number: the third rule opens `/richText/1000912`.
 */
const rules = ['供应商管理规则', '品质处罚规则', '关于规范供应商送货预约与仓库卸货流程的公示（2026年修订）'];

export const supplier: Handlers = {
  '/supplierRelative/querySupplierInfo': ({ supplierId }) => ({ status: supplierId === 7302 ? 4 : 1 }),
  '/supplierMoney/listInfo': money,
  '/feedback/getServicephone': () => '400-000-0002',
  '/supplierContract/supplierWaiter': () => ({ name: '李采购', phone: '13700006688' }),

  '/supplierAccountManage/withdrawPassportAccount': call => {
    // Refused before anything is cleared, so these suppliers stay signed in.
    if (call.supplierId < 7200) throw new Refusal('您的退场流程尚未完成，暂不能注销账号');
    // Signs the passport out of all sessions.
    call.world.sessions.clear();
    return '账号已注销';
  },
  '/supplierAccountManage/getDownloadSupplierInfoKey': ({ world }) => ({ url: grantDownload(world) }),
  '/supplierAccountManage/listPassportAccountPage': call => ({ rows: subAccounts(call) }),
  '/supplierAccountManage/removePassportAccount': removeAccount,
  '/supplierAccountManage/checkPassportPhone': ({ body }) => {
    const stranger = strangers[body.phone];
    // Spreads the pair into the message and the code of the refusal: 13900000011 is refused with
    // code 11.
    if (stranger) throw new Refusal(...stranger);
    return null;
  },
  '/supplierAccountManage/getPassprotAccountRole': () => roles,
  '/supplierAccountManage/getSupServeCitys': () => cities,
  '/supplierAccountManage/addPassportAccount': addAccount,

  '/message/msgRuleList': ({ origin }) =>
    rules.map((fileName, at) => ({ fileName, url: `${origin}/richText/${1_000_910 + at}` })),
  '/srmSupPrice/getSpClassPeriodInfo': () =>
    classes.map(([fClass1Str, priceConfigDateTypeInt, priceDateList], at) => ({
      fClass: at + 1,
      fClass1Str,
      priceConfigDateTypeInt,
      priceDateList,
      quoteEndTime: '18:00',
    })),
};
