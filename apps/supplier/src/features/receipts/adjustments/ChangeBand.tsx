/*
 * Draws a change as a signed amount of money or as a band that leads from the old value to the new
 * one. Sign, size and colour are derived from the change by the helpers in `changes`, while the
 * values before and after are shown as they are given.
 */
import { StyleSheet, View } from 'react-native';
import { Text1, Text2, Text4, TextGreen } from '../receiptTexts';
import { amountColour, badgeColour, magnitude, signOf } from './changes';

type Change = number | string | null | undefined;

/** "+¥12.5": an amount that was added or taken off. */
export const SignedAmount = ({ change }: { change: Change }) => (
  <TextGreen style={[styles.amount, { color: amountColour(change) }]}>
    {signOf(change)}¥{magnitude(change)}
  </TextGreen>
);

interface Props {
  /** What is adjusted: 数量 or 费用. */
  what: string;
  /**
   * Texts that are ready to show. Nothing here checks that `before` plus `change` gives `after`.
   */
  before?: string;
  after?: string;
  change: Change;
  /** Such as 入库量上调(斤). */
  label: string;
}

/**
 * Long figures shrink to stay on one line, so the band keeps its height.
 */
const Value = ({ value, label }: { value?: string; label: string }) => (
  <View style={styles.value}>
    <Text4 style={styles.figure} numberOfLines={1} adjustsFontSizeToFit>
      {value}
    </Text4>
    <Text1>{label}</Text1>
  </View>
);

/**
 * Joins the outer values to the badge. The badge shows the size without a sign, so the direction
 * is read from its label and colour.
 */
const Dashes = () => <Text2 style={styles.dashes}>- - - -</Text2>;

/** The value before an adjustment, the change, and the value after it. */
export const ChangeBand = ({ what, before, after, change, label }: Props) => (
  <View style={styles.band}>
    <Value value={before} label={`调整前${what}`} />
    <Dashes />
    <View style={styles.badge}>
      <TextGreen style={{ color: badgeColour(change) }} numberOfLines={1} adjustsFontSizeToFit>
        {magnitude(change)}
      </TextGreen>
      <Text1 style={styles.label}>{label}</Text1>
    </View>
    <Dashes />
    <Value value={after} label={`调整后${what}`} />
  </View>
);

/**
 * The radius of 40 is half the badge's side of 80, which makes it a circle. The values on both
 * sides share the remaining width equally.
 */
const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 4 },
  value: { flex: 1, alignItems: 'center', gap: 4 },
  figure: { color: '#383838' },
  dashes: { color: '#BBBBBB' },
  badge: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 40,
    borderWidth: 1,
    borderColor: '#E5E5E5',
    backgroundColor: '#F8F8F8',
  },
  label: { fontSize: 10, textAlign: 'center' },
  amount: { fontSize: 15, lineHeight: 21 },
});
