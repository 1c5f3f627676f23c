/*
 * Shows the basic views, texts, pictures, touchables and lists, styled with theme tokens where a
 * theme should decide. The style constants are shared and combined by spreading, and one list of
 * goods feeds the scroll view and both lists. Presses is the only part with state; as it stands
 * inside InThemes, it is mounted once per theme and each copy counts for itself.
 */
import {
  ActivityIndicator,
  FastImage,
  FlatList,
  Image,
  ImageBackground,
  ScrollView,
  SectionList,
  Text,
  TextInput,
  TouchableHighlight,
  TouchableOpacity,
  View,
} from 'common-components';
import { useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';
import { goodsPicture } from './samplePictures';

const goods = ['番茄', '土豆', '西兰花', '大葱', '青椒', '油麦菜'];
/**
 * as const keeps the tokens as literal types, where a plain object would widen them to string.
 */
const text = { color: '$text_color', fontSize: '$font_size' } as const;
/**
 * Shares no key with text, so the two can be spread in either order with the same result.
 */
const block = {
  backgroundColor: '$container_bg_color',
  borderRadius: '$borderRadius_m',
  padding: 12,
} as const;
/**
 * Pictures loaded from a uri take no size from their content, so width and height have to be set
 * or nothing shows.
 */
const picture = { width: 56, height: 56, borderRadius: '$borderRadius_m' } as const;
const source = { uri: goodsPicture('番茄') };

/**
 * Both touchables raise the same count, so the number is the sum of presses on either. They differ
 * in feedback alone: one fades, the other shows its underlayColor.
 */
function Presses() {
  const [presses, setPresses] = useState(0);
  // Counts from the previous value, so presses that come before the next render are not lost.
  const press = () => setPresses(count => count + 1);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
      <TouchableOpacity style={block} onPress={press}>
        <Text style={{ color: '$primary_color' }}>按下变淡</Text>
      </TouchableOpacity>
      <TouchableHighlight style={block} underlayColor="#E0EAFE" onPress={press}>
        <Text style={{ color: '$primary_color' }}>按下变色</Text>
      </TouchableHighlight>
      <Text style={text}>{presses}</Text>
    </View>
  );
}

/**
 * The lists share a height of 220. flexGrow: 0 keeps the horizontal strip at the height of its
 * content, and the row below takes the rest, split into two equal columns by flex: 1. The strip
 * holds the goods twice, 12 texts from 6 names, to have enough to scroll; the names repeat, so the
 * position is the key.
 */
const Demo = () => (
  <>
    <Piece name="View" about="texts, fields and pictures take tokens in their styles">
      <InThemes>
        <View style={{ ...block, gap: 8 }}>
          <Text style={text}>到货 128 箱</Text>
          <TextInput style={text} placeholder="备注" placeholderTextColor="$text_color_hint" />
          <View style={{ flexDirection: 'row', gap: 8 }}>
            <Image style={picture} source={source} />
            <FastImage style={picture} source={source} />
            <ImageBackground style={picture} source={source}>
              <Text style={{ color: '$text_color_revert', backgroundColor: '$primary_color' }}>新</Text>
            </ImageBackground>
            <ActivityIndicator color="$primary_color" />
          </View>
        </View>
        <Presses />
      </InThemes>
    </Piece>
    <Piece name="FlatList" about="lists and scroll views" style={{ height: 220 }}>
      <ScrollView horizontal style={{ flexGrow: 0 }} contentContainerStyle={{ gap: 8, padding: 8 }}>
        {[...goods, ...goods].map((name, at) => (
          <Text key={at} style={{ ...text, ...block }}>
            {name}
          </Text>
        ))}
      </ScrollView>
      <View style={{ flex: 1, flexDirection: 'row' }}>
        <FlatList
          style={{ flex: 1 }}
          data={goods}
          renderItem={({ item }) => <Text style={{ ...text, padding: 8 }}>{item}</Text>}
        />
        <SectionList
          style={{ flex: 1 }}
          sections={[{ title: '今日', data: goods }]}
          renderSectionHeader={({ section }) => <Text style={{ ...block, ...text }}>{section.title}</Text>}
          renderItem={({ item }) => <Text style={{ ...text, padding: 8 }}>{item}</Text>}
        />
      </View>
    </Piece>
  </>
);

export default {
  name: 'ActivityIndicator, FastImage, FlatList, GHScrollView, Image, ImageBackground, RefreshControl, ScrollView, SectionList, Text, TextInput, TouchableHighlight, TouchableOpacity, View',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
