/*
 * Shows the theme's colours, text sizes, corner radii and the device's measures. Most samples are
 * made by walking the library's own configuration objects, so an added token appears without a
 * change here. Styles name tokens instead of values, which lets the surrounding theme decide how
 * they are drawn. Scale reads the theme directly to print its size factor beside a converted
 * height.
 */
import {
  borderRadiusConfig,
  CStyleSheet,
  Device,
  getTransFormedStyle,
  mergeStyles,
  Text,
  textFontConfig,
  themes,
  View,
  withTheme,
} from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

/**
 * The swatch sets no background, since Colours adds one per token, and likewise the corner gets
 * its radius from Demo. The corner's background is a token followed by an alpha of 30%.
 */
const styles = CStyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  colour: { width: 148, flexDirection: 'row', alignItems: 'center', gap: 6 },
  swatch: { width: 20, height: 20, borderWidth: 1, borderColor: '$border_color' },
  name: { flex: 1, fontSize: 10, color: '$text_color' },
  corner: { width: 60, height: 40, backgroundColor: '$primary_color | 30%' },
});

/**
 * Matches both spellings in any letter case. Only names are collected, and only from the default
 * theme, so a colour token found solely in another theme would not be listed.
 */
const colours = Object.keys(themes.default).filter(token => /colou?r/i.test(token));

/**
 * The cast merely satisfies the style's type; at run time the token itself is passed. The label
 * drops its first character, so $primary_color reads primary_color.
 */
const Colours = () => (
  <View style={styles.wrap}>
    {colours.map(token => (
      <View key={token} style={styles.colour}>
        <View style={[styles.swatch, { backgroundColor: token as '$primary_color' }]} />
        <Text style={styles.name} numberOfLines={1}>
          {token.slice(1)}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * Converts a height of 20 by the same function a style would go through and prints the outcome.
 * Without a theme it falls back to an empty object, so the conversion still has an argument.
 */
const Scale = withTheme(({ theme }) => (
  <Text style={styles.name}>{`$sizeScale ${theme?.$sizeScale}: 20 is drawn as ${
    getTransFormedStyle(theme ?? {}, { height: 20 }).height
  }`}</Text>
));

const Demo = () => (
  <>
    <Piece name="themes" about="their colours">
      <InThemes>
        <Colours />
      </InThemes>
    </Piece>
    <Piece name="textFontConfig" about="the sizes of texts">
      {Object.keys(textFontConfig).map(size => (
        <Text key={size} style={{ fontSize: size as '$font_size', color: '$text_color' }}>
          {`到货 128 箱  ${size}`}
        </Text>
      ))}
      <Scale />
    </Piece>
    <Piece name="borderRadiusConfig" about="corners; a colour with an alpha">
      <View style={styles.wrap}>
        {Object.entries(borderRadiusConfig).map(([token, borderRadius]) => (
          <View key={token} style={mergeStyles(styles.corner, { borderRadius })} />
        ))}
      </View>
    </Piece>
    <Piece name="Device" about="the phone's measures">
      {Object.entries(Device).map(([measure, value]) => (
        <Text key={measure} style={styles.name}>{`${measure}: ${value}`}</Text>
      ))}
    </Piece>
  </>
);

export default {
  name: 'borderRadiusConfig, Consumer, CStyleSheet, Device, getStyles, getTransFormedStyle, getTransformedStyles, mergeStyles, Provider, resolveProviderValue, textFontConfig, themes, themeSize, useTheme, withTheme, WithTheme',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
