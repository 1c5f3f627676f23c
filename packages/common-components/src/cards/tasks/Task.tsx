/*
 * Draws a task as a card: a reward printed on a picture, the words beside it, then optional
 * alerts, a row with a timer and a button, and an optional note. The card holds no state and
 * leaves the timer to the caller, who passes it in as a finished element. A press on the button
 * returns the item, while the rest of the card doesn't react to presses.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { Button } from '../../forms/Button/Button';
import type { ButtonType } from '../../forms/Button/types';
import { CStyleSheet, FastImage, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { AlertLine } from '../parts/AlertLine';
import { displayFont } from '../parts/fonts';
import { pictures } from '../parts/pictures';

interface TaskRecord {
  title?: string | null;
  desc?: string | null;
  /**
   * Two lines when null or missing. A 0 is kept, and to React Native that means no limit.
   */
  numOfLines?: number | null;
  /**
   * Stands right before the value in the same line of text, in the smaller size of the two.
   */
  rewardUnit?: string | null;
  rewardValue?: string | number | null;
  rewardDesc?: string | null;
  /**
   * An empty address counts as missing too, and the built-in reward picture is used.
   */
  imageUrl?: string | null;
  alertInfo?: readonly { name?: string | null }[] | null;
  actionTitle?: string | null;
  /**
   * Null or an empty value is turned into undefined, so that the button sees no type at all.
   */
  buttonType?: ButtonType | null;
  /**
   * Left out entirely when empty, so its margin leaves no gap under the button.
   */
  storageDesc?: string | null;
}

interface Props<Item> {
  item: Item;
  /** Stands beside the button, a countdown for example. */
  timer?: ReactNode;
  /**
   * Gets the whole item, including fields that this card doesn't read.
   */
  onPress?: (item: Item) => void;
  /** The style of the whole card. */
  styles?: StyleProp<Themed<ViewStyle>>;
}

/** A task and its reward. */
export function Task<Item extends TaskRecord>({ item, timer, onPress, styles: style }: Props<Item>) {
  // The alert line is drawn only when there are entries, so a card without alerts doesn't get its
  // top margin of 5.
  const alerts = entriesOf(item.alertInfo);
  // The timer's View is there even without a timer: with space-between, a lone button would move
  // to the left edge. The prop is named style inside the component, because styles is the sheet
  // below.
  return (
    <View style={[styles.card, style]}>
      <View style={{ flexDirection: 'row' }}>
        <View style={styles.picture}>
          <FastImage source={{ uri: item.imageUrl || pictures.taskReward }} style={styles.ground} />
          <Text numberOfLines={1} style={styles.reward}>
            {item.rewardUnit}
            <Text style={{ fontSize: 20 }}>{item.rewardValue}</Text>
          </Text>
          <Text numberOfLines={1} style={styles.rewardDesc}>
            {item.rewardDesc}
          </Text>
        </View>
        <View style={styles.words}>
          <Text style={styles.title}>{item.title}</Text>
          <Text numberOfLines={item.numOfLines ?? 2} style={styles.desc}>
            {item.desc}
          </Text>
        </View>
      </View>
      {alerts.length > 0 && <AlertLine data={alerts} style={{ marginTop: 5 }} />}
      <View style={styles.buttonRow}>
        <View style={{ flexShrink: 1 }}>{timer}</View>
        <Button
          type={item.buttonType || undefined}
          hitSlop={8}
          style={{ width: 72, height: 28 }}
          textStyle={{ fontSize: '$font_size_hint' }}
          onPress={() => onPress?.(item)}
        >
          {item.actionTitle}
        </Button>
      </View>
      {item.storageDesc ? <Text style={styles.note}>{item.storageDesc}</Text> : null}
    </View>
  );
}

/**
 * The reward is 76 wide in a picture of 52, so centring lets it stick out by 12 on both sides.
 * That just fits the card's padding of 12 on the left and stays within the margin of 16 before the
 * words, so changing one of these widths affects the others.
 */
const styles = CStyleSheet.create({
  card: { width: '100%', padding: 12, borderRadius: 8, backgroundColor: '$container_bg_color' },
  picture: {
    width: 52,
    height: 56,
    paddingTop: 4,
    paddingBottom: 4,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  ground: { position: 'absolute', top: 0, left: 0, width: 52, height: 56, borderRadius: 2 },
  // An amount may be wider than the picture.
  reward: {
    width: 76,
    maxWidth: 76,
    color: '#D64D34',
    fontSize: '$font_size',
    fontFamily: 'DINAlternate-Bold',
    textAlign: 'center',
  },
  rewardDesc: {
    color: '#F8E0C0',
    fontSize: '$font_size_tag',
    fontWeight: 'bold',
    fontFamily: displayFont,
  },
  words: { flex: 1, minHeight: 62, marginTop: -3, marginLeft: 16 },
  title: {
    marginBottom: 6,
    color: '$text_color',
    fontSize: '$font_size_md',
    fontWeight: 'bold',
    lineHeight: 22,
  },
  desc: { color: '$text_color_secondary', fontSize: '$font_size_hint', lineHeight: 17 },
  buttonRow: {
    width: '100%',
    marginTop: 9,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  note: { marginTop: 9, color: '$text_color_sub', fontSize: '$font_size_hint', textAlign: 'right' },
});
