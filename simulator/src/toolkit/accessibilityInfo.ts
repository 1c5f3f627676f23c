import { AccessibilityInfo as web } from 'react-native-web';

/** The web toolkit supposes a screen reader, since a browser doesn't tell; the simulated phone runs none. */
export const AccessibilityInfo: typeof web = {
  ...web,
  isScreenReaderEnabled: async () => false,
  isAccessibilityServiceEnabled: async () => false,
};
