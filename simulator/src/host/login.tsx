import type { ZVLogin } from '@zv/host';
import { lazy } from 'react';
import { Platform } from 'react-native';
import { setOverlay } from './overlays';

interface Passport {
  phone: string;
  ticket: string;
  supplierId?: number;
}

export async function signIn(phone: string): Promise<Passport> {
  const answer = await fetch('/host/login', { method: 'POST', body: JSON.stringify({ phone }) });
  return answer.json();
}

// These pages of the host are loaded soon after the start, so that they don't delay it.
const passport = () => import('./PassportSheet');
const messages = () => import('./messages');
export const loadHostPages = () => Promise.all([passport(), messages()]);

const PassportSheet = lazy(async () => ({ default: (await passport()).PassportSheet }));
const HostLoading = lazy(async () => ({ default: (await messages()).HostLoading }));
const HostToast = lazy(async () => ({ default: (await messages()).HostToast }));

let toastEnd: ReturnType<typeof setTimeout>;

/** The host's passport login, its loading indicator and its toast. */
export const login: ZVLogin = {
  login: () =>
    new Promise((resolve, reject) => {
      const close = () => setOverlay('login', null);
      const choose = async (phone: string) => {
        close();
        const { ticket } = await signIn(phone);
        // The hosts of Android and iOS return the passport in different formats.
        const data = { ticket, phone };
        resolve({ data: Platform.OS === 'android' ? JSON.stringify(data) : data });
      };
      const cancel = () => {
        close();
        reject(Object.assign(new Error('用户取消'), { code: 'cancel' }));
      };
      setOverlay(
        'login',
        <PassportSheet onChoose={phone => void choose(phone).catch(reject)} onCancel={cancel} />,
      );
    }),
  quitLog: () => setOverlay('login', null),
  showLoading: () => setOverlay('loading', <HostLoading />),
  dismissLoading: () => setOverlay('loading', null),
  showToast(message) {
    setOverlay('toast', <HostToast message={message} />);
    clearTimeout(toastEnd);
    toastEnd = setTimeout(() => setOverlay('toast', null), 2500);
  },
};
