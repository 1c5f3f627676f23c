import { AccessibilityInfo as web } from 'react-native-web';

/**
 * The web toolkit always reports a screen reader, because browsers don't tell. The simulated phone has none.
 */
export const AccessibilityInfo: typeof web = {
  ...web,
  isScreenReaderEnabled: async () => false,
  isAccessibilityServiceEnabled: async () => false,
};
