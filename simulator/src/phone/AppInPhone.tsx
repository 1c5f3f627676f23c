import { lazy, Suspense, useEffect } from 'react';
import '../host';
import '@supplier/shell';
import { Containers, hasOpened, startApp, useContainers } from '../host/containers';
import { loadHostPages } from '../host/login';
import { HostOverlays } from '../host/overlays';
import { painted } from '../toolkit/painted';
import { openByAddress, signInByAddress } from './addressRoute';
import { PhoneScreen } from './PhoneScreen';
import { showTextMessages } from './textMessages';

/** Opens the app's first screen before the first render. */
export async function switchOn() {
  await signInByAddress();
  await startApp();
  void openByAddress();
}

const HomeScreen = lazy(async () => ({ default: (await import('./HomeScreen')).HomeScreen }));

/** The phone's screen: the app's containers, what the host draws over them, and the home screen behind. */
export function AppInPhone() {
  const isHome = useContainers().length === 0 && hasOpened();
  useEffect(() => {
    void painted().then(() => {
      showTextMessages();
      return loadHostPages();
    });
  }, []);
  return (
    <PhoneScreen>
      {isHome && (
        <Suspense>
          <HomeScreen />
        </Suspense>
      )}
      <Containers />
      <HostOverlays />
    </PhoneScreen>
  );
}
