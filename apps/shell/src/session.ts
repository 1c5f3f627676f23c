import { type History, host, openLogin, storage } from '@zv/host';
import { Platform } from 'react-native';

const business = { componentName: 'SupplierNew', bundleName: 'supplier', nativeConfig: {} };

/** Ignores storage failures: a value that could not be saved is asked for again. */
const keep = (key: string, value: unknown) => void storage.setItem(key, value).catch(() => {});

/** Gives the passport's ticket to the business bundle, whose first screen takes this one's place. */
function handOver(history: History, ticket: string) {
  keep('PassportTicketKey', ticket);
  keep('BusinessLineKey', 'supplier');
  history.replace('Root', { ticket }, business);
  host.ZVLogin.dismissLoading();
}

/** Skips the login if a ticket from an earlier one is stored. Returns whether there was one. */
export async function handOverStoredTicket(history: History): Promise<boolean> {
  const ticket = await storage.getItem<string | null>('PassportTicketKey');
  if (!ticket) keep('statusSelectKey', false);
  if (!ticket || (await storage.getItem('BusinessLineKey')) !== 'supplier') return false;
  handOver(history, ticket);
  return true;
}

export async function logIn(history: History, isSignedOut?: boolean): Promise<void> {
  const askedAt = performance.now();
  // Uses a stored ticket first: a login page that the user cancels would delete it.
  if (!isSignedOut && (await handOverStoredTicket(history).catch(() => false)))
    return host.ZVLogin.showLoading();
  keep('statusSelectKey', false);
  try {
    const { ticket } = await openLogin(askedAt);
    host.ZVLogin.quitLog();
    handOver(history, ticket);
    // The business bundle's first screen hides it once the server has answered.
    host.ZVLogin.showLoading();
  } catch (failure) {
    if (failure) for (const key of ['LoginPara', 'PassportTicketKey', 'supplier']) keep(key, '');
    host.ZVLogin.dismissLoading();
    host.ZVLogin.quitLog();
  }
}

export const openOnboarding = (history: History) => history.push('Entry', {}, business);

const consentKey = 'isPrivacyVisibleStatus';

export const hasConsented = async (): Promise<boolean> => {
  try {
    return (await storage.getItem(consentKey)) === '1';
  } catch {
    return false;
  }
};

/** Android's analytics start only after consent. */
export const startAnalytics = () => {
  if (Platform.OS === 'android') host.ZVUmeng.init();
};

export function consent() {
  keep(consentKey, '1');
  startAnalytics();
}
