// Writes settings/simulator.json: sample values of the form that the real ones have.
import { writeFileSync } from 'node:fs';

/**
 * Has no slash at its end, because the paths below are appended to it directly.
 */
const origin = 'http://localhost:5173';
/**
 * `path` is empty or starts with a slash. Each salt has the 11 characters that `check.cjs`
 * demands: letter P and place 7 give `Salt-P-0007`. `IMAGE_URL` must keep its final slash for the
 * same reason.
 */
const environment = (letter, path) => ({
  BASE_URL: `${origin}${path}/sapp`,
  NODE_SERVER: `${origin}${path}/node`,
  BASE_OSS_URL: `${origin}${path}/oss`,
  IMAGE_URL: `${origin}${path}/images/`,
  WALLET_URL: `${origin}${path}/sup/index`,
  SALTS: Array.from({ length: 100 }, (_, at) => `Salt-${letter}-${String(at).padStart(4, '0')}`),
});
/**
 * Repeating the 16 hex digits twice gives the 32 that the check expects before the `@`.
 */
const dsn = project => `https://${'0123456789abcdef'.repeat(2)}@crash.example/${project}`;

/**
 * The names must match those in `shape` of `check.cjs`, or the check reports them as missing. The
 * patterns there also count characters: the update keys are 2 × 16 = 32 hex digits, and
 * `fingerprintAppKey` has 13 small letters.
 */
const settings = {
  production: environment('P', ''),
  stage: environment('S', '/stage'),
  devNodeServer: 'http://127.0.0.1:7001',
  pageServer: origin,
  richTextPages: {
    userAgreement: 1000867,
    privacyPolicy: 1000880,
    sdkList: 1000871,
    loanConsent: 1000861,
    walletAgreement: 1000870,
    cancellationRules: 1000873,
  },
  webHost: origin,
  acceptanceGuides: { communications: 1000542, china: 1000550, merchants: 1000547, pingAn: 1000544 },
  documents: {
    walletConsent: `${origin}/documents/wallet-consent.pdf`,
    privacyPolicy: `${origin}/documents/privacy-policy.pdf`,
  },
  supplierPlatform: 'https://supplier.example',
  loanAgreementPage: `${origin}/richText/1000862`,
  webOrigin: `${origin}/web`,
  collector: { production: `${origin}/collector`, stage: `${origin}/stage/collector` },
  sentryDsn: { stage: dsn(189), prod: dsn(3) },
  updateKeys: { ios: 'a0'.repeat(16), android: 'b1'.repeat(16) },
  fingerprintAppKey: 'samplesampleo',
  staticImagePrefix: '',
  cardPictures: {
    missing: `${origin}/images/cards/loadError.png`,
    taskReward: `${origin}/images/cards/empty/loadError.png`,
    targetReached: `${origin}/images/cards/icon/target_reached@3x.png`,
    questionTips: `${origin}/images/cards/question_tip_bg@3x.png`,
  },
  displayFont: 'sans-serif',
  servicePhone: '400-000-0001',
  directLineMailbox: 'direct@example.com',
  reportContacts: { phone: '400-000-0000', mailbox: 'report@example.com', wechat: 'sample-report' },
};
// The path is resolved from this script, not from the working directory. An existing file is
// overwritten, but the folder must be there already.
writeFileSync(
  new URL('../settings/simulator.json', import.meta.url),
  `${JSON.stringify(settings, null, 2)}\n`,
);
