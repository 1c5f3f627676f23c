/*
 * Turns one tag record or a list of them into chips. Both cases go through the same chip helper,
 * which differs just in the placing style it is handed.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { Tag, type TagRecord } from '../../display/Tag/Tag';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

export type TagData = readonly TagRecord[] | TagRecord | null;

interface Props {
  data?: TagData;
  /** The style of the row, or of the chip when there is a single record. */
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof looks>;
}

/** Small chips in a row, or a single one. */
export function CommonTags({ data, style, styles }: Props) {
  const { tags, tagBox, tagSingleLabelBox, tagsItem, text } = useNamedParts(looks, styles);
  if (!data) return null;
  // A name of length 1 gets the narrower padding. The place style comes last, so it wins over the
  // chip's own looks.
  const chip = (tag: TagRecord, place: StyleProp<Themed<ViewStyle>>, key?: number) => (
    <Tag
      key={key}
      data={tag}
      style={[tagBox, tag.name?.length === 1 && tagSingleLabelBox, place]}
      textStyle={text}
    />
  );
  // The cast is needed because Array.isArray does not rule out a readonly array in the other
  // branch.
  if (!Array.isArray(data)) return chip(data as TagRecord, style);
  const shown = entriesOf<TagRecord>(data);
  // An empty list is truthy and passes the first check, so it is stopped here before an empty row
  // is drawn.
  if (shown.length === 0) return null;
  return (
    <View style={[tags, style]}>
      {shown.map((tag, index) => chip(tag, index < shown.length - 1 && tagsItem, index))}
    </View>
  );
}

const looks = CStyleSheet.create({
  tags: { maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4 },
  tagBox: { height: 14 },
  tagSingleLabelBox: { paddingHorizontal: 3 },
  tagsItem: { marginRight: 8 },
  text: { fontSize: 10 },
});
