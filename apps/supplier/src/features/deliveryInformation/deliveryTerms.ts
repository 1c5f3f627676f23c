import type { Rule } from '../../ui/form/useForm';
import type { DeliveryLimit, DeliveryTerms } from './api';

/** The events that show in the list what the user has saved or deleted. */
export const termsSaved = 'deliveryTermsSaved';
export const termsDeleted = 'deliveryTermsDeleted';

/** The terms as they are typed. */
export type Typed = Record<keyof DeliveryTerms, string>;
export type Field = keyof DeliveryTerms | 'warehouse';

/** The form's first values. A 0 becomes an empty field. */
export const typedOf = (entry: DeliveryLimit): Typed => {
  const text = (value: unknown) => (Number(value) === 0 ? '' : String(value));
  return {
    deliveryDuration: text(entry.deliveryDuration ?? 0),
    minimumNum: text(entry.minimumNum ?? 0),
    minimumUnit: entry.minimumUnit ?? '',
    minimumMoney: text(entry.minimumMoney ?? 0),
  };
};

export const termsOf = ({ minimumUnit, ...typed }: Typed): DeliveryTerms => ({
  deliveryDuration: Number(typed.deliveryDuration),
  minimumNum: Number(typed.minimumNum),
  minimumUnit,
  minimumMoney: Number(typed.minimumMoney),
});

/** Checks the number, not how it is written: 1.50 is 1.5, and 007 is 7. */
const reads = (text: string, pattern: RegExp) => text.trim() !== '' && pattern.test(String(Number(text)));
const isAmount = (text: string) => reads(text, /^\d+(\.\d{0,2})?$/);
const isDays = (text: string) => reads(text, /^[1-9]\d*$/);

export const messages = {
  warehouse: '请选择仓库',
  minimumUnit: '请填写单位,确认单位小于5个字',
  minimumNum: '请认真填写起送量,最多两位小数',
  minimumMoney: '请认真填写起送金额,最多两位小数',
  deliveryDuration: '送货时长为整数',
} satisfies Record<Field, string>;

export function rulesOf(warehouseName: string, typed: Typed): Rule<Field>[] {
  const { minimumUnit, minimumNum, minimumMoney, deliveryDuration } = typed;
  const broken: [Field, boolean][] = [
    ['warehouse', !warehouseName],
    ['minimumUnit', !minimumUnit || minimumUnit.length > 4],
    ['minimumNum', !isAmount(minimumNum)],
    ['minimumMoney', !isAmount(minimumMoney)],
    ['deliveryDuration', !isDays(deliveryDuration)],
  ];
  return broken.map(([field, isBroken]) => [isBroken, messages[field], field]);
}
