/** The settings file that the build runs on. */
declare module '@supplier/settings' {
  import type { Settings } from './Settings';

  const settings: Settings;
  export default settings;
}
