/*
 * Draws tag records as a horizontal row of `Tag` views and hands each press back to the host with
 * the record itself. The row's own defaults stand before the host's styles in each style array, so
 * the host's values win.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { Tag, type TagRecord } from './Tag';

interface Props<Data extends TagRecord> {
  data?: readonly Data[] | null;
  /**
   * `index` is the tag's place in `data` as the host passed it, not its place among the drawn
   * tags.
   */
  onPress?: (data: Data, index: number) => void;
  tagStyle?: StyleProp<Themed<ViewStyle>>;
  tagTextStyle?: StyleProp<Themed<TextStyle>>;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** Tags in a row; nothing where there are none. */
export function Tags<Data extends TagRecord>({ data, onPress, tagStyle, tagTextStyle, style }: Props<Data>) {
  const tags = entriesOf(data);
  if (tags.length === 0) return null;
  return (
    <View style={[{ flexDirection: 'row' }, style]}>
      {tags.map((tag, index) => (
        <Tag
          key={index}
          data={tag}
          style={[{ marginRight: index < tags.length - 1 ? 8 : 0 }, tagStyle]}
          textStyle={[{ fontSize: '$font_size_hint' }, tagTextStyle]}
          onPress={onPress && (() => onPress(tag, data!.indexOf(tag)))}
        />
      ))}
    </View>
  );
}
