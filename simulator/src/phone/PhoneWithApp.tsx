/*
 * Puts the app into a phone screen for callers without props.
 */
import { AppInPhone } from './AppInPhone';
import { PhoneScreen } from './PhoneScreen';

export const PhoneWithApp = () => (
  <PhoneScreen>
    <AppInPhone />
  </PhoneScreen>
);
