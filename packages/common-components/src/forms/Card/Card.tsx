/*
 * Draws a form section: a row with title, star, tags and description, then a thin line and the
 * children. It keeps no state, and the type parameter lets `onTagPress` receive the same record
 * type that `tags` holds.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { TagRecord } from '../../display/Tag/Tag';
import { Tags } from '../../display/Tag/Tags';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props<Data extends TagRecord> {
  title?: string;
  desc?: string;
  /** Marks the section as required. */
  showTag?: boolean;
  showLine?: boolean;
  tags?: readonly Data[];
  onTagPress?: (tag: Data) => void;
  style?: StyleProp<Themed<ViewStyle>>;
  titleStyle?: StyleProp<Themed<TextStyle>>;
  children?: ReactNode;
}

/** A section of a form under its title. */
export function Card<Data extends TagRecord>(props: Props<Data>) {
  // Star and line are on by default, so an optional section has to pass `showTag={false}`. That
  // switch concerns the star only; `tags` are passed on either way.
  const { title = '', desc = '', showTag = true, showLine = true, tags, onTagPress, children } = props;
  return (
    <View style={[styles.section, props.style]}>
      <View style={styles.titleRow}>
        <Text style={[styles.title, props.titleStyle]}>{title}</Text>
        {showTag && <Text style={styles.required}>*</Text>}
        <Tags data={tags} onPress={onTagPress} />
        {desc !== '' && <Text style={styles.desc}>{desc}</Text>}
      </View>
      {showLine && <View style={styles.line} />}
      {children}
    </View>
  );
}

/**
 * The title row has a fixed height, and `desc` may shrink when space is short. The left padding
 * also indents the line and the children.
 */
const styles = CStyleSheet.create({
  section: { paddingLeft: 16, backgroundColor: '$container_bg_color' },
  titleRow: { height: 44, flexDirection: 'row', alignItems: 'center' },
  title: { color: '$text_color', fontWeight: 'bold', fontSize: '$font_size_md' },
  required: { color: '$warning_color', fontSize: '$font_size_xl', marginHorizontal: 5, height: 18 },
  desc: { flexShrink: 1, color: '$text_color_sub', fontSize: '$font_size_hint' },
  line: { height: CStyleSheet.hairlineWidth, backgroundColor: '$border_color' },
});
