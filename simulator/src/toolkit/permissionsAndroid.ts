/*
 * Answers each permission check and request with a grant, whatever the permission, and never asks
 * the user.
 */
import type { PermissionsAndroid as NativePermissions, Permission } from 'react-native';

const RESULTS = { GRANTED: 'granted', DENIED: 'denied', NEVER_ASK_AGAIN: 'never_ask_again' } as const;

const names = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'CALL_PHONE',
  'CAMERA',
  'POST_NOTIFICATIONS',
  'READ_EXTERNAL_STORAGE',
  'READ_MEDIA_IMAGES',
  'READ_PHONE_STATE',
  'RECORD_AUDIO',
  'WRITE_EXTERNAL_STORAGE',
];

/** The simulated phone grants all permissions. */
export const PermissionsAndroid = {
  PERMISSIONS: Object.fromEntries(names.map(name => [name, `android.permission.${name}`])),
  RESULTS,
  check: async () => true,
  request: async () => RESULTS.GRANTED,
  // The result has one entry per distinct permission, so duplicates collapse and an empty list
  // gives an empty object.
  requestMultiple: async (permissions: Permission[]) =>
    Object.fromEntries(permissions.map(permission => [permission, RESULTS.GRANTED])),
} as unknown as typeof NativePermissions;
