/*
 * Holds the supplier application while the user goes through its steps, and sends it at the end.
 * Each step merges its part into the store with a sync method and clears it with a reset method.
 * The required certificates and the summary of classes are derived from the chosen classes, the
 * loaded rules and the supplier type, so they are never stored. Load the rules with
 * fetchClassification before relying on the required certificates; submission merges the parts
 * into one body, from which the service picks the fields to send.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { thisPage } from '../../core/server/telling';
import { type BusinessClass, entryNodeService, type OnboardingCity, type QualificationConfig } from './api';
import {
  type ClassSelection,
  type HeldCertificate,
  type RequiredCertificate,
  requiredBy,
  summaryOf,
  supplierTypeKeyOf,
} from './certificates';

/**
 * All fields are optional because the steps fill them in piece by piece.
 */
export interface BasicInfo {
  supplierType?: number;
  cityIds?: string;
  contractPerson?: string;
  contractPhone?: string;
  address?: string;
  email?: string;
  passportPhone?: string;
  purchaserId?: number;
  purchaserPhone?: string;
}

/** Days are Unix seconds. */
export interface BusinessLicense {
  name?: string;
  registFunds?: string;
  bizCode?: string;
  bizAddress?: string;
  bizStartTime?: number;
  bizEndTime?: number;
  bizPic?: string;
  bizIsEffective?: number;
  /** These two are also stored on their own, for the choice of classes. */
  registeredCapital?: string;
  registrationDate?: string;
}

export interface LegalPersonInfo {
  idCardType?: number;
  idCardNumber?: string;
  idCardPic?: string;
  idCardIsEffective?: number;
  idCardStartTime?: number;
  idCardEndTime?: number;
  idCardName?: string;
}

export interface AccountLicence {
  account?: string;
  accountBankName?: string;
  accountBankNo?: string;
  accountBankUrl?: string;
}

/** The certificates by type, and the texts that the last step sends. */
export type CertificateInfo = Record<string, HeldCertificate | string | undefined>;

/**
 * The cast is needed because the same record also holds plain texts. Call it with a certificate's
 * type only; 12 and '12' reach the same entry, as object keys are strings.
 */
const held = (info: CertificateInfo, type: number | string) => info[type] as HeldCertificate | undefined;

/** A company's application to become a supplier, from the first step to the last. */
export class EntryStore {
  basicInfo: BasicInfo = {};
  /**
   * Kept apart from basicInfo and not sent by submission; what is sent is the cityIds of
   * basicInfo.
   */
  selectedCities: OnboardingCity[] = [];
  businessLicense: BusinessLicense = {};
  taxpayerQualificationInfo: { taxPic?: string } = {};
  legalPersonInfo: LegalPersonInfo = {};
  registrationDate = '';
  /** In units of 10,000 yuan, as typed. */
  registeredCapital = '';
  establishAccountLicence: AccountLicence = {};
  businessClasses: BusinessClass[] = [];
  /**
   * Empty until fetchClassification has stored an answer; until then no class requires a
   * certificate.
   */
  qualificationConfig: QualificationConfig = {};
  classSelectionState: ClassSelection[] = [];
  certificateInfo: CertificateInfo = {};

  /**
   * With autoBind the methods keep their `this` when they are passed on as plain callbacks. The
   * getters become computed values and the methods actions.
   */
  constructor() {
    makeAutoObservable(
      this,
      {
        basicInfo: observableRef,
        selectedCities: observableRef,
        businessLicense: observableRef,
        taxpayerQualificationInfo: observableRef,
        legalPersonInfo: observableRef,
        establishAccountLicence: observableRef,
        businessClasses: observableRef,
        qualificationConfig: observableRef,
        classSelectionState: observableRef,
        certificateInfo: observableRef,
      },
      { autoBind: true },
    );
  }

  /**
   * For example, 7 gives 'wholesalers'. No type, or one outside the table such as 8, gives
   * undefined.
   */
  get supplierTypeKey(): string | undefined {
    return supplierTypeKeyOf(this.basicInfo.supplierType);
  }

  /** `undefined` for a type of supplier that the rules don't know. */
  get requiredQualifications(): RequiredCertificate[] | undefined {
    if (!this.supplierTypeKey) return undefined;
    // Lays what the user has supplied over each requirement. A type with nothing held yet stays as
    // type and name, because spreading undefined adds nothing.
    return requiredBy(this.classSelectionState, this.qualificationConfig, this.supplierTypeKey).map(
      certificate => ({ ...certificate, ...held(this.certificateInfo, certificate.type) }),
    );
  }

  get selectedClassString(): string {
    return summaryOf(this.classSelectionState);
  }

  /**
   * Merges field by field: fields missing from info stay, but one that is present with the value
   * undefined replaces the stored one.
   */
  syncBasicInfo(info: BasicInfo) {
    this.basicInfo = { ...this.basicInfo, ...info };
  }

  syncSelectedCities(cities: OnboardingCity[] = []) {
    this.selectedCities = cities;
  }

  resetBasicInfo() {
    this.basicInfo = {};
    this.selectedCities = [];
  }

  /**
   * The licence takes over every field given, even an empty one, while the two separate values
   * ignore empty ones. After '80' and then '', businessLicense.registeredCapital is '' but
   * this.registeredCapital is still '80'.
   */
  syncBusinessLicenseInfo(info: BusinessLicense) {
    this.businessLicense = { ...this.businessLicense, ...info };
    this.registrationDate = info.registrationDate || this.registrationDate;
    this.registeredCapital = info.registeredCapital || this.registeredCapital;
  }

  syncLegalPersonInfo(info: LegalPersonInfo) {
    this.legalPersonInfo = { ...this.legalPersonInfo, ...info };
  }

  /**
   * The capital goes to '0' and not to the empty string that a new store starts with.
   */
  resetBusinessLicense() {
    this.businessLicense = {};
    this.registrationDate = '';
    this.registeredCapital = '0';
  }

  resetLegalPersonInfo() {
    this.legalPersonInfo = {};
  }

  syncTaxpayerQualificationInfo(info: { taxPic?: string }) {
    this.taxpayerQualificationInfo = { ...this.taxpayerQualificationInfo, ...info };
  }

  resetTaxpayerQualificationInfo() {
    this.taxpayerQualificationInfo = {};
  }

  syncEstablishAccountLicence(info: AccountLicence) {
    this.establishAccountLicence = { ...this.establishAccountLicence, ...info };
  }

  resetEstablishAccountLicence() {
    this.establishAccountLicence = {};
  }

  /**
   * Replaces the whole choice but leaves certificateInfo alone, so a class that is dropped and
   * chosen again finds its pictures and days still there.
   */
  syncClassSelectionState(selections: ClassSelection[]) {
    this.classSelectionState = selections;
  }

  /**
   * Copies the certificate and the record instead of changing them in place. Merging the part
   * keeps the other half: a stored pic survives a call that brings just an endTime.
   */
  private holdCertificate(type: number | string, part: HeldCertificate) {
    const certificate = { ...held(this.certificateInfo, type), ...part };
    this.certificateInfo = { ...this.certificateInfo, [type]: certificate };
  }

  syncClassCertificatePic(type: number | string, pic: string) {
    this.holdCertificate(type, { pic });
  }

  syncClassCertificateEndTime(type: number | string, endTime: number) {
    this.holdCertificate(type, { endTime });
  }

  /**
   * Replaces whole entries: a certificate given here loses any pic or endTime that it doesn't
   * bring along, unlike in holdCertificate.
   */
  syncCertificateInfo(info: CertificateInfo) {
    this.certificateInfo = { ...this.certificateInfo, ...info };
  }

  /**
   * Clears the chosen classes too, as the required certificates are derived from them.
   */
  resetCertificateInfo() {
    this.certificateInfo = {};
    this.classSelectionState = [];
  }

  /**
   * Loads the classes and their requirements. If one request fails, neither is stored. If the user has left the
   * page, the answers are ignored: they could remove a certificate that is being filled in on the next one.
   */
  async fetchClassification(): Promise<void> {
    // Must be read before the requests start; read after the await, it would match the current
    // page every time.
    const page = thisPage();
    const answers = await Promise.all([
      entryNodeService.fetchClass12(),
      entryNodeService.fetchQualificationConfig(),
    ]);
    if (page === thisPage()) this.syncClassification(...answers);
  }

  /**
   * A separate action because code after an await no longer runs inside the calling one. Observers
   * see the new classes and rules together, and a null answer is stored as empty.
   */
  private syncClassification(classes: BusinessClass[] | null, config: QualificationConfig | null) {
    this.businessClasses = classes ?? [];
    this.qualificationConfig = config ?? {};
  }

  /** Sends the whole application. Throws when the request fails; the store keeps everything. */
  submission(): Promise<unknown> {
    // If two parts share a field name, the later one wins. submissionOf then picks its own fields,
    // so a certificate held under a type such as '12' isn't sent as it stands.
    return entryNodeService.submitSupplierInfo({
      ...this.basicInfo,
      ...this.businessLicense,
      ...this.taxpayerQualificationInfo,
      ...this.legalPersonInfo,
      ...this.establishAccountLicence,
      ...this.certificateInfo,
    });
  }

  /**
   * The loaded classes and rules stay, since they are the server's and not the applicant's.
   * ManageCategory can therefore show its columns at once next time.
   */
  reset() {
    this.resetBasicInfo();
    this.resetLegalPersonInfo();
    this.resetBusinessLicense();
    this.resetTaxpayerQualificationInfo();
    this.resetEstablishAccountLicence();
    this.resetCertificateInfo();
  }
}

/**
 * Makes useStore('entry') known to the type checker as this store.
 */
declare module '../../core/session/useStore' {
  interface Stores {
    entry: EntryStore;
  }
}
