import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

interface Props {
  children?: ReactNode;
  /** Only the empty text hides the bubble: 0 is shown. */
  text?: string | number;
  /** A plain dot while there is no text. */
  dot?: boolean;
  style?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  dotStyle?: StyleProp<ViewStyle>;
}

/** Invisible until it has been measured, so that it never jumps. */
const unmeasured = { top: -7, right: -7, borderRadius: 7, opacity: 0 };

/** A red bubble or dot, centred on the top right corner of its children. */
export function CornerBadge(props: Props) {
  const { children, text = '', dot, style, textContainerStyle, textStyle, dotStyle } = props;
  const [place, setPlace] = useState(unmeasured);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    setPlace({ top: -height / 2, right: -width / 2, borderRadius: height / 2, opacity: 1 });
  };
  return (
    <View style={[styles.container, style]}>
      {children}
      {String(text) !== '' ? (
        <View style={[styles.textContainer, place, textContainerStyle]} onLayout={measure}>
          <Text style={[styles.text, textStyle]} numberOfLines={1}>
            {String(text)}
          </Text>
        </View>
      ) : dot ? (
        <View style={[styles.dot, dotStyle]} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'relative' },
  textContainer: {
    position: 'absolute',
    backgroundColor: 'red',
    height: 12,
    minWidth: 12,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  text: { fontSize: 10, lineHeight: 12, color: '#ffffff', marginTop: -1 },
  dot: {
    position: 'absolute',
    width: 8,
    height: 8,
    top: -4,
    right: -4,
    borderRadius: 4,
    backgroundColor: 'red',
  },
});
