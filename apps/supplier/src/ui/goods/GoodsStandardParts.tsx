/*
 * Draws the two scrolling bodies of the goods-standard sheet: the list of inspection points with
 * their pictures, and the attributes in headed groups. Both get loaded data through their props
 * and leave out whatever is empty, so an incomplete entry leaves no blank lines. A tap on a
 * picture hands the whole picture list of its entry to the parent, which decides how to show it.
 * The only state is the measured width of a picture strip.
 */
import { Thumbnail } from '@zv/pictures';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { blocks } from '../theme/blocks';
import { color } from '../theme/color';
import type { GoodsAttribute, GoodsAttributes, GoodsStandard } from './api';

/** The space on both sides of the sheet. */
export const sheetMargin = 24;
/**
 * Becomes the `padding` of `body` through the shorthand property. The `paddingBottom` of 24 there
 * takes precedence at the bottom.
 */
const padding = 16;

interface StandardListProps {
  standards: GoodsStandard[];
  /** Gets all pictures of the entry. */
  onPressPicture: (pictures: string[]) => void;
}

/**
 * The entries carry no id, so their position is the key. That suffices as long as the list is
 * replaced as a whole and not reordered. A missing name still prints its label, while the other
 * texts vanish with their labels.
 */
export const StandardList = ({ standards, onPressPicture }: StandardListProps) => (
  <ScrollView contentContainerStyle={styles.body}>
    {standards.map(({ inspectionName, desc, images, standardStr, discardStandardStr }, at) => (
      <View key={at} style={styles.standard}>
        <Text style={styles.name}>{`指标名称 : ${inspectionName ?? ''}`}</Text>
        {desc ? <Text style={styles.grey}>{desc}</Text> : null}
        <PictureStrip pictures={images ?? []} onPress={onPressPicture} />
        {standardStr ? <Text style={styles.grey}>{`商品合格标准：${standardStr}`}</Text> : null}
        {discardStandardStr ? <Text style={styles.grey}>{`商品报废标准：${discardStandardStr}`}</Text> : null}
      </View>
    ))}
  </ScrollView>
);

/** Each picture is as wide as the entry. */
function PictureStrip({ pictures, onPress }: { pictures: string[]; onPress: (all: string[]) => void }) {
  // Zero until the first layout reports the strip's width. Paging stops at multiples of that
  // width, so each picture must be exactly as wide, or the pages would drift: at 300 wide, the
  // third picture has to start at 600.
  const [width, setWidth] = useState(0);
  // Must stay below `useState`, because hooks have to run in the same order on every render, even
  // if the pictures become empty.
  if (pictures.length === 0) return null;
  return (
    <ScrollView
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {pictures.map((uri, index) => (
        <Pressable
          key={index}
          accessibilityRole="imagebutton"
          accessibilityLabel={`图片${index + 1}`}
          onPress={() => onPress(pictures)}
        >
          <Thumbnail source={{ uri }} style={[styles.picture, { width }]} />
          <Text style={styles.place}>{`${index + 1}/${pictures.length}`}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * The order here is the order on the screen, whatever order the answer has.
 */
const groups: [keyof GoodsAttributes, string][] = [
  ['coreAttrList', '核心属性'],
  ['qualityAttrList', '质量属性'],
  ['managementAttrList', '经营属性'],
];

/**
 * The lines of one attribute, from top to bottom. A line without a value is left out together with
 * its label.
 */
const rows: [keyof GoodsAttribute, string][] = [
  ['attrItem', '属性项：'],
  ['attrDesc', '属性项说明：'],
  ['valueDesc', '属性值说明：'],
];

/**
 * Every second entry of a group is shaded, at positions 1, 3 and so on. The count starts anew in
 * each group, so the first entry below a heading is always plain.
 */
export const AttributeGroups = ({ attributes }: { attributes: GoodsAttributes }) => (
  <ScrollView contentContainerStyle={styles.body}>
    {groups.map(([field, heading]) => {
      // Null, missing and empty lists all end here, and then the heading is left out too.
      const entries = attributes[field] ?? [];
      if (entries.length === 0) return null;
      return (
        <View key={field}>
          <Text style={styles.heading}>{heading}</Text>
          {entries.map((entry, at) => (
            <View key={at} style={[styles.entry, at % 2 === 1 && styles.shaded]}>
              {rows.map(([key, label]) =>
                entry[key] ? (
                  <View key={key} style={styles.row}>
                    <Text style={styles.key}>{label}</Text>
                    <Text style={styles.value}>{entry[key]}</Text>
                  </View>
                ) : null,
              )}
            </View>
          ))}
        </View>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  body: { padding, paddingBottom: 24 },
  standard: { marginBottom: 18 },
  name: { fontSize: 15, color: color.fontColor },
  grey: { ...blocks.grey, marginTop: 4 },
  strip: { marginVertical: 8 },
  picture: { height: 200, borderRadius: 6 },
  place: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 16,
    color: '#FFFFFF',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  heading: { fontSize: 15, fontWeight: '500', color: color.fontColor, marginVertical: 8 },
  entry: { paddingVertical: 8 },
  shaded: { backgroundColor: '#F7F8F9' },
  row: { flexDirection: 'row', marginVertical: 2 },
  key: { ...blocks.grey, flex: 1, textAlign: 'right', fontSize: 13 },
  value: { ...blocks.text, flex: 2, paddingLeft: 6, fontSize: 13 },
});
