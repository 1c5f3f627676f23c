import { shortToast } from '@zv/toasts';
import { nodeRequest, type RequestRecord, type TransportFailure } from '../../core/server/clients';
import { sessionToken } from '../../core/server/commonFields';
import type { ApiEnvelope } from '../../core/server/envelope';
import type { Body } from '../../core/server/RequestSigner';
import { saysExpired } from '../../core/server/refusals';
import { signIn } from './signIn';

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

interface CertificateKind {
  type: number | string;
  name: string;
}

export interface QualificationConfig {
  /** Second-level class → supplier type → the certificates that it must show. */
  license?: Record<string, Record<string, CertificateKind[] | null> | null> | null;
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

/** Picks the fields that the server expects. Days are sent only for documents with a fixed term. */
function submissionOf(application: Body): Body {
  const fields = [
    ...submitted,
    ...(application.idCardIsEffective === 0 ? ['idCardEndTime', 'idCardStartTime'] : []),
    ...(application.bizIsEffective === 0 ? ['bizStartTime', 'bizEndTime'] : []),
  ];
  return Object.fromEntries(fields.map(field => [field, application[field]]));
}

/** Whether a call failed because the applicant's passport has expired. Its login is already open then. */
export function isSignedOut(failure: unknown): boolean {
  const { isStranger, error } = (failure ?? {}) as Partial<TransportFailure & ApiEnvelope>;
  return !sessionToken() && (isStranger || saysExpired(error));
}

/** Calls with the applicant's passport. If it has expired, the login opens over the form. */
async function request<Answer>(record: RequestRecord): Promise<Answer> {
  const askedAt = performance.now();
  try {
    return await nodeRequest<Answer>(record);
  } catch (failure) {
    if (isSignedOut(failure)) {
      // The form stays open, also when the user closes the login.
      signIn(askedAt).then(
        () => shortToast('登录成功，请再试一次'),
        () => {},
      );
    }
    throw failure;
  }
}

/** Calls of a company that has no supplier account yet. The server knows it by the passport. */
export const entryNodeService = {
  getCityMap: () => request<OnboardingCity[] | null>({ url: 'cities' }),

  /** The name of the platform's employee with this number. */
  getZelvoUserByCode: (code: string) =>
    request<string | null>({ url: '/entry/getUserByCode', params: { code } }),

  checkIsAuthUser: ({ name, phone }: { name: string; phone: string }) =>
    request<AuthorisedContact | null>({
      url: '/entry/isAuthUser',
      method: 'POST',
      data: { name, phone },
    }),

  fetchQualificationConfig: () => request<QualificationConfig | null>({ url: '/entry/qualificationConfig' }),

  fetchClass12: () => request<BusinessClass[] | null>({ url: '/entry/class12' }),

  submitSupplierInfo: (application: Body) =>
    request<unknown>({ url: '/entry', method: 'POST', data: submissionOf(application) }),
};

export const supplierNodeService = {
  getSupplierTypes: ({ status }: { status: number }) =>
    request<CompanyTypeOption[] | null>({ url: '/supplier/types', method: 'POST', data: { status } }),
};
