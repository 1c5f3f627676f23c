import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Makes the screen reader say a message that appears by itself. Don't make the message a live region too:
 * Android would say it twice, and iPhones have none.
 */
export function useAnnounced(message?: string | null, { mayBeCut = false } = {}) {
  useEffect(() => {
    if (!message) return;
    // The page often changes at the same time. An iPhone would interrupt the message to read the page.
    const priority = mayBeCut ? 'default' : 'high';
    AccessibilityInfo.announceForAccessibilityWithOptions(message, { priority });
  }, [message]);
}
