import { host, storage } from '@zv/host';
import { shortToast } from '@zv/toasts';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { fetchFingerprint } from '../../core/device/fingerprint';
import { isFailure } from '../../core/server/envelope';
import { tellFailure } from '../../core/server/telling';
import { beginSession, handleSessionExpired, hasSessionEnded } from '../../core/session/handleSessionExpired';
import { sessionStores } from '../../core/session/sessionStores';
import { fetchSession, fetchSupplierGroups, type LoginParams, type SupplierGroup } from './api';
import type { SupplierChoiceHandle } from './SupplierSwitchModal';
import { enterSession } from './supplierLogin';

type SupplierId = LoginParams['supplierId'];

const isSignedIn = () => Boolean(sessionStores.userInfo.userInfo.token);

/** The supplier of the last login. */
async function storedSupplier(): Promise<SupplierId | undefined> {
  const last = await storage.getItem<Partial<LoginParams> | null>('LoginPara').catch(() => null);
  return last?.ticket ? last.supplierId : undefined;
}

/**
 * Turns the passport's ticket into a supplier session, at the start and when the user chooses another
 * account. Only the newest request counts, so that a late answer never changes the company.
 */
export function useSupplierLogin(ticket: string, choice: RefObject<SupplierChoiceHandle | null>) {
  const fingerprint = useRef('');
  const newest = useRef(0);
  const last = useRef<SupplierId>(undefined);
  const [failure, setFailure] = useState<string>();
  /** After a logout the session that the phone may still hold is ignored. */
  const [wasSignedOut] = useState(hasSessionEnded);

  /** Never resolves once a newer request has been sent or `drop` was called. */
  function latest<Answer>(request: Promise<Answer>): Promise<Answer> {
    newest.current += 1;
    const own = newest.current;
    return request.finally(() => (own === newest.current ? undefined : new Promise<never>(() => {})));
  }

  function drop() {
    newest.current += 1;
    host.ZVLogin.dismissLoading();
  }

  /** Resolves to whether the server accepted the login; throws when no answer came. */
  async function login(supplierId: SupplierId): Promise<boolean> {
    const chosen = { supplierId, ticket };
    const supplier = await latest(fetchSession(chosen));
    if (!supplier) return false;
    // The host may have sent the fingerprint during the request.
    const complete = { ...supplier, fingerPrintDevice: fingerprint.current };
    enterSession(chosen, complete, () => choice.current?.closeModal());
    return true;
  }

  /**
   * The accounts could not be loaded. A signed-in user keeps the session, and a stored login can be tried
   * again: a server under maintenance must not log anybody out.
   */
  function giveUp(reason?: string) {
    if (hasSessionEnded()) return;
    if (isSignedIn()) return void shortToast(reason ?? '');
    if (last.current === undefined) handleSessionExpired(reason);
    else setFailure(reason || '请稍后重试');
  }

  /** Logs in at once to a single account, unless the server has just refused it. */
  async function offerAccounts(refused?: SupplierId) {
    const groups = await latest(fetchSupplierGroups(ticket));
    if (isFailure(groups)) return giveUp(groups.error?.msg);
    if (groups.length === 0 && refused !== undefined) return giveUp('该账号下暂无供应商');
    const [only, ...others] = groups.flatMap(({ supList }) => supList);
    if (only && others.length === 0) {
      const isNew = String(only.fSupplier) !== String(refused);
      if (
        (isNew && (await login(only.fSupplier).catch(failure => tellFailure(failure, { awaits: true })))) ||
        isSignedIn()
      )
        return;
    }
    if (!hasSessionEnded()) choice.current?.showModal(groups);
  }

  /** Tries the last supplier first, if there is one. A network failure doesn't log the user out. */
  async function enter(supplierId?: SupplierId) {
    setFailure(undefined);
    host.ZVLogin.showLoading();
    try {
      const isIn = supplierId !== undefined && (await login(supplierId));
      if (!isIn && !hasSessionEnded()) await offerAccounts(supplierId);
    } catch {
      giveUp(supplierId === undefined ? '请求失败' : '请检查网络后重试');
    }
    host.ZVLogin.dismissLoading();
  }

  async function start() {
    last.current = wasSignedOut ? undefined : await latest(storedSupplier());
    await enter(last.current);
  }

  /** A signed-in user who has left the choice isn't interrupted by a late answer. */
  function leave() {
    if (isSignedIn()) drop();
  }

  useEffect(() => {
    beginSession();
    void fetchFingerprint().then(token => {
      fingerprint.current = token;
    });
    void start();
    const otherTab = DeviceEventEmitter.addListener('ZV_ROUTE_CHANDED', leave);
    return () => {
      otherTab.remove();
      drop();
    };
  }, []);

  return {
    /** Why the last login could not be repeated, when no user is signed in. */
    failure,
    start: () => void start(),
    login,
    showCityView: (groups?: SupplierGroup[]) => (groups ? choice.current?.showModal(groups) : void enter()),
    leave,
    /** The user has closed the choice. Without a session the only way on is the login, or another try. */
    dismiss() {
      drop();
      if (!isSignedIn()) giveUp();
    },
  };
}
