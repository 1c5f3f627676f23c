import { StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { blocks } from '../../../ui/theme/blocks';
import { color as colours } from '../../../ui/theme/color';
import { isRising } from '../indicators';

interface Props {
  /** Names what the value is compared with. */
  caption?: string;
  /** A number, or a text that begins with one. Its sign gives the direction. */
  change: unknown;
  hasArrow: boolean;
  text: string;
}

/** How a figure has changed: green and up, or red and down. */
export function Change({ caption, change, hasArrow, text }: Props) {
  const rises = isRising(change);
  const color = rises ? colours.statusGreen : '#FF4E21';
  return (
    <View style={styles.row}>
      {caption ? <Text style={styles.caption}>{caption}</Text> : null}
      {hasArrow ? (
        <Svg
          width={9}
          height={11}
          viewBox="0 0 9 11"
          accessibilityLabel={rises ? '上升' : '下降'}
          style={styles.arrow}
        >
          <Path
            d={rises ? 'M4.5 10V1.5M1 5l3.5-3.5L8 5' : 'M4.5 1v8.5M1 6l3.5 3.5L8 6'}
            stroke={color}
            strokeWidth={1.6}
            fill="none"
          />
        </Svg>
      ) : null}
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 16 },
  caption: { ...blocks.grey, fontSize: 12, lineHeight: 16, marginRight: 5 },
  arrow: { marginRight: 5 },
  text: { ...blocks.text, fontSize: 12, lineHeight: 16 },
});
