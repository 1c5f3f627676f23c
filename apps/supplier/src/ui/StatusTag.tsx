import { StyleSheet, Text } from 'react-native';
import { blocks } from './theme/blocks';

interface Props {
  /** Of the state, as "#RRGGBB". */
  colour: string;
  /** A pale one of the same colour if not given. */
  ground?: string;
  /** White on the colour, for the state that matters most on the page. */
  isFilled?: boolean;
  children?: string | null;
}

/** A short state, such as 待确认, in its colour on a pale ground of the same. */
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
