/*
 * Handles a company's application to become a supplier: it hands out the choices for the form,
 * confirms the purchaser contact and checks the finished form. Each field has a rule in one table,
 * and check runs through that table, then the dates, then looks for unknown fields, throwing at
 * the first failure. Only an application that passes is remembered, by its licence number and per
 * World, so that a second one for the same licence is refused.
 */
import { type Call, Refusal } from '../call';
import type { PassportHandlers } from '../jsonApis';
import { purchaserContact } from '../purchaserContact';
import { classTree, license, requirement, supplierTypes } from '../state/classes';
import { isStored } from '../uploads';
import type { World } from '../World';

const cityNames =
  '北京 上海 成都 杭州 天津 广州 深圳 重庆 武汉 南京 苏州 西安 长沙 郑州 青岛 济南 合肥 福州 厦门 宁波 佛山 东莞 昆明 沈阳 大连 哈尔滨 长春 石家庄 太原 南昌 南宁 贵阳 兰州 海口 呼和浩特 乌鲁木齐 黔东南苗族侗族自治州 延边朝鲜族自治州 无锡 温州';
/**
 * The form sends cityId, not id: the first city has cityId 110100, the second 110200.
 */
const cities = cityNames.split(' ').map((name, at) => ({ id: at + 1, cityId: 110_100 + at * 100, name }));

/**
 * The body is passed along for rules that depend on other fields, such as the certificates, which
 * depend on the company type.
 */
type Check = (value: unknown, body: Call['body']) => boolean;

const isText: Check = value => typeof value === 'string' && value.trim() !== '';
const isPhone: Check = value => /^\d{11}$/.test(String(value));
const isDigits: Check = value => /^\d+$/.test(String(value));
/**
 * Strict on purpose for the date rules, which compare the flag with the number 0; '0' as text
 * fails.
 */
const isFlag: Check = value => value === 0 || value === 1;
const isPicture: Check = value => isStored(value);
/** A day in seconds. Larger numbers are milliseconds, which the app must not send. */
const isDay: Check = value => Number.isInteger(value) && Math.abs(Number(value)) < 10_000_000_000;

/**
 * Reads a list that was sent as JSON text. Broken JSON and anything but an array become an empty
 * list, so the calling rule decides whether empty is acceptable. The type of the entries is
 * assumed, not checked.
 */
function parsed<Entry>(value: unknown): Entry[] {
  try {
    const list = JSON.parse(String(value));
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

interface Selection {
  class1Id: number;
  class2Ids: string[];
}
/**
 * type may be a number or text, so it is compared in text form.
 */
interface Certificate {
  type: number | string;
  name: string;
  pic: string;
  endTime: number;
}

/**
 * Each second-level class must belong to the first-level class it was sent with; an unknown
 * first-level class fails as soon as it has any. class1Ids must name the same classes in the same
 * order, so choices 1 and 3 need '1,3'.
 */
const isClassChoice: Check = (value, body) => {
  const choice = parsed<Selection>(value);
  const isKnown = ({ class1Id, class2Ids }: Selection) =>
    class2Ids.every(id =>
      classTree.find(({ id: known }) => known === class1Id)?.class2List.some(two => String(two.id) === id),
    );
  return (
    choice.length > 0 &&
    choice.every(isKnown) &&
    body.class1Ids === choice.map(({ class1Id }) => class1Id).join(',')
  );
};

const areCertificates: Check = (value, body) => {
  const certificates = parsed<Certificate>(value);
  // An unknown company type would leave nothing wanted, but supplierType stands earlier in the
  // fields table, so check has refused it by then.
  const key = supplierTypes.find(({ id }) => id === body.supplierType)?.key;
  const wanted = parsed<Selection>(body.supplierQualificationClassParam)
    .flatMap(({ class2Ids }) => class2Ids)
    .flatMap(id => (key ? (license[id]?.[key] ?? []) : []));
  const isWhole = ({ name, pic, endTime }: Certificate) =>
    isText(name, body) && isStored(pic) && isDay(endTime, body);
  // Every certificate sent must be complete, and every type wanted for the chosen classes must be
  // among them. Extra certificates are allowed, and an empty list will do if nothing is wanted.
  return (
    certificates.every(isWhole) &&
    wanted.every(({ type }) => certificates.some(one => one.type === String(type)))
  );
};

/** Every field of an application, with its name and the check of its value. */
const fields: Record<string, [name: string, check: Check]> = {
  cityIds: [
    '意向城市',
    value =>
      String(value).length <= 255 &&
      String(value)
        .split(',')
        .every(id => cities.some(({ cityId }) => String(cityId) === id)),
  ],
  supplierType: ['公司类型', value => supplierTypes.some(({ id }) => id === value)],
  contractPerson: ['联系人', isText],
  contractPhone: ['联系电话', isPhone],
  address: ['地址', isText],
  email: ['邮箱', value => value === '' || /^\S+@\S+$/.test(String(value))],
  purchaserId: ['泽沃对接人', value => value === purchaserContact.id],
  purchaserPhone: ['对接人电话', value => value === purchaserContact.phone],
  name: ['公司名称', isText],
  registFunds: ['注册资本', value => Number.isFinite(Number(value)) && isText(value, {})],
  bizCode: ['执照编号', value => String(value).length === 18],
  bizAddress: ['注册地址', isText],
  bizPic: ['营业执照图片', isPicture],
  bizIsEffective: ['营业执照有效期', isFlag],
  idCardType: ['法人证件类型', value => [0, 1, 2, 3, 5, 6].includes(Number(value))],
  idCardNumber: ['法人证件号码', isText],
  idCardPic: ['法人证件图片', value => String(value).split(';').every(isStored)],
  idCardIsEffective: ['法人证件有效期', isFlag],
  taxPic: ['一般纳税人资格图片', isPicture],
  class1Ids: ['经营分类', isText],
  idCardName: ['法人姓名', isText],
  account: ['账户号码', isDigits],
  accountBankNo: ['开户行号', isDigits],
  accountBankName: ['账户名称', isText],
  accountBankUrl: ['开户许可证图片', isPicture],
  supplierQualificationClassParam: ['经营分类', isClassChoice],
  supplierQualificationBankExtParam: ['资质证件', areCertificates],
  passportPhone: ['通行证手机号', isPhone],
};

/** Sent only for a licence with a fixed term. */
const days: Record<string, 'idCardIsEffective' | 'bizIsEffective'> = {
  idCardEndTime: 'idCardIsEffective',
  idCardStartTime: 'idCardIsEffective',
  bizStartTime: 'bizIsEffective',
  bizEndTime: 'bizIsEffective',
};
/**
 * Fields let through without a rule, so that the search for unknown fields doesn't refuse them.
 */
const ofEveryBody = ['uniqueID', 'buildNumber', 'version', 'os', 'sign'];

function check(body: Call['body']) {
  for (const [field, [name, isRight]] of Object.entries(fields)) {
    // A missing field is refused just like a wrong one, so even an empty email must be sent.
    if (!(field in body) || !isRight(body[field], body)) throw new Refusal(`${name}有误，请检查后重新提交`);
  }
  for (const [field, term] of Object.entries(days)) {
    // The loop above has made sure that the flag is 0 or 1. With 0 both days must be there and
    // valid; with 1 they mustn't be sent at all, so bizIsEffective 1 together with bizEndTime is
    // refused.
    if (body[term] === 0 ? !isDay(body[field], body) : field in body) throw new Refusal('证件有效期有误');
  }
  const unknown = Object.keys(body).find(
    field => !(field in fields || field in days || ofEveryBody.includes(field)),
  );
  if (unknown) throw new Refusal(`未知字段 ${unknown}`);
}

/** The licences for which an application exists. */
const applied = new WeakMap<World, Set<string>>();

/** The calls of a company that isn't a supplier yet. */
export const passport: PassportHandlers = {
  'GET /cities': () => cities,
  'POST /supplier/types': ({ body }) =>
    body.status === 1 ? supplierTypes.map(({ id, value, desc }) => ({ id, value, desc })) : [],
  'GET /entry/getUserByCode': ({ body }) =>
    body.code === purchaserContact.code ? purchaserContact.name : '',
  'POST /entry/isAuthUser': ({ body }) => {
    // Name and phone must both match. The id is given out only then, and the application needs it
    // as purchaserId.
    const isAuthUser = body.name === purchaserContact.name && body.phone === purchaserContact.phone;
    return { isAuthUser, rows: isAuthUser ? { id: purchaserContact.id } : {} };
  },
  'GET /entry/class12': () => classTree,
  'GET /entry/qualificationConfig': () => ({ license, requirement }),
  'POST /entry': ({ world, body }) => {
    // Comes first, so that a faulty form doesn't use up its licence number.
    check(body);
    const known = applied.get(world) ?? new Set();
    if (known.has(body.bizCode)) throw new Refusal('该营业执照已提交入驻申请，请勿重复提交');
    // add returns the set itself, so this stores a new set or puts the existing one back.
    applied.set(world, known.add(body.bizCode));
    return null;
  },
};
