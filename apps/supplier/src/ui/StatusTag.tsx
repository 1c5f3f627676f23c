import { StyleSheet, Text } from 'react-native';
import { blocks } from './theme/blocks';

interface Props {
  /** The state's colour, as "#RRGGBB". */
  colour: string;
  /** The background. By default it is a pale shade of `colour`. */
  ground?: string;
  /** White text on the colour, for the most important state on the page. */
  isFilled?: boolean;
  children?: string | null;
}

/** A short state, such as 待确认, in its colour on a pale background. */
export const StatusTag = ({ colour, ground = `${colour}1A`, isFilled = false, children }: Props) =>
  children ? (
    <Text
      style={[
        blocks.tag,
        styles.tag,
        isFilled ? { backgroundColor: colour } : { color: colour, backgroundColor: ground },
      ]}
    >
      {children}
    </Text>
  ) : null;

const styles = StyleSheet.create({ tag: { flexShrink: 0, fontSize: 12, lineHeight: 18 } });
