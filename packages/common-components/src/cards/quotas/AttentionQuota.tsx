/*
 * Draws a centred tile with a name, an optional second label and an optional value, and a grid of
 * such tiles. A tile hands its own record to `onPress`, while the grid wraps that call to add the
 * index of the cell. Styles and line limits given to the grid are passed on to each tile, which
 * merges the styles with its own looks.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { Grid } from '../../layout/Grid/Grid';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { type TileGridProps, tileGridLook } from './tileGrid';

interface AttentionRecord {
  name?: string;
  /**
   * An empty text counts as missing, so it leaves no blank row between name and value.
   */
  sub_label?: string | null;
  value?: number | string | null;
  /** "Page": a press opens a page. */
  jump_type?: string | null;
}

interface Props<Quota> {
  data: Quota;
  /**
   * Called for a press on the tile whatever `jump_type` says, which decides only about the arrow.
   */
  onPress?: (quota: Quota) => void;
  /** The maximum number of lines of the value and of the second label. */
  numberOfLines?: number;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof looks>;
}

/** What needs attention, and how much of it there is. */
export function AttentionQuota<Quota extends AttentionRecord>(props: Props<Quota>) {
  const { data, onPress, numberOfLines = 1, style } = props;
  const styles = useNamedParts(looks, props.styles);
  // This also decides where the arrow goes: behind the value if there is one, otherwise behind the
  // name. A record of the type "Page" with only a name therefore still shows its arrow, and never
  // two of them.
  const hasValue = !isEmpty(data.value);
  const arrow = data.jump_type === 'Page' && (
    <CommonIcon name="ic_arrow_right" size={12} color="$text_color_sub" style={styles.icon} />
  );
  return (
    <TouchableOpacity activeOpacity={1} style={[styles.itemWrap, style]} onPress={() => onPress?.(data)}>
      <View style={styles.labelWrap}>
        <Text numberOfLines={1} style={styles.labelText}>
          {data.name}
        </Text>
        {!hasValue && arrow}
      </View>
      {data.sub_label ? (
        <View style={styles.subLabelWrap}>
          <Text numberOfLines={numberOfLines} style={styles.subLabelText}>
            {data.sub_label}
          </Text>
        </View>
      ) : null}
      {hasValue && (
        <View style={styles.valueWrap}>
          <Text numberOfLines={numberOfLines} style={styles.valueText}>
            {data.value}
          </Text>
          {arrow}
        </View>
      )}
    </TouchableOpacity>
  );
}

/** Attention tiles in three columns. */
export function GridAttentionQuotas<Quota extends AttentionRecord>(
  props: TileGridProps<Quota, Props<Quota>>,
) {
  // What is taken out here belongs to the tiles or is combined below, and the rest goes to Grid.
  // As `grid` is spread after the defaults, a caller's `columns` of 2 replaces the 3. A missing
  // `numberOfLines` arrives in the tile as undefined and becomes 1 there.
  const { style, styles, numberOfLines, onPress, ...grid } = props;
  return (
    <Grid
      columns={3}
      horizontalSpace={8}
      verticalSpace={16}
      {...grid}
      style={[tileGridLook, style]}
      renderItem={(quota, index) => (
        <AttentionQuota data={quota} {...{ numberOfLines, styles }} onPress={() => onPress?.(quota, index)} />
      )}
    />
  );
}

/**
 * Name, second label and value are each centred as a row, which keeps the arrow right beside its
 * text.
 */
const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;

/**
 * `labelText` and `valueText` may shrink, so that a long text is cut short instead of pushing the
 * arrow out of the tile.
 */
const looks = CStyleSheet.create({
  itemWrap: { width: '100%', padding: 8, backgroundColor: '$crm_content_bg_color' },
  labelWrap: { ...row, paddingHorizontal: 2 },
  labelText: { flexShrink: 1, color: '$text_color_secondary', fontSize: '$font_size' },
  subLabelWrap: { ...row, marginTop: 8 },
  subLabelText: { color: '$text_color_sub', fontSize: '$font_size_hint' },
  valueWrap: { ...row, marginTop: 8 },
  valueText: { flexShrink: 1, color: '$text_color', fontSize: '$font_size_xl', fontWeight: 'bold' },
  icon: { top: 2, marginLeft: 2 },
});
