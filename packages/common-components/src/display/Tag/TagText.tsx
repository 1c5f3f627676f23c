/*
 * Lays the tags over the top left corner of a text, outside the layout flow. The text itself
 * begins with the tags' names in transparent letters, which push the visible words to the right.
 * Later lines start at the left edge, under the tags.
 */
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { Tag, type TagRecord } from './Tag';

interface Props extends ComponentProps<typeof Text> {
  tags?: readonly TagRecord[] | TagRecord | null;
  lineHeight?: number;
  styles?: {
    wrapperStyle?: StyleProp<Themed<ViewStyle>>;
    tagStyle?: StyleProp<Themed<ViewStyle>>;
    tagTextStyle?: StyleProp<Themed<TextStyle>>;
  };
}

/** A text that begins after its tags and wraps under them. */
export function TagText({ tags, lineHeight, styles = {}, style, children, ...props }: Props) {
  // Wrapping and flattening lets a single tag and a list take the same path.
  const shown = entriesOf([tags].flat() as TagRecord[]);
  // With a line height, the tags are centred in a box as high as the first line. Without one, or
  // with 0, they are just moved down by 2.
  const place = lineHeight ? ({ height: lineHeight, alignItems: 'center' } as const) : { top: 2 };
  return (
    <View style={styles.wrapperStyle}>
      {shown.length > 0 && (
        <View style={[{ position: 'absolute', flexDirection: 'row' }, place]}>
          {shown.map((tag, index) => (
            <Tag
              key={index}
              data={tag}
              style={[{ height: 14, marginRight: index < shown.length - 1 ? 8 : 0 }, styles.tagStyle]}
              textStyle={[{ fontSize: '$font_size_tag' }, styles.tagTextStyle]}
            />
          ))}
        </View>
      )}
      <Text {...props} style={[lineHeight ? { lineHeight } : null, style]}>
        {/* Invisible: keeps room for the tags in the first line. */}
        {shown.length > 0 && (
          <Text style={{ color: 'transparent' }}>{`${shown.map(({ name }) => name).join(' ')} `}</Text>
        )}
        {children}
      </Text>
    </View>
  );
}
