/*
 * Draws a card with a store's name, id, tags and deadline on the left and a ring on the right that
 * fills with the earned share of the points. The scores may arrive as numbers, texts or null, so
 * they are turned into plain numbers once, and the ring, the reward line and the ring's text work
 * from those. A caller's maxDesc or curDesc replaces a text but leaves the filling of the ring
 * alone. The looks come from themeStyles, joined by useNamedParts with the parts that the caller
 * passes.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { PercentRing } from '../../display/PercentRing/PercentRing';
import type { TagRecord } from '../../display/Tag/Tag';
import { Tags } from '../../display/Tag/Tags';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  data: {
    company_name?: string | null;
    company_id?: string | number | null;
    tags?: readonly TagRecord[] | null;
    /**
     * Shown as it comes, without parsing. Null or an empty text drops the whole row, clock icon
     * included.
     */
    end_time?: string | null;
    max_score?: number | string | null;
    cur_score?: number | string | null;
  };
  /** Replaces the line about the reward. */
  maxDesc?: string;
  /** Replaces the text in the ring. */
  curDesc?: string;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof themeStyles>;
}

/** A store, the points that it has earned and the most that it can earn. */
export function InnovationStore({ data, maxDesc, curDesc, style, ...props }: Props) {
  const styles = useNamedParts(themeStyles, props.styles);
  const { company_name, company_id, tags, end_time } = data;
  // Number gives 0 for null and NaN for a missing or non-numeric score, and || 0 turns that NaN
  // into 0 too. The ring divides by most || 1, so a store without scores gets 0 / 1 = 0 instead of
  // NaN; '30' of 120 gives 0.25.
  const most = Number(data.max_score) || 0;
  // Exactly 0 picks the inactive text style, so a missing score looks the same as no points
  // earned.
  const earned = Number(data.cur_score) || 0;
  return (
    <View style={[styles.outBox, style]}>
      <View style={styles.leftBox}>
        <Text style={styles.textTitle}>{company_name}</Text>
        <View style={styles.idBox}>
          <Text style={styles.textId}>{company_id}</Text>
          <Tags data={tags} style={{ maxWidth: '100%', flexWrap: 'wrap', rowGap: 4 }} />
        </View>
        <Text style={styles.textDesc}>{maxDesc || `最高奖励：${most}积分`}</Text>
        {end_time ? (
          <View style={styles.timeBox}>
            <CommonIcon name="ic_history" size={10} color="$text_color_sub" />
            <Text style={styles.textTime}>{`截止时间：${end_time}`}</Text>
          </View>
        ) : null}
      </View>
      <PercentRing size={56} strokeWidth={3} percent={earned / (most || 1)}>
        <Text style={earned === 0 ? styles.textInActiveCurPoint : styles.textActiveCurPoint}>
          {curDesc || `${earned}积分\n已赚`}
        </Text>
      </PercentRing>
    </View>
  );
}

export default InnovationStore;

/**
 * Must stay above themeStyles, which spreads it while the module loads.
 */
const pointText = { fontSize: '$font_size_tag', fontWeight: 'bold', textAlign: 'center' } as const;

export const themeStyles = CStyleSheet.create({
  outBox: {
    padding: 12,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$container_bg_color',
  },
  leftBox: { flex: 1 },
  textTitle: { color: '$text_color', fontSize: '$font_size_md', fontWeight: 'bold' },
  idBox: { marginTop: 8, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  textId: { color: '$text_color_sub' },
  textDesc: { marginTop: 8, color: '$warning_color', fontSize: 12 },
  timeBox: {
    marginTop: 8,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 4,
    paddingVertical: 3,
    borderRadius: 2,
    backgroundColor: '$crm_content_bg_color',
  },
  textTime: { flexShrink: 1, marginLeft: 3, color: '$text_color_sub', fontSize: '$font_size_tag' },
  textActiveCurPoint: { ...pointText, color: '$primary_color' },
  textInActiveCurPoint: { ...pointText, color: '$text_color_sub' },
});
