import { history } from '@zv/host';
import { signIn } from '../host/login';
import { keyValueStore } from '../host/storage';
import { noteBesideThePhone } from '../toolkit/besideThePhone';

const address = new URLSearchParams(location.search);

/**
 * With `login=13800000001` in the page's address, this passport is signed in to its first account, and
 * consent counts as given.
 */
export async function signInByAddress(): Promise<void> {
  const phone = address.get('login');
  if (!phone) return;
  const { ticket, supplierId } = await signIn(phone);
  await Promise.all([
    keyValueStore.setItem('isPrivacyVisibleStatus', '1'),
    keyValueStore.setItem('PassportTicketKey', ticket),
    keyValueStore.setItem('BusinessLineKey', 'supplier'),
    keyValueStore.setItem('LoginPara', supplierId ? JSON.stringify({ supplierId, ticket }) : ''),
  ]);
}

/** `open=Route&params={…}` opens a screen on top of the tabs once the supplier is signed in. */
export async function openByAddress(): Promise<void> {
  const route = address.get('open');
  if (!route || !address.has('login')) return;
  const [{ sessionStores }, { routes }, { when }] = await Promise.all([
    import('../../../apps/supplier/src/core/session/sessionStores'),
    import('../../../apps/supplier/src/routes'),
    import('mobx'),
  ]);
  if (!Object.hasOwn(routes, route)) return noteBesideThePhone(`No screen is called ${route}`);
  await when(() => Boolean(sessionStores.userInfo.userInfo.token));
  // Lets the tabs render first, so that the screen slides in above them.
  setTimeout(() => history.push(route, JSON.parse(address.get('params') ?? '{}')), 0);
}
