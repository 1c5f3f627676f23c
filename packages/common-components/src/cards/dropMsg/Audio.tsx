/*
 * Draws a progress line with a dot, the played and total times below it, and a round button that
 * shows play, pause or a spinner. It keeps no state and runs no timer: everything follows from the
 * props, so the line moves only when the caller passes a new `currentTime`.
 */
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { ActivityIndicator, CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { secondsText } from './secondsText';

export interface AudioProps {
  /** Both in seconds. */
  currentTime: number;
  /**
   * May be numeric text such as "120". Anything that doesn't convert to a number counts as 0.
   */
  playableDuration: number | string;
  paused?: boolean;
  loading?: boolean;
  /**
   * The same handler serves playing and pausing; the caller tells them apart by its own `paused`.
   */
  onPressControl?: (event: GestureResponderEvent) => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** How far a recording has been played, with the button that plays and pauses it. The caller owns the player. */
export function Audio(props: AudioProps) {
  const { currentTime, playableDuration, paused = true, loading = false, onPressControl, style } = props;
  const total = Number(playableDuration) || 0;
  // The played share, kept between 0 and 1. 30 of 120 seconds give 0.25, while 9 of 5 give 1.8 and
  // are cut to 1. A total of 0 is replaced by 1 to avoid dividing by zero, and the final `|| 0`
  // catches `NaN`. The two segments use this share and its remainder as `flex`, and the dot uses
  // it as a percentage.
  const played = Math.min(1, Math.max(0, currentTime / (total || 1))) || 0;
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.progress}>
        <View style={styles.line}>
          <View style={[styles.segment, { flex: played, backgroundColor: '$primary_color' }]} />
          <View style={[styles.segment, { flex: 1 - played, backgroundColor: '$crm_content_bg_color' }]} />
          <View style={[styles.dot, { left: `${played * 100}%` }]} />
        </View>
        <View style={styles.times}>
          <Text style={styles.time}>{secondsText(currentTime)}</Text>
          <Text style={styles.time}>{secondsText(total)}</Text>
        </View>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={paused ? '播放' : '暂停'}
        style={styles.control}
        onPress={onPressControl}
      >
        {loading && !paused ? (
          <ActivityIndicator size="small" color="$text_color_revert" />
        ) : (
          <CommonIcon name={paused ? 'ic_play' : 'ic_pause'} size={18} color="$text_color_revert" />
        )}
      </TouchableOpacity>
    </View>
  );
}

/**
 * The dot is centred on the line by these numbers: the segments start at 6 and are 2 high, so
 * their middle is at 7, and the dot starts at 4 and is 6 high, which gives 7 too. Change them
 * together.
 */
const styles = CStyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end' },
  progress: { flex: 1, marginRight: 16 },
  line: { flexDirection: 'row', paddingVertical: 6 },
  segment: { height: 2 },
  dot: {
    position: 'absolute',
    top: 4,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: '$primary_color',
  },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { color: '$text_color_sub', fontSize: 12 },
  control: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '$primary_color',
  },
});
