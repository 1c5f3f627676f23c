/**
 * Reads a build's settings from a JSON file and refuses them unless every value listed in `shape`
 * has the right format. `shape` is a tree with the same nesting as the settings, and its leaves
 * are functions that judge one value. `faults` walks that tree and collects a text for each bad
 * value. `settingsFile` throws them together, so that one run names all that must be corrected.
 */
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const text = value => typeof value === 'string';
/**
 * `URL` keeps the brackets of an IPv6 host, so they are part of the entry.
 */
const ownComputer = ['localhost', '127.0.0.1', '[::1]'];
/** Unencrypted addresses are allowed only on the developer's own computer. */
function address(value) {
  // The pattern comes first because the URL parser accepts more, such as spaces around the
  // address. `canParse` keeps `new URL` below from throwing.
  if (!text(value) || !/^https?:\/\/\S+$/.test(value) || !URL.canParse(value)) return false;
  const { protocol, hostname } = new URL(value);
  return protocol === 'https:' || ownComputer.includes(hostname);
}
const dsn = value => text(value) && /^https:\/\/[0-9a-f]{32}@[^/\s]+\/\d+$/.test(value);
const key = value => text(value) && /^[0-9a-f]{32}$/.test(value);
/**
 * The range `!` to `~` is printable ASCII without the space.
 */
const salts = value =>
  Array.isArray(value) && value.length === 100 && value.every(salt => text(salt) && /^[!-~]{11}$/.test(salt));

const page = value => Number.isInteger(value) && value > 0;

const server = {
  BASE_URL: address,
  NODE_SERVER: address,
  BASE_OSS_URL: address,
  // The slash at the end is required here only; the other addresses may end without one.
  IMAGE_URL: value => address(value) && value.endsWith('/'),
  WALLET_URL: address,
  SALTS: salts,
};

/** The check of each setting. `Settings.d.ts` describes their purpose. */
const shape = {
  production: server,
  stage: server,
  devNodeServer: address,
  pageServer: address,
  richTextPages: {
    userAgreement: page,
    privacyPolicy: page,
    sdkList: page,
    loanConsent: page,
    walletAgreement: page,
    cancellationRules: page,
  },
  webHost: address,
  acceptanceGuides: { communications: page, china: page, merchants: page, pingAn: page },
  documents: { walletConsent: address, privacyPolicy: address },
  supplierPlatform: address,
  loanAgreementPage: value => value === '' || address(value),
  webOrigin: address,
  collector: { production: address, stage: address },
  sentryDsn: { stage: dsn, prod: dsn },
  updateKeys: { ios: key, android: key },
  fingerprintAppKey: value => text(value) && /^[a-z]{13}$/.test(value),
  staticImagePrefix: value => value === '' || address(value),
  cardPictures: { missing: address, taskReward: address, targetReached: address, questionTips: address },
  displayFont: value => text(value) && value !== '',
  servicePhone: value => text(value) && /^[\d -]+$/.test(value),
  directLineMailbox: value => text(value) && /^[^\s@]+@[^\s@]+$/.test(value),
  reportContacts: { phone: text, mailbox: text, wechat: text },
};

/**
 * `path` names the place in the tree, as in `production.SALTS`. If a whole group is absent, `?.`
 * lets the walk go on, and each of its leaves is reported: without `collector`, both
 * `collector.production` and `collector.stage` are missing. Settings that have no rule are not
 * reported.
 */
function faults(settings, rules, path = '') {
  return Object.entries(rules).flatMap(([name, rule]) => {
    const value = settings?.[name];
    if (typeof rule === 'object') return faults(value, rule, `${path}${name}.`);
    return rule(value) ? [] : [`${path}${name} ${value === undefined ? 'is missing' : 'is malformed'}`];
  });
}

/** The settings file of this build. `SETTINGS` names it, otherwise it is the simulator's. */
function settingsFile(name = process.env.SETTINGS || 'simulator') {
  const file = join(__dirname, `${name}.json`);
  let settings;
  try {
    settings = JSON.parse(readFileSync(file, 'utf8'));
  } catch (error) {
    // File errors carry a code such as `ENOENT`. A syntax error from `JSON.parse` has none, so the
    // other text is used.
    throw new Error(
      `Settings "${name}": settings/${name}.json cannot be read (${error.code ?? 'no valid JSON'})`,
    );
  }
  const found = faults(settings, shape);
  if (found.length > 0) throw new Error(`settings/${name}.json: ${found.join('; ')}`);
  return { file, settings };
}

// Callers get `faults` with the rules already filled in.
module.exports = { settingsFile, faults: settings => faults(settings, shape) };
