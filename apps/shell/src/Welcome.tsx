import { BridgeManager, host, type ScreenProps } from '@zv/host';
import { Button } from '@zvrn/sumac/single/Button';
import { lazy, Suspense, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Illustration } from './Illustration';
import {
  consent,
  handOverStoredTicket,
  hasConsented,
  logIn,
  openOnboarding,
  startAnalytics,
} from './session';

/** Loaded lazily: only the first start shows it. */
const ConsentDialog = lazy(async () => ({ default: (await import('./ConsentDialog')).ConsentDialog }));

declare module '@zv/host' {
  interface ScreenParams {
    /** After a sign-out the user must log in again, even if the phone still has the old ticket. */
    Welcome: { isSignedOut?: boolean };
  }
}

/** The first screen: asks once for consent and signs the supplier in with the platform's passport. */
export function Welcome({ history, params }: ScreenProps<'Welcome'>) {
  const { isSignedOut } = params;
  const [isPrivacyVisible, setPrivacyVisible] = useState(false);
  /** After a tap, `logIn` opens the business bundle, which can take longer to load. */
  const hasTapped = useRef(false);

  useEffect(() => {
    BridgeManager.createBridge({ bundleName: 'supplier' })
      .then(() => isSignedOut || hasTapped.current || handOverStoredTicket(history))
      .catch(() => {});
    setTimeout(() => host.SplashScreen?.hide(), 0);
    hasConsented().then(consented => (consented ? startAnalytics() : setPrivacyVisible(true)));
  }, [history]);

  return (
    <View style={styles.page}>
      <Text style={styles.title}>泽沃供应商</Text>
      <Text style={styles.line}>一路有你 共创未来</Text>
      <Illustration width={280} height={220} />
      <View style={styles.login}>
        <Button
          type="primary"
          size="lg"
          width="100%"
          onPress={() => {
            hasTapped.current = true;
            void logIn(history, isSignedOut);
          }}
        >
          账号 登录
        </Button>
      </View>
      <Pressable accessibilityRole="link" hitSlop={12} onPress={() => openOnboarding(history)}>
        <Text style={styles.onboarding}>成为供应商</Text>
      </Pressable>
      {isPrivacyVisible ? (
        <Suspense>
          <ConsentDialog
            onCancel={history.quit}
            onConfirm={() => {
              setPrivacyVisible(false);
              consent();
            }}
          />
        </Suspense>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
    paddingHorizontal: 16,
  },
  title: { fontSize: 30, fontWeight: '600', color: '#1F2023' },
  line: { fontSize: 16, color: '#717274', marginTop: 12, marginBottom: 36, letterSpacing: 1 },
  login: { alignSelf: 'stretch', marginTop: 48 },
  onboarding: { fontSize: 14, color: '#717274', marginTop: 24 },
});
