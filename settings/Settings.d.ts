/** What one deployment of the app is set to. `settings/check.cjs` says how each value must look. */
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
  /** The page of the loan agreements; empty where there is none. */
  loanAgreementPage: string;
  /** Stands before the page addresses that usage reports carry. */
  webOrigin: string;
  /** Where usage events are sent. */
  collector: { production: string; stage: string };
  sentryDsn: { stage: string; prod: string };
  updateKeys: { ios: string; android: string };
  fingerprintAppKey: string;
  /** The remote folder of the older kit's pictures; empty to use those that come with the app. */
  staticImagePrefix: string;
  /** Pictures that the component library's cards show where a record brings none. */
  cardPictures: {
    /** Of goods and tools; also where a tool's own can't be loaded. */
    missing: string;
    /** Behind the reward of a task. */
    taskReward: string;
    targetReached: string;
    /** Behind the tips of a questionnaire. */
    questionTips: string;
  };
  /** The bold font of the cards' titles in pictures, by the name under which the native app carries it. */
  displayFont: string;
  /** The suppliers' service, where the server names no other number. */
  servicePhone: string;
  /** Reaches the head of the platform; shown as a text. */
  directLineMailbox: string;
  /** Whom drivers and suppliers turn to, at the end of a sent order list. */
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
