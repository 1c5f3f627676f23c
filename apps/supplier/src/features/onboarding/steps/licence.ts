/*
 * Holds the draft of the business licence and the legal person's document, judges it and builds
 * the two records that are sent. Changing the kind of document goes through withIdCardType, which
 * drops what was entered for the former kind. The rules check presence first, then the terms, then
 * the identity number, and last the characters of both records.
 */
import dayjs from 'dayjs';
import type { Rule } from '../../../ui/form/useForm';
import { validators } from '../../../ui/form/validators';
import { type IdCardType, idCardTypes } from './idCardTypes';
import { characterRule } from './mistakes';

/** 1: without an end. 0: between two days. */
export type Effective = 0 | 1;

/** Days as year, month and day joined by "-". */
export interface LicenceDraft {
  bizPic: string;
  bizName: string;
  bizCode: string;
  bizAddress: string;
  /** In units of 10,000 yuan. */
  registFunds: string;
  bizIsEffective: Effective;
  /**
   * Needed only for a fixed term, that is, when bizIsEffective is 0.
   */
  bizStartTime?: string;
  bizEndTime?: string;
  taxPic: string;
  /**
   * Must be an entry of idCardTypes itself, because the rules and withIdCardType compare it by
   * reference.
   */
  idCardConfig: IdCardType;
  idCardName: string;
  idCardNumber: string;
  idCardPositive: string;
  /**
   * Stays blank for a document with a single picture.
   */
  idNegative: string;
  idCardIsEffective: Effective;
  idCardStartTime?: string;
  idCardEndTime?: string;
}

/**
 * Most names are draft fields, but idCardTerm and bizTerm each stand for a pair of days, so one
 * mistake can point to the whole term.
 */
export type LicenceField =
  | 'bizPic'
  | 'bizName'
  | 'bizCode'
  | 'bizAddress'
  | 'registFunds'
  | 'taxPic'
  | 'idCardName'
  | 'idCardNumber'
  | 'idCardPositive'
  | 'idNegative'
  | 'idCardTerm'
  | 'bizTerm';

/** These fields are reset when another kind of document is chosen. */
const emptyDocument = {
  idCardName: '',
  idCardNumber: '',
  idCardPositive: '',
  idNegative: '',
  idCardIsEffective: 1,
  idCardStartTime: undefined,
  idCardEndTime: undefined,
} as const;

export const emptyLicence: LicenceDraft = {
  bizPic: '',
  bizName: '',
  bizCode: '',
  bizAddress: '',
  registFunds: '',
  bizIsEffective: 1,
  taxPic: '',
  idCardConfig: idCardTypes[0],
  ...emptyDocument,
};

/**
 * Choosing the same kind again returns the very same draft, so nothing typed is lost. Another kind
 * clears the person's fields and pictures but keeps the licence's.
 */
export const withIdCardType = (draft: LicenceDraft, type: IdCardType): LicenceDraft =>
  type === draft.idCardConfig ? draft : { ...draft, ...emptyDocument, idCardConfig: type };

/** The start of a day in Unix seconds; without a day, now. */
const secondsOf = (day?: string) => dayjs(day).unix();

/**
 * The capital goes out under two names. A missing start day is sent as the present moment in
 * bizStartTime but as a blank registrationDate.
 */
export const businessLicenseOf = (draft: LicenceDraft) => ({
  name: draft.bizName,
  registFunds: draft.registFunds,
  bizCode: draft.bizCode,
  bizAddress: draft.bizAddress,
  bizStartTime: secondsOf(draft.bizStartTime),
  bizEndTime: secondsOf(draft.bizEndTime),
  bizPic: draft.bizPic,
  bizIsEffective: draft.bizIsEffective,
  registeredCapital: draft.registFunds,
  registrationDate: draft.bizStartTime ?? '',
});

/**
 * Joins the pictures front first: "c" and "d" become "c;d", and "c" alone has no semicolon because
 * blanks are filtered out.
 */
export const legalPersonOf = (draft: LicenceDraft) => ({
  idCardType: draft.idCardConfig.value,
  idCardNumber: draft.idCardNumber,
  idCardPic: [draft.idCardPositive, draft.idNegative].filter(Boolean).join(';'),
  idCardIsEffective: draft.idCardIsEffective,
  idCardStartTime: secondsOf(draft.idCardStartTime),
  idCardEndTime: secondsOf(draft.idCardEndTime),
  idCardName: draft.idCardName,
});

const licenceNumberLength = 18;
/**
 * An unlimited term never lacks a day. A fixed one does as soon as either day is missing; their
 * order isn't compared.
 */
const lacksDay = (isEffective: Effective, ...days: (string | undefined)[]) =>
  isEffective === 0 && days.some(day => !day);

/**
 * The document decides the rules: two pictures get a message each, a single one gets a message
 * that names no side.
 */
const pictureRules = ({ idCardConfig, idCardPositive, idNegative }: LicenceDraft): Rule<LicenceField>[] =>
  idCardConfig.negative
    ? [
        [!idCardPositive, '请上传法人证件正面照', 'idCardPositive'],
        [!idNegative, '请上传法人证件反面照', 'idNegative'],
      ]
    : [[!idCardPositive, '请上传法人证件照', 'idCardPositive', 'shown only']];

export const termMistakes = {
  idCard: '固定有效期的法人证件类型, 需要选择起止有效期',
  biz: '固定有效期的营业执照, 需要选择起止有效期',
};

/**
 * The first broken rule is the one named. A blank identity number is caught early, while its
 * format is tested after the terms and only for the first kind in the list, so a passport number
 * such as "E123" passes.
 */
export const licenceRules = (draft: LicenceDraft): Rule<LicenceField>[] => [
  [!draft.bizPic, '请上传营业执照图片', 'bizPic'],
  [!draft.bizName, '公司名称不能为空', 'bizName'],
  [draft.bizCode.length !== licenceNumberLength, '执照编号不能为空且必须为18位', 'bizCode'],
  [!draft.bizAddress, '注册地址不能为空', 'bizAddress'],
  [!validators.pureDecimal(draft.registFunds), '请输入正确的注册资本', 'registFunds'],
  [!draft.taxPic, '请上传纳税人图片', 'taxPic'],
  [!draft.idCardName, '法人姓名不能为空', 'idCardName'],
  [!draft.idCardNumber, '证件号码不能为空', 'idCardNumber'],
  ...pictureRules(draft),
  [
    lacksDay(draft.idCardIsEffective, draft.idCardStartTime, draft.idCardEndTime),
    termMistakes.idCard,
    'idCardTerm',
  ],
  [lacksDay(draft.bizIsEffective, draft.bizStartTime, draft.bizEndTime), termMistakes.biz, 'bizTerm'],
  [
    draft.idCardConfig === idCardTypes[0] && !validators.correctIdCardNumber(draft.idCardNumber),
    '请输入正确的身份证号',
    'idCardNumber',
    'shown only',
  ],
  characterRule(businessLicenseOf(draft)),
  characterRule(legalPersonOf(draft)),
];

/** Whether the step's fields are filled in, even if the capital or the identity number has a wrong format. */
export const isLicenceComplete = (draft: LicenceDraft): boolean =>
  [
    draft.bizPic,
    draft.bizName,
    draft.bizAddress,
    draft.registFunds,
    draft.taxPic,
    draft.idCardName,
    draft.idCardNumber,
    draft.idCardPositive,
    draft.idCardConfig.negative ? draft.idNegative : 'none wanted',
  ].every(Boolean) &&
  draft.bizCode.length === licenceNumberLength &&
  !lacksDay(draft.idCardIsEffective, draft.idCardStartTime, draft.idCardEndTime) &&
  !lacksDay(draft.bizIsEffective, draft.bizStartTime, draft.bizEndTime);
