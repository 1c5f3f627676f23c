/*
 * Draws an after-sale case from one record in three blocks: a header, a pressable body with the
 * goods and the status, and a footer with buttons. The footer stands outside the pressable body,
 * so a press on a button is reported through `onPressFooter` alone. The caller's styles form one
 * map for the whole card: the card uses the names in its own `looks` and passes the same map on to
 * the status box and the footer.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf, isEmpty } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { Tag } from '../../display/Tag/Tag';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { Footer, type FooterButton, type footerLooks } from './Footer';
import { StatusBox, type statusLooks } from './StatusBox';

interface AfterSaleRecord<Button> {
  /**
   * Without it no icon is drawn and the name moves to the left edge.
   */
  headerIcon?: string | null;
  name?: string | null;
  compId?: string | number | null;
  headerRight?: string | null;
  /**
   * Without it the picture is drawn with no source and still takes its 54 by 54 points, so the
   * texts beside it don't move.
   */
  uri?: string | null;
  ssuName?: string | null;
  format?: string | null;
  /**
   * Lines of a label and its value, such as "申请" and "2箱". A tag follows only where `status` isn't
   * empty.
   */
  list?: readonly { left?: string | null; right?: string | null; status?: string | null }[] | null;
  currentStatus?: string | null;
  reason?: string | null;
  /** Six digits after a "#". */
  statusColor?: string | null;
  /**
   * With an empty list the footer draws nothing.
   */
  footData?: readonly Button[] | null;
}

/**
 * `Sale` is the caller's own type, so `onPressContent` returns the record with the fields this
 * card doesn't know.
 */
interface Props<Sale> {
  data: Sale;
  /**
   * Called for a press anywhere in the body, including the status box.
   */
  onPressContent?: (data: Sale) => void;
  /**
   * `index` is the button's position in `footData`.
   */
  onPressFooter?: (button: FooterButton, index: number) => void;
  style?: StyleProp<Themed<ViewStyle>>;
  /** The styles of the card's parts, including the status box and the footer. */
  styles?: NamedParts<typeof looks & typeof footerLooks & typeof statusLooks>;
}

/** An after-sale case: the customer, the goods, the status and the buttons. */
export function Card<Sale extends AfterSaleRecord<FooterButton>>(props: Props<Sale>) {
  const { data, onPressContent, onPressFooter, style } = props;
  // Covers only the parts drawn here. The status box and the footer get `props.styles` as it came,
  // since their names aren't in `looks`.
  const styles = useNamedParts(looks, props.styles);
  // The lines of `list` have no id, so their index is the key. The first has no top margin,
  // because `contentMid` already keeps the distance to the picture, and each later one has 8.
  return (
    <View style={[styles.card, style]}>
      <View style={styles.header}>
        <View style={styles.headerLeft}>
          {data.headerIcon ? <FastImage source={{ uri: data.headerIcon }} style={styles.topIcon} /> : null}
          <Text numberOfLines={2} style={styles.name}>
            {data.name}
          </Text>
          <Text style={styles.compId}>{data.compId}</Text>
        </View>
        <Text style={styles.headerRight}>{data.headerRight}</Text>
      </View>
      <TouchableOpacity activeOpacity={0.7} style={styles.content} onPress={() => onPressContent?.(data)}>
        <View style={styles.contentTop}>
          <FastImage source={data.uri ? { uri: data.uri } : undefined} style={styles.ssuIcon} />
          <View style={styles.contentTopRight}>
            <Text style={styles.ssuName}>{data.ssuName}</Text>
            <Text style={styles.format}>{data.format}</Text>
          </View>
        </View>
        <View style={styles.contentMid}>
          {entriesOf(data.list).map(({ left, right, status }, index) => (
            <View key={index} style={[styles.midItem, { marginTop: index === 0 ? 0 : 8 }]}>
              <Text style={styles.midLeftText}>{left}</Text>
              <Text style={styles.midRightText}>{right}</Text>
              {isEmpty(status) ? null : (
                <Tag data={{ name: status! }} style={styles.statusView} textStyle={styles.statusText} />
              )}
            </View>
          ))}
        </View>
        <StatusBox
          left={data.currentStatus}
          right={data.reason}
          color={data.statusColor}
          style={styles.statusBoxStyle}
          styles={props.styles}
        />
      </TouchableOpacity>
      <Footer data={data} styles={props.styles} onPress={onPressFooter} />
    </View>
  );
}

/**
 * The margin of 62 in `contentMid` is the picture's width of 54 plus the 8 beside it, so these
 * three values must change together. In a line the label may take half of the width and the tag
 * 40%. The value between them is the part that may shrink, so a long one wraps instead of pushing
 * the tag out.
 */
const looks = CStyleSheet.create({
  card: { padding: 16, borderRadius: '$borderRadius_xl', backgroundColor: '$container_bg_color' },
  header: { flexDirection: 'row', alignItems: 'center' },
  headerLeft: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  topIcon: { width: 12, height: 12, marginRight: 8 },
  name: { flexShrink: 1, color: '$text_color', fontSize: '$font_size_hint' },
  compId: { marginLeft: 8, color: '$text_color_sub', fontSize: '$font_size_hint' },
  headerRight: { marginLeft: 8, color: '$text_color', fontSize: '$font_size_hint' },
  content: { marginTop: 16 },
  contentTop: { flexDirection: 'row' },
  ssuIcon: { width: 54, height: 54, borderRadius: '$borderRadius_s' },
  contentTopRight: { flex: 1, marginLeft: 8 },
  ssuName: { color: '$text_color', fontSize: '$font_size' },
  format: { marginTop: 8, color: '$text_color_sub', fontSize: '$font_size_hint' },
  // Below the texts, to the right of the picture.
  contentMid: { marginTop: 8, marginLeft: 62 },
  midItem: { flexDirection: 'row', alignItems: 'center' },
  midLeftText: { maxWidth: '50%', color: '$text_color', fontSize: '$font_size_hint' },
  midRightText: { flexShrink: 1, marginLeft: 4, color: '$text_color_sub', fontSize: '$font_size_hint' },
  statusView: {
    maxWidth: '40%',
    marginLeft: 8,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: '$borderRadius_s',
    backgroundColor: '$waiting_color | 0.15',
  },
  statusText: { color: '$waiting_color', fontSize: '$font_size_tag' },
  statusBoxStyle: { marginTop: 16 },
});
