/*
 * Builds a pressable card from up to four optional blocks, with a free slot above the buttons.
 * Each block is drawn only if its info is given, and the figures and buttons are left to
 * `DGridQuotas` and `DGridButtons`. Presses are reported by the innermost part that takes them, so
 * the card's `onPress` hears only those on its plain areas. The handlers are props of the card
 * itself, not of the info records.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { TouchBox } from '../../layout/TouchBox/TouchBox';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import { ThinDivider } from '../parts/ThinDivider';
import { DGridQuotas } from '../quotas/DGridQuotas';
import { DGridButtons } from './DGridButtons';

interface BasicInfo {
  title?: string | null;
  /**
   * Here a missing arrow means none, and 0 hides it as well.
   */
  arrow?: boolean | number | null;
}

type Quotas = ComponentProps<typeof DGridQuotas>;
type Buttons = ComponentProps<typeof DGridButtons>;

/**
 * `Basic` lets the caller's own record type come back in `onTitlePress`.
 */
interface Props<Basic>
  extends Pick<Quotas, 'onQuotaPress'>,
    Pick<Buttons, 'onButtonPress' | 'onMenuPress' | 'onMorePress'> {
  basicInfo?: Basic | null;
  assistInfo?: readonly (string | null)[] | null;
  /**
   * Any `onQuotaPress` inside this object is overridden by the card's, even when the card has
   * none, because the handler is set after the spread. The same holds for the three handlers in
   * `buttonInfo`.
   */
  quotasInfo?: Quotas | null;
  buttonInfo?: Buttons | null;
  /** Stands over the buttons. */
  bottomSlot?: ReactNode;
  /**
   * Called without the press event.
   */
  onPress?: () => void;
  /**
   * Gets the very object passed as `basicInfo`. Without this handler a press on the title does
   * nothing: the title still takes it, and the card's `onPress` isn't called.
   */
  onTitlePress?: (basicInfo: Basic) => void;
}

/** A distribution task: its title, facts, figures and buttons. */
export function DistributionCard<Basic extends BasicInfo>(props: Props<Basic>) {
  const { basicInfo, assistInfo, quotasInfo, buttonInfo, onPress } = props;
  return (
    <TouchBox activeOpacity={0.7} style={styles.card} onPress={onPress && (() => onPress())}>
      <View style={styles.content}>
        {basicInfo && <Title {...basicInfo} onPress={() => props.onTitlePress?.(basicInfo)} />}
        {assistInfo && <Assisit texts={assistInfo.filter(text => !isEmpty(text))} />}
        {quotasInfo && (
          <View style={{ marginTop: 8 }}>
            <DGridQuotas {...quotasInfo} onQuotaPress={props.onQuotaPress} />
          </View>
        )}
      </View>
      {props.bottomSlot}
      {buttonInfo && (
        <View style={buttonBoxes[buttonInfo.showType ?? '']}>
          <DGridButtons
            {...buttonInfo}
            onButtonPress={props.onButtonPress}
            onMenuPress={props.onMenuPress}
            onMorePress={props.onMorePress}
          />
        </View>
      )}
    </TouchBox>
  );
}

/**
 * A touchable inside the touchable card, which is why a title press stays apart from a card press.
 * The title may shrink, so a long one leaves room for the arrow.
 */
const Title = ({ title, arrow, onPress }: BasicInfo & { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.titleRow} onPress={onPress}>
    <Text style={styles.title}>{title}</Text>
    {arrow ? <CommonIcon name="ic_arrow_right" size={16} color="$text_color_secondary" /> : null}
  </TouchableOpacity>
);

/**
 * Puts a thin rule after each text but the last. The card filters out empty texts beforehand; if
 * that happened here, while drawing, a rule could be left dangling. With three texts of which one
 * is dropped, two remain and only the one at index 0 gets a rule.
 */
const Assisit = ({ texts }: { texts: readonly (string | null)[] }) => (
  <View style={cAssistStyles.row}>
    {texts.map((text, index) => (
      <View key={index} style={cAssistStyles.item}>
        <Text style={cAssistStyles.text}>{text}</Text>
        {index < texts.length - 1 && <ThinDivider style={cAssistStyles.rule} />}
      </View>
    ))}
  </View>
);

/** The box around the buttons, by their `showType`. */
const buttonBoxes: Partial<Record<string, ViewStyle>> = {
  space: { padding: 16 },
  normal: { marginTop: 16 },
};

/**
 * `content` has no bottom padding because the space above the buttons depends on `showType`:
 * `buttonBoxes` gives 16 on every side for "space", 16 above for "normal" and nothing for other
 * values.
 */
const styles = CStyleSheet.create({
  card: { width: '100%', overflow: 'hidden', borderRadius: 4, backgroundColor: '$container_bg_color' },
  content: { padding: 16, paddingBottom: 0 },
  titleRow: {
    width: '100%',
    marginBottom: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { flexShrink: 1, color: '$text_color', fontSize: '$font_size_md', fontWeight: 'bold' },
});

export const cAssistStyles = CStyleSheet.create({
  row: { width: '100%', marginBottom: 5, flexDirection: 'row', flexWrap: 'wrap' },
  item: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, color: '$supplementary_colorThree', fontSize: '$font_size_hint' },
  rule: { width: 1, height: 13, marginHorizontal: 5 },
});
