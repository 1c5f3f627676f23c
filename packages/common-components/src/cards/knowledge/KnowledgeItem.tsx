/*
 * Draws an article as a row with icon and title, a shortened text and a time, leaving out each of
 * these that is null or empty. The row itself stays even when it has neither icon nor title.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CStyleSheet, FastImage, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  data: { icon?: string | null; title?: string | null; content?: string | null; time?: string | null };
  /**
   * Longer content is cut off after this many lines; the title has no such limit.
   */
  numberOfContentLines?: number;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof stylesDefault>;
}

/** An article's head and first lines. */
export function KnowledgeItem({ data, numberOfContentLines = 2, style, styles }: Props) {
  // The names here are styles, not values: icon is the look of the picture, while data.icon is its
  // address.
  const { box, titleBox, icon, textTitle, textContent, textTime } = useNamedParts(stylesDefault, styles);
  return (
    <View style={[box, style]}>
      <View style={titleBox}>
        {data.icon ? <FastImage source={{ uri: data.icon }} resizeMode="stretch" style={icon} /> : null}
        {data.title ? <Text style={textTitle}>{data.title}</Text> : null}
      </View>
      {data.content ? (
        <Text numberOfLines={numberOfContentLines} style={textContent}>
          {data.content}
        </Text>
      ) : null}
      {data.time ? <Text style={textTime}>{data.time}</Text> : null}
    </View>
  );
}

/**
 * The title takes the width that the icon leaves, which is the row less 14 + 8 = 22.
 */
export const stylesDefault = CStyleSheet.create({
  box: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16, backgroundColor: '$container_bg_color' },
  titleBox: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 14, height: 12, marginRight: 8 },
  textTitle: { flex: 1, color: '$text_color', fontSize: 16, fontWeight: 'bold' },
  textContent: { marginTop: 8, color: '$text_color_sub', fontSize: '$font_size_md' },
  textTime: { marginTop: 8, color: '$text_color_hint', fontSize: '$font_size_hint' },
});
