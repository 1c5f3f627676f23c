/** The settings of a deployment. `settings/check.cjs` checks the format of each value. */
export interface Settings {
  production: ServerSettings;
  stage: ServerSettings;
  /** A development instance of the second API server. */
  devNodeServer: string;
  /** Serves the rich-text pages: agreements, policies, letters. */
  pageServer: string;
  /** The numbers of its pages. */
  richTextPages: {
    userAgreement: number;
    privacyPolicy: number;
    sdkList: number;
    loanConsent: number;
    walletAgreement: number;
    cancellationRules: number;
  };
  /** The web host of the platform's guides, letters and surveys. */
  webHost: string;
  /** The numbers of its guides to acceptance bills, by bank. */
  acceptanceGuides: { communications: number; china: number; merchants: number; pingAn: number };
  /** Letters as PDF files. */
  documents: { walletConsent: string; privacyPolicy: string };
  /** The suppliers' own web platform, where they handle their invoices; shown as a text. */
  supplierPlatform: string;
  /** The page of the loan agreements. Empty if there is none. */
  loanAgreementPage: string;
  /** The start of the page addresses in usage reports. */
  webOrigin: string;
  /** Where usage events are sent. */
  collector: { production: string; stage: string };
  sentryDsn: { stage: string; prod: string };
  updateKeys: { ios: string; android: string };
  fingerprintAppKey: string;
  /** The remote folder of the older kit's pictures. Empty to use the pictures in the app. */
  staticImagePrefix: string;
  /** The default pictures of the component library's cards. */
  cardPictures: {
    /** Shown when a picture of goods or tools is missing, or when a tool's picture can't be loaded. */
    missing: string;
    /** The background of a task's reward. */
    taskReward: string;
    targetReached: string;
    /** The background of a questionnaire's tips. */
    questionTips: string;
  };
  /** The native app's name for a bold font that some cards use. */
  displayFont: string;
  /** The suppliers' service. Used when the server sends no other number. */
  servicePhone: string;
  /** The address for messages to the head of the platform. Shown as text. */
  directLineMailbox: string;
  /** The contacts for drivers and suppliers at the end of an order list that is sent. */
  reportContacts: { phone: string; mailbox: string; wechat: string };
}

export interface ServerSettings {
  BASE_URL: string;
  NODE_SERVER: string;
  BASE_OSS_URL: string;
  IMAGE_URL: string;
  WALLET_URL: string;
  /** 100 secret texts of 11 characters that sign the requests. */
  SALTS: string[];
}
