import type { Rule } from '../../../ui/form/useForm';
import type { ClassSelection, HeldCertificate, RequiredCertificate } from '../certificates';
import { characterRule } from './mistakes';

/** A certificate that the applicant has added. */
export interface OtherCertificate {
  /** Identifies the certificate while its picture uploads. */
  id: number;
  name: string;
  pic: string;
  /** The start of its last day, in milliseconds. */
  endTime?: number;
}

/** Marks a certificate that no class asks for. */
const otherType = 9;

/** What the last step adds to the application. Days are sent in seconds. */
export const certificateFieldsOf = (
  selections: readonly ClassSelection[],
  others: readonly OtherCertificate[],
  required: readonly RequiredCertificate[],
) => ({
  supplierQualificationBankExtParam: JSON.stringify(
    [...others.map(other => ({ ...other, type: otherType })), ...required].map(
      ({ type, name, pic, endTime = 0 }) => ({ type, name, pic, endTime: endTime / 1000 }),
    ),
  ),
  supplierQualificationClassParam: JSON.stringify(selections),
  class1Ids: selections.map(({ class1Id }) => class1Id).join(','),
});

/** The form's key for an added certificate. The key of a required one is its type. */
export const placeOfOther = (id: number) => `other ${id}`;

const gapRule = ({ name, pic, endTime }: HeldCertificate & { name: string }, place: string): Rule<string> => [
  !name || !pic || endTime === undefined,
  '请完善资质信息 ',
  place,
  'shown only',
];

/** From top to bottom, so that the first gap comes into view. */
export const certificateRules = (
  selections: readonly ClassSelection[],
  others: readonly OtherCertificate[],
  required: readonly RequiredCertificate[],
): Rule<string>[] => [
  [selections.length === 0, '请选择经营分类', 'classes', 'shown only'],
  ...required.map(certificate => gapRule(certificate, certificate.type)),
  ...others.map(certificate => gapRule(certificate, placeOfOther(certificate.id))),
  characterRule(certificateFieldsOf(selections, others, required)),
];
