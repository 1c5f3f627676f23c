/*
 * Holds the draft of the basic details, turns it into the record to store and judges both.
 * basicInfoOf comes first, because the rules need its joined city ids as well as the draft.
 * Completeness is a looser question than the rules: it asks for filled fields, not for right
 * formats.
 */
import type { Rule } from '../../../ui/form/useForm';
import { validators } from '../../../ui/form/validators';
import type { OnboardingCity } from '../api';
import type { BasicInfo } from '../EntryStore';
import { characterRule } from './mistakes';

export interface BasicInfoDraft {
  /**
   * Undefined until chosen. The checks compare with undefined, so a type of 0 would count as a
   * choice.
   */
  supplierType?: number;
  supplierTypeName: string;
  contractPerson: string;
  contractPhone: string;
  address: string;
  email: string;
  purchaserName: string;
  jobNumber: string;
  purchaserPhone: string;
}

/**
 * Places that a mistake can point to. The cities are kept outside the draft, and cityIds stands
 * for them here.
 */
export type BasicInfoField =
  'supplierType' | 'cityIds' | 'contractPerson' | 'contractPhone' | 'address' | 'email' | 'purchaserPhone';

export const emptyBasicInfo: BasicInfoDraft = {
  supplierTypeName: '',
  contractPerson: '',
  contractPhone: '',
  address: '',
  email: '',
  purchaserName: '',
  jobNumber: '',
  purchaserPhone: '',
};

/** The fields that the step stores. The purchaser is added once the server has confirmed that person. */
export const basicInfoOf = (
  { supplierType, contractPerson, contractPhone, address, email }: BasicInfoDraft,
  cities: readonly OnboardingCity[],
  passportPhone?: string,
) => ({
  supplierType,
  cityIds: cities.map(({ cityId }) => cityId).join(','),
  contractPerson,
  contractPhone,
  address,
  email,
  passportPhone,
});

/**
 * Counts characters, commas included. With six-digit ids, 36 cities give 36 × 6 + 35 = 251 and
 * pass; 37 give 258 and fail.
 */
const longestCityIds = 255;
/**
 * Wants at least two characters before the @, with no dot among them, and a single dot after it.
 */
const emailAddress = /^[A-Za-z0-9][A-Za-z0-9_-]+@[A-Za-z0-9]+\.[A-Za-z]{2,4}$/;
const isPhone = (text: string) => text.length === 11 && validators.pureDigital(text);

/**
 * The order decides which mistake is named first. The first two rules carry no field, since they
 * concern the record as a whole.
 */
export const basicInfoRules = (
  info: BasicInfo & { cityIds: string },
  { contractPerson, contractPhone, address, email, purchaserPhone }: BasicInfoDraft,
): Rule<BasicInfoField>[] => [
  [info.cityIds.length > longestCityIds, '选择城市过多, 请重新选择'],
  characterRule(info),
  [info.supplierType === undefined, '公司类型不能为空', 'supplierType'],
  [!info.cityIds, '意向城市不能为空', 'cityIds'],
  [!contractPerson, '联系人不能为空', 'contractPerson'],
  [!isPhone(contractPhone), '请填写正确的联系人电话', 'contractPhone'],
  [!address, '地址不能为空', 'address'],
  [email !== '' && !emailAddress.test(email), '请填写正确的邮箱', 'email'],
  [!isPhone(purchaserPhone), '请填写正确的对接人电话', 'purchaserPhone'],
];

/** Whether the step looks complete; the e-mail address may stay empty. */
export const isBasicInfoComplete = (draft: BasicInfoDraft, cities: readonly OnboardingCity[]): boolean =>
  draft.supplierType !== undefined &&
  cities.length > 0 &&
  (
    ['contractPerson', 'contractPhone', 'address', 'jobNumber', 'purchaserName', 'purchaserPhone'] as const
  ).every(field => draft[field] !== '');
