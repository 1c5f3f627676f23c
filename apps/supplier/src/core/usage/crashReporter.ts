import { envConfig } from '../config/environment';
import { deviceInfo } from '../device/deviceInfo';
import { sessionStores } from '../session/sessionStores';

interface CrashUser {
  username?: string;
  userId?: string;
}

interface CrashTags {
  environment?: string;
  userId?: string;
  deviceId?: string;
}

/** What crash reports need to know. No crash reporter is attached yet, so nothing reads it. */
export const crashReporter = {
  user: {} as CrashUser,
  tags: {} as CrashTags,
  /** The screens that crashed while rendering. */
  brokenScreens: new Set<string>(),
  setUser(user: CrashUser) {
    this.user = user;
  },
  setTags(tags: CrashTags) {
    this.tags = tags;
  },
  /** Keeps only the name: an error's message may contain a user's data. */
  addBrokenScreen(name: string) {
    this.brokenScreens.add(name);
  },
};

/** Names the signed-in supplier to the crash reporter. */
export function setSentryConfig(): void {
  const { name, fSupplierBasic } = sessionStores.userInfo.userInfo;
  const userId = String(fSupplierBasic ?? 0);
  crashReporter.setUser({ username: name, userId });
  crashReporter.setTags({ environment: envConfig.ENV_NAME, userId, deviceId: deviceInfo.getDeviceId() });
}
