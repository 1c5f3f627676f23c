/*
 * Replaces the phone's share dialog with a note that joins the title, message and address,
 * skipping empty ones, and always reports success.
 */
import type { Share as NativeShare, ShareContent } from 'react-native';
import { noteBesideThePhone } from './besideThePhone';

export const Share = {
  sharedAction: 'sharedAction',
  dismissedAction: 'dismissedAction',
  async share({ title, message, url }: ShareContent & { message?: string; url?: string }) {
    noteBesideThePhone(['⤴', title, message, url].filter(Boolean).join(' '));
    return { action: 'sharedAction' as const };
  },
} as unknown as typeof NativeShare;
