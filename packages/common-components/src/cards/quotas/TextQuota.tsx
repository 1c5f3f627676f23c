/*
 * Draws an indicator as text in three arrangements: name and values in one line, values over name,
 * or name over values. They share `Values`, which puts current value, total, unit and arrow in
 * that order and leaves out what is empty. The arrangements differ only in the box around it and
 * in the styles they hand to it. An indicator without a name isn't drawn at all.
 */
import { isEmpty } from '../../common/commonUtils';
import { useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import {
  currentLook,
  getValueSeparator,
  type LayoutProps,
  leadsToPage,
  type TargetQuota,
  totalLook,
} from './targetQuota';

type Props<Quota> = LayoutProps<Quota, typeof cStyles>;

/** Name and values in one line. */
export function QuotaHorizontal<Quota extends TargetQuota>(props: Props<Quota>) {
  const { quota, onQuotaPress, style } = props;
  const styles = useNamedParts(cStyles, props.styles);
  // The name leads the line, so values without one are not shown. The check comes after the hook,
  // which must run on each render.
  if (isEmpty(quota.name)) return null;
  return (
    <TouchableOpacity
      activeOpacity={1}
      style={[styles.quotaBox, style]}
      onPress={() => onQuotaPress?.(quota)}
    >
      <Text style={styles.quotaName}>{`${quota.name}：`}</Text>
      <Values quota={quota} current={styles.quotaCurrent} total={styles.quotaTotal} unit={styles.quotaUnit} />
    </TouchableOpacity>
  );
}

/** The values over the name. */
export const QuotaVertical1 = <Quota extends TargetQuota>(props: Props<Quota>) => <Vertical {...props} />;

/** The name over the values. */
export const QuotaVertical2 = <Quota extends TargetQuota>(props: Props<Quota>) => (
  <Vertical {...props} nameFirst />
);

/**
 * Both vertical layouts end up here, and `nameFirst` only moves the same name element from below
 * the values to above them.
 */
function Vertical<Quota extends TargetQuota>(props: Props<Quota> & { nameFirst?: boolean }) {
  const { quota, onQuotaPress, style, nameFirst } = props;
  // The current value takes `quotaVerBase` first and `quotaVerCurrent` on top, while total and
  // unit take the base alone.
  const { quotaVerBox, quotaVerBase, quotaVerCurrent, quotaVerName } = useNamedParts(cStyles, props.styles);
  if (isEmpty(quota.name)) return null;
  const name = <Text style={quotaVerName}>{quota.name}</Text>;
  return (
    <TouchableOpacity activeOpacity={1} style={[quotaVerBox, style]} onPress={() => onQuotaPress?.(quota)}>
      {nameFirst && name}
      <View style={[valuesRow, { justifyContent: 'center' }]}>
        <Values
          quota={quota}
          current={[quotaVerBase, quotaVerCurrent]}
          total={quotaVerBase}
          unit={quotaVerBase}
        />
      </View>
      {!nameFirst && name}
    </TouchableOpacity>
  );
}

type Look = Parameters<typeof Text>[0]['style'];

/**
 * Returns a fragment, so the texts become direct children of the caller's row and can wrap one by
 * one. The separator is part of the total's text and vanishes with it: a current value of 5 with
 * no total and the unit "元" gives just "5" and "元". Looks that depend on the record come after the
 * given ones and so win over them.
 */
const Values = (props: { quota: TargetQuota; current: Look; total: Look; unit: Look }) => {
  const { quota } = props;
  const { current, total, unit } = quota;
  return (
    <>
      {!isEmpty(current) && <Text style={[props.current, currentLook(quota)]}>{current}</Text>}
      {!isEmpty(total) && (
        <Text style={[props.total, totalLook(quota)]}>{`${getValueSeparator(quota)}${total}`}</Text>
      )}
      {!isEmpty(unit) && <Text style={props.unit}>{unit}</Text>}
      {leadsToPage(quota) && <CommonIcon name="ic_arrow_right" size={12} color="$text_color_secondary" />}
    </>
  );
};

// Long values wrap, so that they don't cover their neighbours.
const valuesRow = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' } as const;
const small = { color: '$text_color_secondary', fontSize: '$font_size_sm' } as const;

/**
 * Exported for the type of the cell styles in DGridQuotas. `quotaVerCurrent` is empty so that
 * callers can style the current value alone. In the vertical box of 100, a line of values takes 36
 * and the name 20, so values that wrap once still fit with 92, but a third line would not.
 */
export const cStyles = CStyleSheet.create({
  quotaBox: valuesRow,
  quotaName: small,
  quotaCurrent: { color: '$text_color', fontSize: '$font_size_sm' },
  quotaTotal: small,
  quotaUnit: small,
  quotaVerBox: { height: 100, alignItems: 'center', justifyContent: 'center' },
  quotaVerBase: { height: 36, color: '$text_color', fontSize: '$font_size_st', lineHeight: 36 },
  quotaVerCurrent: {},
  quotaVerName: { ...small, height: 20, lineHeight: 20 },
});
