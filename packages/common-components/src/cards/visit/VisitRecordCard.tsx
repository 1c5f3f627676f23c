/*
 * Draws a card with an optional title bar, a picture beside the texts, and a tip below. Empty
 * parts differ: title, picture, state and tip are left out, while the row of tags keeps its
 * height. Presses on the title go to onTitlePress and those elsewhere to onPress. The caller's
 * styles come after the card's own and so override them.
 */
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { Chip } from '../../display/Chip/Chip';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

type Words = StyleProp<Themed<TextStyle>>;

interface Props {
  title?: string | null;
  /** Beside the picture, with the state at its end. */
  subTitle?: string | null;
  stateDesc?: string | null;
  /**
   * The list passes through entriesOf, so null gives no chips.
   */
  tags?: readonly string[] | null;
  desc?: string | null;
  /**
   * Without it the texts take the full width and the tip's left margin drops from 100 to 16.
   */
  image?: string | null;
  tip?: string | null;
  onPress?: () => void;
  /**
   * The title catches its own presses even when this is missing, so pressing it doesn't call
   * onPress.
   */
  onTitlePress?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: {
    titleStyle?: Words;
    subTitleStyle?: Words;
    stateDescStyle?: Words;
    descStyle?: Words;
    tipStyle?: Words;
    /**
     * A width set here doesn't move the tip, whose 100 is made up of 16 of padding, the picture's
     * 72 and its margin of 12. Adjust tipStyle with it.
     */
    imageStyle?: StyleProp<Themed<ImageStyle>>;
  };
}

/** What was seen and done on a visit to a store. */
export function VisitRecordCard(props: Props) {
  // The empty default lets the parts below be read without a check when no styles are given.
  const { title, subTitle, stateDesc, tags, desc, image, tip, style, styles = {} } = props;
  // An activeOpacity of 1 keeps the card from fading under a press.
  return (
    <TouchableOpacity activeOpacity={1} style={[looks.card, style]} onPress={() => props.onPress?.()}>
      {title ? (
        <View style={looks.titleBox}>
          <Text
            numberOfLines={1}
            style={[looks.title, styles.titleStyle]}
            onPress={() => props.onTitlePress?.()}
          >
            {title}
          </Text>
        </View>
      ) : null}
      <View style={looks.content}>
        {image ? <FastImage source={{ uri: image }} style={[looks.image, styles.imageStyle]} /> : null}
        <View style={{ flex: 1 }}>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
            <Text style={[looks.subTitle, styles.subTitleStyle]}>{subTitle}</Text>
            {stateDesc ? <Text style={[looks.state, styles.stateDescStyle]}>{stateDesc}</Text> : null}
          </View>
          <View style={looks.tags}>
            {entriesOf(tags).map((tag, index) => (
              <Chip key={index} label={tag} style={looks.tag} textStyle={looks.tagText} />
            ))}
          </View>
          <Text numberOfLines={2} style={[looks.desc, styles.descStyle]}>
            {desc}
          </Text>
        </View>
      </View>
      {/* Below the texts, to the right of the picture. */}
      {tip ? <Text style={[looks.tip, { marginLeft: image ? 100 : 16 }, styles.tipStyle]}>{tip}</Text> : null}
    </TouchableOpacity>
  );
}

/**
 * The subtitle takes the room the state leaves, which pushes the state to the end of the line.
 */
const looks = CStyleSheet.create({
  card: { backgroundColor: '$container_bg_color' },
  titleBox: { width: '100%', borderBottomWidth: 0.5, borderColor: '$border_color' },
  title: {
    paddingHorizontal: 16,
    color: '$text_color',
    fontSize: '$font_size_md',
    fontWeight: 'bold',
    lineHeight: 37,
  },
  content: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 10, flexDirection: 'row' },
  image: { width: 72, height: 72, marginRight: 12, borderRadius: '$borderRadius_l' },
  subTitle: { flex: 1, color: '$text_color', fontSize: '$font_size' },
  state: { color: '$warning_color', fontSize: '$font_size' },
  // One line of tags; the others are cut off.
  tags: { height: 28, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden' },
  tag: {
    marginTop: 8,
    marginRight: 4,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: '$borderRadius_l',
    backgroundColor: '$primary_color | 0.15',
  },
  tagText: { color: '$primary_color', fontSize: '$font_size_tag' },
  desc: {
    minHeight: 30,
    color: '$text_color_sub',
    fontSize: '$font_size_hint',
    lineHeight: '$font_size_line_height',
  },
  tip: { marginBottom: 12, color: '$text_color_hint', fontSize: '$font_size_hint' },
});
