import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Has the phone's reader say a message that comes by itself. The message is no live region besides: iPhones
 * know none, and Android would say it twice.
 */
export function useAnnounced(message?: string | null, { mayBeCut = false } = {}) {
  useEffect(() => {
    if (!message) return;
    // The page often changes with it, and an iPhone would break off to speak of what it finds there.
    const priority = mayBeCut ? 'default' : 'high';
    AccessibilityInfo.announceForAccessibilityWithOptions(message, { priority });
  }, [message]);
}
