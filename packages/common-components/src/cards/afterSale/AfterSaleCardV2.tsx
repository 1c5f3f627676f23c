/*
 * Draws an after-sale case as one pressable card: a line with time and type, the supplier and the
 * delivery, a picture beside the texts and figures, and the status at the bottom. Title,
 * description and figures disappear when they are empty, while the top line is drawn even without
 * texts. The looks of the parts are merged with the caller's by name before they are handed to the
 * smaller components that draw the figures and the status.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { TouchBox } from '../../layout/TouchBox/TouchBox';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { LoadStatusImage } from '../order/CommonImg';
import { OrderManageInfo } from '../order/OrderManageInfo';
import { DGridQuotas } from '../quotas/DGridQuotas';
import type { TargetQuota } from '../quotas/targetQuota';
import { StatusBox } from './StatusBox';

interface Props {
  data: {
    time?: string | null;
    type_desc?: string | null;
    supplier_name?: string | null;
    delivery_name?: string | null;
    /**
     * Without it a placeholder keeps the picture's place, unless `alignLeftWithoutImg` is set.
     */
    image?: string | null;
    title?: string | null;
    desc?: string | null;
    /**
     * An empty list draws no grid at all, so its top margin disappears too.
     */
    detail?: readonly TargetQuota[] | null;
    user_role_str?: string | null;
    current_status?: string | null;
    /** Six digits after a "#". */
    statusColor?: string | null;
  };
  /** Without a picture the texts begin at the left edge. */
  alignLeftWithoutImg?: boolean;
  displayLoadErrorImage?: boolean;
  onPress?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
  /**
   * Keyed by the names in `looks`. `textQuota` styles the name, the total and the unit of a figure
   * alike. `statusBox` comes after the grey background in the list of styles, so a background set
   * there wins.
   */
  styles?: NamedParts<typeof looks>;
}

/** An after-sale case with its figures and its status. */
export function AfterSaleCardV2({ data, alignLeftWithoutImg, displayLoadErrorImage, ...props }: Props) {
  const styles = useNamedParts(looks, props.styles);
  const details = entriesOf(data.detail);
  // The status box derives a pale background from `statusColor`, but a background passed in as a
  // style beats it. That is why the grey one is passed only if there is no colour; otherwise it
  // would hide the pale one.
  return (
    <TouchBox activeOpacity={0.7} style={[styles.outBox, props.style]} onPress={props.onPress}>
      <View style={[styles.commonRow, styles.upBox]}>
        <Text style={styles.textTime}>{data.time}</Text>
        <Text style={styles.textStatus}>{data.type_desc}</Text>
      </View>
      <OrderManageInfo
        managementDesc={data.supplier_name}
        distributionDesc={data.delivery_name}
        style={{ marginTop: 8 }}
      />
      <View style={styles.middleBox}>
        <LoadStatusImage
          image={data.image}
          displayLoadErrorImage={displayLoadErrorImage}
          isRenderEmptyWithoutImg={alignLeftWithoutImg}
        />
        <View style={styles.contentBox}>
          {data.title ? <Text style={styles.textTitle}>{data.title}</Text> : null}
          {data.desc ? <Text style={styles.textDesc}>{data.desc}</Text> : null}
          {details.length > 0 && (
            // A press on a figure counts as a press on the card.
            <View pointerEvents="none">
              <DGridQuotas
                showType="horizontal"
                columns={2}
                horizontalSpace={0}
                data={details.map(quota => ({
                  quota,
                  styles: {
                    quotaName: styles.textQuota,
                    quotaTotal: styles.textQuota,
                    quotaUnit: styles.textQuota,
                  },
                }))}
                style={styles.quotasBox}
              />
            </View>
          )}
        </View>
      </View>
      <StatusBox
        left={data.user_role_str}
        right={data.current_status}
        color={data.statusColor}
        style={[data.statusColor ? null : { backgroundColor: '$page_bg_color' }, styles.statusBox]}
      />
    </TouchBox>
  );
}

/**
 * Values that begin with "$" are names in the theme, not colours or sizes. `contentBox` takes the
 * width that the picture leaves, and the whole row if there is no picture.
 */
const looks = CStyleSheet.create({
  outBox: { padding: 16, backgroundColor: '$container_bg_color' },
  commonRow: { flexDirection: 'row', alignItems: 'center' },
  upBox: { justifyContent: 'space-between' },
  textTime: { flex: 1, color: '$text_color_sub', fontSize: '$font_size_hint' },
  textStatus: { color: '$warning_color', fontSize: '$font_size_hint' },
  middleBox: { marginTop: 16, flexDirection: 'row' },
  contentBox: { flex: 1, padding: 12 },
  textTitle: { flexShrink: 1, color: '$text_color', fontSize: '$font_size', fontWeight: 'bold' },
  textDesc: { marginTop: 8, color: '$text_color_sub', fontSize: '$font_size_hint' },
  quotasBox: { marginTop: 8 },
  textQuota: { color: '$text_color', fontSize: '$font_size_hint' },
  statusBox: { marginTop: 16 },
});
