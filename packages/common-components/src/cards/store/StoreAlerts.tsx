/*
 * Shows a store's alerts in an alert line, with the time left at the end of each that has an end
 * time, and nothing if there are none.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { CStyleSheet } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { AlertLine } from '../parts/AlertLine';
import { TimeLeft } from '../parts/TimeLeft';

export interface StoreAlert {
  name?: string | null;
  /** In seconds since 1970. */
  end_time?: number | string | null;
}

interface Props {
  data?: readonly StoreAlert[] | null;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** What needs to be done at a store, and how much time is left for it. */
export function StoreAlerts({ data, style }: Props) {
  const alerts = entriesOf(data);
  if (alerts.length === 0) return null;
  // A single alert doesn't scroll here, which is why the store card doubles it to make it roll. An
  // `end_time` of 0 or null shows no time.
  return (
    <AlertLine
      data={alerts}
      scrollEnableWhenSingleData={false}
      style={[styles.line, style]}
      renderEnd={({ end_time }) => (end_time ? <TimeLeft until={end_time} styles={styles} /> : null)}
    />
  );
}

/**
 * The whole sheet is passed to the time display too, so its part names have to stay as they are.
 */
export const styles = CStyleSheet.create({
  line: { marginTop: 8, paddingRight: 12 },
  commonWrap: { width: 'auto', backgroundColor: 'transparent' },
  seperatorText: { paddingHorizontal: 0, color: '$warning_color' },
});
