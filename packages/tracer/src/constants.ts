export const sdkVersion = '1.2.0-alpha.0';

/** Keys of the stored lists: events that wait to be sent, those on their way, and those made before `init`. */
export const commitStoreKey = 'localTracerCommit_';
export const sendingStoreKey = 'localTracerSending_';
export const stageStoreKey = 'localTracerStage_';

/** How long a stored value is valid: seven days. */
export const storeValTime = 7 * 24 * 60 * 60 * 1000;

/** From the last commit to the push, in milliseconds. */
export const devStoreTime = 1000;
export const prodStoreTime = 7000;

/** The fields that are sent as numbers. */
export const intMap = [
  'uid',
  'passport_id',
  'ts',
  'ts_offset',
  'city_id',
  'area_id',
  'app_id',
  'type',
  'page_id',
  'event',
];
