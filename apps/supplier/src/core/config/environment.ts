import settings from '@supplier/settings';

const environment = (ENV_NAME: 'production' | 'stage', servers: typeof settings.production) => ({
  ENV_NAME,
  ...servers,
  /** The older calls in `core/server/api.ts` use the same server. */
  OLD_BASE_URL: servers.BASE_URL,
});

/** The environment that the app runs on; there is no switch at run time. */
export const envConfig = environment('production', settings.production);
export const stageEnvConfig = environment('stage', settings.stage);

export const appConfig = {
  name: 'SupplierApp',
  displayName: 'SupplierApp',
  initialRouteName: 'LoginScene',
  storageExpireTime: 30 * 24 * 60 * 60 * 1000,
  autoCacheModule_prd: ['UserInfo'],
  /** The version of the business bundle's scripts. */
  jsVersion: 4,
  cacheAllForDev: false,
  sentryDsn: settings.sentryDsn,
};

export { settings };
