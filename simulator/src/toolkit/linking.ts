/*
 * Opens URLs by their scheme: web pages go to a new browser window or tab, while calls, messages
 * and mails are only noted beside the phone. The check and the opening use the same lookup, so
 * openURL rejects exactly the URLs that canOpenURL denies.
 */
import type { Linking as NativeLinking } from 'react-native';
import { noteBesideThePhone } from './besideThePhone';

type Opener = (url: string) => void;

const openers: Record<string, Opener> = {
  'http:': url => void window.open(url, '_blank', 'noopener'),
  'https:': url => void window.open(url, '_blank', 'noopener'),
  'tel:': url => noteBesideThePhone(`☎ ${decodeURIComponent(url.slice(4))}`),
  'sms:': url => noteBesideThePhone(`✉ ${decodeURIComponent(url.slice(4))}`),
  'mailto:': url => noteBesideThePhone(`✉ ${decodeURIComponent(url.slice(7))}`),
};

/**
 * The URL constructor throws on malformed input, so that is tested first and gives undefined, like
 * an unlisted scheme.
 */
const openerOf = (url: string): Opener | undefined =>
  URL.canParse(url) ? openers[new URL(url).protocol] : undefined;

export const Linking = {
  canOpenURL: async (url: string) => openerOf(url) !== undefined,
  async openURL(url: string) {
    const open = openerOf(url);
    if (!open) throw new Error(`Could not open URL '${url}': No app on this phone opens it`);
    open(url);
  },
  openSettings: async () => noteBesideThePhone('⚙'),
  sendIntent: async (action: string) => noteBesideThePhone(action),
  /** The app was started from the home screen. */
  getInitialURL: async () => null,
  addEventListener: () => ({ remove: () => undefined }),
} as unknown as typeof NativeLinking;
