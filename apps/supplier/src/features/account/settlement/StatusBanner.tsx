/*
 * Turns the status code of a settlement change into a coloured strip with a sign and a sentence,
 * or into nothing for a code without an entry. Several codes share one look object, and the
 * component asks which object it got, not which code, to decide whether the strip can be pressed.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

interface Look {
  colour: string;
  ground: string;
  /** The text's colour, darker than the icon to be readable. */
  ink: string;
  words: string;
  /** The sign's path in the icon's circle. */
  sign: string;
}

const inReview: Look = {
  colour: '#fc0a13',
  ground: '#fce2e2',
  ink: '#B5060D',
  words: '您更改的结算信息正在审核中，请耐心等待',
  sign: 'M7 3.800V7.200l2.200 1.600',
};
const rejected: Look = {
  colour: '#ff8038',
  ground: '#FFEEE6',
  ink: '#A84300',
  words: '您更改的结算信息未通过审核，点击查看驳回原因 >>',
  sign: 'M7 3.800v3.900M7 10v.1',
};
const approved: Look = {
  colour: '#02c06c',
  ground: '#e1f8ee',
  ink: '#08713F',
  words: '您更改的结算信息通过审核，已生效',
  sign: 'm4.300 7.200 2 2 3.500-3.900',
};

/** The state of the last requested change. */
const banners: Record<number, Look> = {
  1: approved,
  3: inReview,
  4: rejected,
  5: inReview,
  6: rejected,
};

interface Props {
  approveStatus?: number;
  toRejectDetail: () => void;
}

/**
 * The default of -1 has no entry in `banners`, so a missing status draws nothing, just like 0.
 */
export function StatusBanner({ approveStatus = -1, toRejectDetail }: Props) {
  const banner = banners[approveStatus];
  if (!banner) return null;
  const { colour, ground, ink, words, sign } = banner;
  // Compares the object itself, so 4 and 6 both lead to the details. A copy of `rejected` with
  // equal values would look the same but stay disabled.
  const leadsOn = banner === rejected;
  return (
    <Pressable
      accessibilityRole={leadsOn ? 'button' : undefined}
      disabled={!leadsOn}
      style={({ pressed }) => [styles.banner, { backgroundColor: ground }, pressed && styles.pressed]}
      onPress={toRejectDetail}
    >
      <Svg width={14} height={14} viewBox="0 0 14 14" fill="none">
        <Circle cx={7} cy={7} r={7} fill={colour} />
        <Path d={sign} stroke="#FFFFFF" strokeWidth={1.3} strokeLinecap="round" strokeLinejoin="round" />
      </Svg>
      <Text style={[styles.words, { color: ink }]}>{words}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  pressed: { opacity: 0.6 },
  words: { flex: 1, fontSize: 13, lineHeight: 18 },
});
