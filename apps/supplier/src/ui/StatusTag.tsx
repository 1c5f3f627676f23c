import { StyleSheet, Text } from 'react-native';
import { blocks } from './theme/blocks';

interface Props {
  /** Of the state, as "#RRGGBB". */
  colour: string;
  /** White on the colour, for the state that matters most on the page. */
  isFilled?: boolean;
  children?: string | null;
}

/** A short state, such as 待确认, in its colour on a pale ground of the same. */
export const StatusTag = ({ colour, isFilled = false, children }: Props) =>
  children ? (
    <Text
      style={[
        blocks.tag,
        styles.tag,
        isFilled ? { backgroundColor: colour } : { color: colour, backgroundColor: `${colour}1A` },
      ]}
    >
      {children}
    </Text>
  ) : null;

const styles = StyleSheet.create({ tag: { flexShrink: 0, fontSize: 12, lineHeight: 18 } });
