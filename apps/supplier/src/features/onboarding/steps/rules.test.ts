/*
 * Checks the rules and the sent records of the four steps without rendering a screen. Steps 1 to 3
 * start from a draft with many mistakes and repair it bit by bit, which pins down the order in
 * which mistakes are named. Step 4 uses a table of cases, and the remaining tests cover the
 * conversion of days, pictures and certificates.
 */
import dayjs from 'dayjs';
import type { Rule } from '../../../ui/form/useForm';
import { type BasicInfoDraft, basicInfoOf, basicInfoRules, emptyBasicInfo } from './basicInfo';
import { certificateFieldsOf, certificateRules } from './certificates';
import { idCardTypes } from './idCardTypes';
import {
  businessLicenseOf,
  emptyLicence,
  type LicenceDraft,
  legalPersonOf,
  licenceRules,
  withIdCardType,
} from './licence';
import { accountRules } from './OpeningPremit';

/**
 * Gives the message of the first broken rule, or undefined when none is broken, so the order of
 * the rules is part of what is tested.
 */
const first = (rules: readonly Rule<never>[] | readonly Rule<string>[]) =>
  rules.find(([isBroken]) => isBroken)?.[1];

/** Applies the parts one after another, and gives the first mistake after each. */
function mistakesOnTheWay<Draft>(
  start: Draft,
  judge: (draft: Draft) => string | undefined,
  parts: Partial<Draft>[],
) {
  // Carried from one part to the next, so the results depend on the order of the parts. There is
  // one result more than there are parts, because the start is judged too.
  let draft = start;
  return [
    judge(draft),
    ...parts.map(part => {
      draft = { ...draft, ...part };
      return judge(draft);
    }),
  ];
}

/**
 * Each id has six digits, which makes the joined length easy to count against the limit of 255.
 */
const cities = (count: number) =>
  Array.from({ length: count }, (_, id) => ({ id, cityId: 110_100 + id, name: '北京' }));

test('step 1 names the first mistake: too many cities, then emoji, then the rows', () => {
  // The number of cities travels inside the draft so that a part can change it; it is taken out
  // again before the rules see the draft.
  const judge = ({ chosen, ...draft }: BasicInfoDraft & { chosen: number }) =>
    first(basicInfoRules(basicInfoOf(draft, cities(chosen)), draft));
  // Too many cities and an emoji are both present at the start, which shows that the cities are
  // named first. Setting chosen to 0 then uncovers the emoji.
  const start = { ...emptyBasicInfo, address: '新发地🍅', chosen: 37 };
  // The full-width phone number has the right length of 11 but still fails, so length alone isn't
  // enough. The blank e-mail address in the last part passes.
  expect(
    mistakesOnTheWay(start, judge, [
      { chosen: 0 },
      { address: '' },
      { supplierType: 7 },
      { chosen: 36 },
      { contractPerson: '王芳' },
      { contractPhone: '１３９００００１２３４' },
      { contractPhone: '13900001234' },
      { address: '新发地', email: 'fang.wang@zelvo.com' },
      { email: 'fang_wang@zelvo.com.cn' },
      { email: 'fang-wang@zelvo.com' },
      { email: '', purchaserPhone: '13911112222' },
    ]),
  ).toEqual([
    '选择城市过多, 请重新选择',
    '输入包含非法字符',
    '公司类型不能为空',
    '意向城市不能为空',
    '联系人不能为空',
    '请填写正确的联系人电话',
    '请填写正确的联系人电话',
    '地址不能为空',
    '请填写正确的邮箱',
    '请填写正确的邮箱',
    '请填写正确的对接人电话',
    undefined,
  ]);
});

const judgeLicence = (draft: LicenceDraft) => first(licenceRules(draft));

test('step 2 names the first mistake, the document’s term before the licence’s', () => {
  // Both terms are fixed and have no days, so both term rules are broken until their days arrive
  // near the end.
  const start: LicenceDraft = { ...emptyLicence, bizIsEffective: 0, idCardIsEffective: 0 };
  // The emoji in bizName stays unnamed until each other mistake is gone, as the character rules
  // come last. The first bizCode has 17 characters and fails; the second adds one and passes.
  expect(
    mistakesOnTheWay(start, judgeLicence, [
      { bizPic: 'a' },
      { bizName: '鲜达🍅' },
      { bizCode: '91110106MA01ABCD2' },
      { bizCode: '91110106MA01ABCD2X' },
      { bizAddress: '北京' },
      { registFunds: '12.' },
      { registFunds: '-5' },
      { taxPic: 'b' },
      { idCardName: '王芳' },
      { idCardNumber: 'E123' },
      { idCardPositive: 'c' },
      { idNegative: 'd' },
      { idCardStartTime: '2020-3-5', idCardEndTime: '2019-1-1' },
      { bizStartTime: '2020-3-5', bizEndTime: '2030-3-5' },
      { idCardNumber: '11010619800101123x' },
      { bizName: '鲜达' },
    ]),
  ).toEqual([
    '请上传营业执照图片',
    '公司名称不能为空',
    '执照编号不能为空且必须为18位',
    '执照编号不能为空且必须为18位',
    '注册地址不能为空',
    '请输入正确的注册资本',
    '请输入正确的注册资本',
    '请上传纳税人图片',
    '法人姓名不能为空',
    '证件号码不能为空',
    '请上传法人证件正面照',
    '请上传法人证件反面照',
    '固定有效期的法人证件类型, 需要选择起止有效期',
    '固定有效期的营业执照, 需要选择起止有效期',
    '请输入正确的身份证号',
    '输入包含非法字符',
    undefined,
  ]);
});

test('choosing another kind of document clears its fields, choosing the same kind keeps them', () => {
  const filled = {
    ...emptyLicence,
    bizPic: 'a',
    idCardName: '王芳',
    idCardPositive: 'c',
    idNegative: 'd',
    idCardStartTime: '2020-3-5',
  };
  // toBe asks for the same object, not merely an equal one.
  expect(withIdCardType(filled, idCardTypes[0])).toBe(filled);
  const passport = withIdCardType(filled, idCardTypes[1]!);
  // The licence's picture survives, while the name, both pictures and the start day are back to
  // their empty values.
  expect(passport).toEqual({ ...emptyLicence, bizPic: 'a', idCardConfig: idCardTypes[1] });
  // A passport has no second side, so the message for a single picture must be among the rules.
  expect(licenceRules(passport).map(([, message]) => message)).toContain('请上传法人证件照');
});

test('days are sent as the seconds of their local midnight, pictures joined', () => {
  // Months count from 0 in Date, so 2 is March. The local constructor matches how the draft's days
  // are read, and the test holds in any time zone.
  const seconds = (year: number) => new Date(year, 2, 5).getTime() / 1000;
  const draft: LicenceDraft = {
    ...emptyLicence,
    bizName: '鲜达',
    bizCode: '91110106MA01ABCD2X',
    bizAddress: '新发地',
    registFunds: '80',
    bizStartTime: '2020-3-5',
    bizEndTime: '2040-3-5',
    idCardName: '王芳',
    idCardNumber: 'E123',
    idCardPositive: 'c',
    idCardStartTime: '2015-3-5',
    idCardEndTime: '2035-3-5',
  };
  expect(businessLicenseOf(draft)).toMatchObject({
    name: '鲜达',
    bizCode: '91110106MA01ABCD2X',
    bizAddress: '新发地',
    registFunds: '80',
    bizStartTime: seconds(2020),
    bizEndTime: seconds(2040),
    registeredCapital: '80',
    registrationDate: '2020-3-5',
  });
  expect(legalPersonOf(draft)).toMatchObject({
    idCardName: '王芳',
    idCardNumber: 'E123',
    idCardStartTime: seconds(2015),
    idCardEndTime: seconds(2035),
  });
  // Only this field of the empty draft is compared, since its times would be the present moment.
  expect(businessLicenseOf(emptyLicence).registrationDate).toBe('');
  expect([legalPersonOf(draft).idCardPic, legalPersonOf({ ...draft, idNegative: 'd' }).idCardPic]).toEqual([
    'c',
    'c;d',
  ]);
});

test('step 3 wants digits, however many zeros they begin with', () => {
  // The bank number "0" counts as digits from the start, so no expected message concerns it.
  const start = { account: '', accountBankName: '', accountBankNo: '0', accountBankUrl: '' };
  // The name with the emoji is accepted by its own rule, and the emoji surfaces only after "00622"
  // has repaired the account number.
  expect(
    mistakesOnTheWay(start, draft => first(accountRules(draft)), [
      { accountBankUrl: 'a' },
      { accountBankName: '鲜达🍅' },
      { account: '6222-0000' },
      { account: '00622' },
      { accountBankName: '鲜达' },
    ]),
  ).toEqual([
    '请上传开户许可证',
    '账户名称不能为空',
    '请输入正确的账户号码',
    '请输入正确的账户号码',
    '输入包含非法字符',
    undefined,
  ]);
});

const selections = [{ class1Id: 1, class1Name: '蔬菜', class2Ids: ['101'] }];
/**
 * A day before 1970 gives a negative number of milliseconds. It must still count as filled in,
 * because the rule looks for undefined rather than for a positive value.
 */
const endTime = dayjs('1960-01-01').valueOf();

// Each row holds a title, the chosen classes, the added certificates, the required ones and the
// expected message, with undefined for no mistake.
test.each([
  ['no class', [], [], [], '请选择经营分类'],
  ['classes that ask for nothing', selections, [], [], undefined],
  [
    'a certificate without a picture',
    selections,
    [],
    [{ type: '1', name: '许可证', endTime }],
    '请完善资质信息 ',
  ],
  [
    'an added one without a name',
    selections,
    [{ id: 1, name: '', pic: 'a', endTime }],
    [],
    '请完善资质信息 ',
  ],
  ['a pictograph', selections, [{ id: 1, name: '🍅', pic: 'a', endTime }], [], '输入包含非法字符'],
  ['a last day long ago', selections, [{ id: 1, name: '证', pic: 'a', endTime }], [], undefined],
])('step 4 with %s', (_what, chosen, others, required, mistake) => {
  expect(first(certificateRules(chosen, others, required))).toBe(mistake);
});

test('the first certificate on the page that lacks something comes into view', () => {
  // The first certificate is whole and the second lacks its picture, so the search has to pass
  // over one good entry.
  const [whole, gap] = ['1', '2'].map(type => ({
    type,
    name: '许可证',
    pic: type === '1' ? 'a' : '',
    endTime,
  }));
  // The added certificate is broken as well, but the required ones stand before it, so the place
  // found is "2" and not "other 1".
  const rules = certificateRules(selections, [{ id: 1, name: '', pic: '' }], [whole!, gap!]);
  expect(rules.find(([isBroken]) => isBroken)?.[2]).toBe('2');
});

test('added certificates are sent first, their type as a number', () => {
  // The added certificate's id is left out of what is sent. Its type is the number 9, whereas a
  // required type stays the string it was.
  const fields = certificateFieldsOf(
    selections,
    [{ id: 4, name: '荣誉证书', pic: 'a', endTime }],
    [{ type: '3', name: '许可证', pic: 'b', endTime }],
  );
  expect(JSON.parse(fields.supplierQualificationBankExtParam)).toEqual([
    { type: 9, name: '荣誉证书', pic: 'a', endTime: endTime / 1000 },
    { type: '3', name: '许可证', pic: 'b', endTime: endTime / 1000 },
  ]);
  expect(fields.class1Ids).toBe('1');
});
