import { nodeRequest } from '../../core/server/clients';
import type { Body } from '../../core/server/RequestSigner';

export interface OnboardingCity {
  id: number;
  /** What the application sends. */
  cityId: number;
  name: string;
}

export interface CompanyTypeOption {
  /** The application's `supplierType`. */
  id: number;
  value: string;
  desc?: string | null;
}

export interface BusinessClass {
  id: number | string;
  name: string;
  /** Its business line. */
  type?: string | null;
  class2List?: { id: number | string; name: string }[] | null;
}

export interface ClassRequirement {
  /** In units of 10,000 yuan. */
  registeredCapital: number;
  /** In months. */
  registrationTime: number;
}

export interface QualificationConfig {
  /** Second-level class → supplier type → the certificates that it must show. */
  license?: Record<string, Record<string, { type: number | string; name: string }[] | null> | null> | null;
  /** By first-level class. */
  requirement?: Record<string, ClassRequirement | null> | null;
}

export interface AuthorisedContact {
  isAuthUser?: boolean;
  rows?: { id: number };
}

const submitted = [
  ...['cityIds', 'supplierType', 'contractPerson', 'contractPhone', 'address', 'email'],
  ...['purchaserId', 'purchaserPhone', 'name', 'registFunds', 'bizCode', 'bizAddress', 'bizPic'],
  ...['bizIsEffective', 'idCardType', 'idCardNumber', 'idCardPic', 'idCardIsEffective', 'taxPic'],
  ...['class1Ids', 'idCardName', 'account', 'accountBankNo', 'accountBankName', 'accountBankUrl'],
  ...['supplierQualificationClassParam', 'supplierQualificationBankExtParam', 'passportPhone'],
];

/** What the server wants of an application. Days are sent only where a document's term is fixed. */
function submissionOf(application: Body): Body {
  const fields = [
    ...submitted,
    ...(application.idCardIsEffective === 0 ? ['idCardEndTime', 'idCardStartTime'] : []),
    ...(application.bizIsEffective === 0 ? ['bizStartTime', 'bizEndTime'] : []),
  ];
  return Object.fromEntries(fields.map(field => [field, application[field]]));
}

/** Calls of a company that has no supplier account yet: its passport speaks for it. */
export const entryNodeService = {
  getCityMap: () => nodeRequest<OnboardingCity[] | null>({ url: 'cities' }),

  /** The name of the platform's employee with this number. */
  getZelvoUserByCode: (code: string) =>
    nodeRequest<string | null>({ url: '/entry/getUserByCode', params: { code } }),

  checkIsAuthUser: ({ name, phone }: { name: string; phone: string }) =>
    nodeRequest<AuthorisedContact | null>({
      url: '/entry/isAuthUser',
      method: 'POST',
      data: { name, phone },
    }),

  fetchQualificationConfig: () =>
    nodeRequest<QualificationConfig | null>({ url: '/entry/qualificationConfig' }),

  fetchClass12: () => nodeRequest<BusinessClass[] | null>({ url: '/entry/class12' }),

  submitSupplierInfo: (application: Body) =>
    nodeRequest<unknown>({ url: '/entry', method: 'POST', data: submissionOf(application) }),
};

export const supplierNodeService = {
  getSupplierTypes: ({ status }: { status: number }) =>
    nodeRequest<CompanyTypeOption[] | null>({ url: '/supplier/types', method: 'POST', data: { status } }),
};
