/*
 * Draws one of an order's goods: supplier line, picture, name, format, tags and price lines, then
 * the goods that come along with it, and a footer with status and button. The main good and its
 * extras share one helper for their price lines. There are three targets for a press: the card,
 * the status and the button, each with its own callback. The status takes presses just when its
 * record names a page.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { Button } from '../../forms/Button/Button';
import type { ButtonType } from '../../forms/Button/types';
import { TouchBox } from '../../layout/TouchBox/TouchBox';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { LoadStatusImage } from './CommonImg';
import { CommonTags, type TagData } from './CommonTags';
import { OrderManageInfo } from './OrderManageInfo';

/**
 * One line of price or quantity: optional chips, then a text that is shown unformatted, in its own
 * colour if it has one.
 */
interface PriceLine {
  tag?: TagData;
  text?: string | null;
  color?: string | null;
}

interface GoodStatus {
  label?: string | null;
  desc?: string | null;
  /** The page that a press on the status opens. Without it, the status can't be pressed. */
  jump_content?: string | null;
}

interface OrderGoodRecord<Status> {
  supplier_name?: string | null;
  delivery_name?: string | null;
  img?: string | null;
  name?: string | null;
  format?: string | null;
  tags?: TagData;
  item_num?: readonly PriceLine[] | null;
  /** Goods that come along with it. */
  extra?: readonly { tags?: TagData; name?: string | null; item_num?: readonly PriceLine[] | null }[] | null;
  status?: Status | null;
}

/**
 * Status is generic so that onPressStatus hands back the caller's own type, including fields
 * beyond those of GoodStatus.
 */
interface Props<Status> {
  data: OrderGoodRecord<Status>;
  /** Without a picture the texts begin at the left edge. */
  alignLeftWithoutImg?: boolean;
  /**
   * Passed on as it is. When left out, it arrives as undefined and the default of LoadStatusImage
   * applies, which shows the logo.
   */
  displayLoadErrorImage?: boolean;
  btnName?: string;
  btnType?: ButtonType;
  onPress?: () => void;
  onPressBtn?: () => void;
  /**
   * Called with the very status object from data, not with the three fields picked out of it.
   */
  onPressStatus?: (status: Status) => void;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof styleDefault>;
}

/** One of the goods of an order. */
export function OrderGood<Status extends GoodStatus>(props: Props<Status>) {
  const { data, alignLeftWithoutImg, displayLoadErrorImage, btnName, btnType = 'ghost-primary' } = props;
  // The fallback to an empty object makes a null status behave like one without fields, so the
  // checks below need no null test.
  const { label, desc, jump_content } = data.status ?? {};
  const styles = useNamedParts(styleDefault, props.styles);

  // A function inside the component because it needs the merged styles. It accepts null, since
  // item_num may be null both on the good and on its extras.
  const priceLines = (lines?: readonly PriceLine[] | null) =>
    entriesOf(lines).map(({ tag, text, color }, index) => (
      <View key={index} style={styles.priceBox}>
        <CommonTags data={tag} style={{ marginRight: 4 }} />
        <Text style={[styles.textPrice, color ? { color } : null]}>{text}</Text>
      </View>
    ));

  // The footer appears if there is a label, a desc or a button name; a status of {} alone gives
  // none. With desc '缺货' and label '3箱' it reads '缺货: 3箱'. Without jump_content the status gets
  // undefined as its handler and not an empty function, so that the press reaches the card's
  // onPress. The assertion on data.status holds there because a jump_content can come from nowhere
  // but a status.
  return (
    <TouchBox activeOpacity={0.7} style={[styles.outBox, props.style]} onPress={props.onPress}>
      <OrderManageInfo
        managementDesc={data.supplier_name}
        distributionDesc={data.delivery_name}
        style={styles.manageInfo}
      />
      <View style={styles.mainBox}>
        <LoadStatusImage
          image={data.img}
          displayLoadErrorImage={displayLoadErrorImage}
          isRenderEmptyWithoutImg={alignLeftWithoutImg}
        />
        <View style={styles.contentBox}>
          <Text style={styles.textTitle}>{data.name}</Text>
          {data.format ? <Text style={styles.textDesc}>{data.format}</Text> : null}
          <CommonTags data={data.tags} style={{ marginTop: 8, alignSelf: 'flex-start' }} />
          {priceLines(data.item_num)}
          {entriesOf(data.extra).map((good, index) => (
            <View key={index}>
              <View style={styles.extraTitleBox}>
                <CommonTags data={good.tags} style={{ marginRight: 4 }} />
                <Text style={styles.textTitle}>{good.name}</Text>
              </View>
              {priceLines(good.item_num)}
            </View>
          ))}
        </View>
      </View>
      {label || desc || btnName ? (
        <View style={styles.bottomBox}>
          <TouchBox
            accessibilityRole="button"
            style={styles.statusBox}
            onPress={jump_content ? () => props.onPressStatus?.(data.status!) : undefined}
          >
            <Text style={styles.textStatus}>
              {desc ? `${desc}: ` : ''}
              {label}
            </Text>
            {jump_content ? (
              <CommonIcon name="ic_arrow_right" size={12} color="$text_color_sub" style={{ marginLeft: 4 }} />
            ) : null}
          </TouchBox>
          {btnName ? (
            <Button type={btnType} hitSlop={8} style={styles.button} onPress={props.onPressBtn}>
              {btnName}
            </Button>
          ) : null}
        </View>
      ) : null}
    </TouchBox>
  );
}

/**
 * The status box takes the free width of the footer, which keeps the button at the right even when
 * the status has no text. In the content box, alignSelf on the tags matters when the data is a
 * single record: the style then lands on the chip itself, which would otherwise stretch across the
 * column.
 */
export const styleDefault = CStyleSheet.create({
  outBox: { padding: 16, backgroundColor: '$container_bg_color' },
  manageInfo: { marginBottom: 16 },
  mainBox: { flexDirection: 'row' },
  contentBox: { flexShrink: 1, paddingLeft: 12 },
  textTitle: { flexShrink: 1, color: '$text_color', fontSize: '$font_size', fontWeight: 'bold' },
  textDesc: { marginTop: 8, color: '$text_color_sub', fontSize: '$font_size_hint' },
  priceBox: { marginTop: 8, flexDirection: 'row', alignItems: 'center' },
  textPrice: { flexShrink: 1, color: '$text_color', fontSize: '$font_size_hint' },
  extraTitleBox: { marginTop: 12, flexDirection: 'row', alignItems: 'center' },
  bottomBox: { marginTop: 16, flexDirection: 'row', alignItems: 'center' },
  statusBox: { flex: 1, marginRight: 32, flexDirection: 'row', alignItems: 'center' },
  textStatus: { flexShrink: 1, color: '$text_color_sub', fontSize: '$font_size_hint' },
  button: { height: 28, paddingHorizontal: 10 },
});
