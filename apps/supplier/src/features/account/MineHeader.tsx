/*
 * Shows who is signed in, a badge for the supplier's state and a row of money figures. The person
 * comes from the session store, while the state and the figures come from the parent as props. A
 * figure with a screen can be pressed and goes to selectCell; one without is disabled and is not
 * announced as a button. The row keeps a minimum height, so the header doesn't jump when the
 * figures arrive.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { figure } from '../../core/format/words';
import { useStore } from '../../core/session/useStore';
import { SceneryHeader } from '../../ui/headers/SceneryHeader';
import { blocks, fitted } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import type { HeaderItem } from './headerItems';

/** The badge of each state that the supplier can be in. */
const states: Record<number, [name: string, colour: string]> = {
  0: ['失效', '#b4b4b4'],
  1: ['生效', '#67d573'],
  2: ['待确认', '#b4b4b4'],
  3: ['未生效', '#b4b4b4'],
  4: ['冻结', '#b4b4b4'],
  5: ['黑名单', '#ff4343'],
};

interface Props {
  mineHeaderDefine: HeaderItem[];
  /**
   * Looked up in states: 1 gives 生效 on green, and a number outside 0 to 5 gives "---".
   */
  suplierStatus: number;
  selectCell: (item: HeaderItem) => void;
}

/** The signed-in supplier and its money. */
export const MineHeader = observer(function MineHeader(props: Props) {
  const { mineHeaderDefine, suplierStatus, selectCell } = props;
  // Read inside an observer, so a change to the observable user data redraws the header even when
  // the props stay the same.
  const { userInfo } = useStore('userInfo');
  // The fallback has no second element, so colour is undefined and the badge takes the unknown
  // style: grey text without a background instead of white text on a colour.
  const [state, colour] = states[suplierStatus] ?? ['---'];
  return (
    <SceneryHeader title="我的" onPressLeft={null}>
      <View style={styles.card}>
        <View style={styles.person}>
          <Avatar />
          <View style={styles.facts}>
            <Text style={styles.name}>
              {userInfo.name}
              {userInfo.role ? `(${userInfo.role})` : ''}
            </Text>
            <Text style={blocks.grey}>
              {'账    号：'}
              {userInfo.passportPhone}
            </Text>
          </View>
          <Text style={[styles.badge, colour ? { backgroundColor: colour } : styles.unknown]}>{state}</Text>
        </View>
        <View style={styles.money}>
          {mineHeaderDefine.map((item, at) => (
            <Pressable
              key={item.title}
              accessibilityRole={item.screen ? 'button' : undefined}
              disabled={!item.screen}
              style={({ pressed }) => [styles.item, pressed && styles.pressed]}
              onPress={() => selectCell(item)}
            >
              {at > 0 && <View style={styles.line} />}
              <Text style={styles.value} numberOfLines={1} adjustsFontSizeToFit>
                {figure(item.value)}
              </Text>
              <Text style={styles.label}>{item.title}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </SceneryHeader>
  );
});

/**
 * Drawn as vectors in a box of 48 units: a circle of radius 24 fills it, a smaller one makes the
 * head, and the path makes the shoulders, closed below by an arc that also has radius 24.
 */
const Avatar = () => (
  <Svg width={48} height={48} viewBox="0 0 48 48">
    <Circle cx={24} cy={24} r={24} fill="#E4F5EB" />
    <Circle cx={24} cy={19} r={7.5} fill={color.theme} />
    <Path d="M9.5 39.5c2-8 7.600-12 14.500-12s12.500 4 14.500 12a24 24 0 0 1-29 0z" fill={color.theme} />
  </Svg>
);

/**
 * The badge hides its overflow because iOS otherwise doesn't clip a text's background to the
 * rounded corners. The line between figures is positioned absolutely, so it takes no width from
 * them and the columns stay equal.
 */
const styles = StyleSheet.create({
  card: { margin: 10, marginTop: 0, borderRadius: 8, backgroundColor: '#FFFFFF' },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 },
  facts: { flex: 1, gap: 4 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: color.fontColor },
  badge: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    borderRadius: 2,
    paddingHorizontal: 5,
    fontSize: 11,
    lineHeight: 17,
    color: '#FFFFFF',
  },
  unknown: { color: '#757575' },
  // Keeps its height while the figures load.
  money: { minHeight: 68, flexDirection: 'row', paddingBottom: 12 },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, paddingHorizontal: 4 },
  pressed: { opacity: 0.6 },
  line: { position: 'absolute', left: 0, width: 1, height: 24, backgroundColor: '#E5E5E5' },
  value: {
    fontSize: fitted(15).fontSize,
    lineHeight: 24,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: color.fontColor,
  },
  label: { fontSize: 13, lineHeight: 18, color: '#757575' },
});
