/*
 * Puts a warning icon before texts that run through a lamp, one text for each alert. The names of
 * the alerts become the lamp's strings, and the index that the lamp gives back finds the alert
 * again, so `renderEnd` gets the whole record.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { RunningLamp } from '../../display/RunningLamp/RunningLamp';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props<Alert> {
  /**
   * A null or missing name becomes an empty text and keeps its place, because dropping it would
   * shift the indexes that `renderEnd` relies on.
   */
  data: readonly Alert[];
  scrollEnableWhenSingleData?: boolean;
  /** Drawn after each text. */
  renderEnd?: (alert: Alert) => ReactNode;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** What a card warns of, one text after the other. */
export function AlertLine<Alert extends { name?: string | null }>(props: Props<Alert>) {
  const { data, scrollEnableWhenSingleData, renderEnd, style } = props;
  return (
    <View style={[styles.line, style]}>
      <View style={styles.icon}>
        <CommonIcon name="ic_notice" size={12} color="$warning_color" />
      </View>
      <View style={{ flex: 1 }}>
        <RunningLamp
          data={data.map(({ name }) => String(name ?? ''))}
          // Higher than the line, because phones clip a text that has no room.
          height={18}
          scrollEnableWhenSingleData={scrollEnableWhenSingleData}
          renderEnd={renderEnd && ((_text, index) => renderEnd(data[index]!))}
        />
      </View>
    </View>
  );
}

/**
 * The lamp of 18 is centred in a line of 12, so it sticks out by 3 above and below.
 */
const styles = CStyleSheet.create({
  line: { width: '100%', height: 12, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 14, height: 12, marginRight: 4 },
});
