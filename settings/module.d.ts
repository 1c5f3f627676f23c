/** The settings of this build. */
declare module '@supplier/settings' {
  import type { Settings } from './Settings';

  const settings: Settings;
  export default settings;
}
