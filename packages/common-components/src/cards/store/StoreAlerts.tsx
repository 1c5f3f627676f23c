import type { StyleProp, ViewStyle } from 'react-native';
import { Countdown } from '../../Countdown/Countdown';
import { CStyleSheet } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { AlertLine } from '../parts/AlertLine';
import { cardMetrics } from '../parts/cardMetrics';

export interface StoreAlert {
  name: string;
  /** In seconds since 1970. */
  end_time?: number | string | null;
}

interface Props {
  data?: readonly StoreAlert[] | null;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** What needs to be done at a store, and how much time is left for it. */
export const StoreAlerts = ({ data, style }: Props) =>
  data && data.length > 0 ? (
    <AlertLine
      data={data}
      height={cardMetrics.messageHeight}
      scrollEnableWhenSingleData={false}
      style={[styles.line, style]}
      renderEnd={({ end_time }) =>
        end_time ? (
          <Countdown showDays time={Number(end_time) * 1000} seperate={units} styles={styles} />
        ) : null
      }
    />
  ) : null;

const units = { d: '天', h: '时', m: '分', s: '秒' };

export const styles = CStyleSheet.create({
  line: { marginTop: 8, paddingRight: 12 },
  commonWrap: { width: 'auto', backgroundColor: 'transparent' },
  seperatorText: { paddingHorizontal: 0, color: '$warning_color' },
});
