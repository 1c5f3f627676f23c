/*
 * Draws a banner with a title above a description, its colour and title chosen by the status. Only
 * a running task also gets a TimeLeft, which receives end_at unchanged and styles that match the
 * title. The status is turned into a string first, so 2 and '2' give the same banner.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { TimeLeft } from '../parts/TimeLeft';

const running = '2';

const looksOf: Record<string, readonly [colour: string, title: string]> = {
  [running]: ['$supplementary_colorThree', '任务倒计时'],
  3: ['$primary_color', '任务已完成'],
  40: ['$supplementary_colorTwo', '任务已超时'],
  50: ['$supplementary_colorTwo', '任务已取消'],
};

interface Props {
  status?: number | string | null;
  to_do_desc?: string | null;
  /** In seconds since 1970. */
  end_at?: number | string | null;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** The status of a task, and the time left for it. */
export function TaskStatus({ status, to_do_desc, end_at, style }: Props) {
  // An unknown or missing status, such as 7, falls back to the primary colour and an empty title.
  const [backgroundColor, title] = looksOf[String(status)] ?? ['$primary_color', ''];
  const isRunning = String(status) === running;
  // The colon depends on end_at being filled in, not on its being a time: '周五' gives a colon with
  // nothing after it.
  return (
    <View style={[styles.banner, { backgroundColor }, style]}>
      <View style={styles.row}>
        <Text style={styles.title}>{` ${title}${isRunning && !isEmpty(end_at) ? '：' : ''} `}</Text>
        {isRunning && <TimeLeft until={end_at} styles={countdownStyles} />}
      </View>
      <Text style={styles.desc}>{` ${to_do_desc ?? ''} `}</Text>
    </View>
  );
}

/**
 * Shared by the digits and the separators, so the countdown reads as one text in the title's size.
 */
const large = {
  color: '$text_color_revert',
  fontSize: '$font_size_xl',
  fontWeight: 'bold',
  lineHeight: 24,
} as const;

const countdownStyles = CStyleSheet.create({
  style: { height: 24 },
  commonWrap: { width: 'auto', height: 24, backgroundColor: 'transparent' },
  textStyle: large,
  seperatorText: large,
});

const styles = CStyleSheet.create({
  banner: { width: '100%', height: 106, alignItems: 'center', justifyContent: 'center' },
  row: { marginBottom: 16, flexDirection: 'row', alignItems: 'center' },
  title: { color: '$text_color_revert', fontSize: '$font_size_xl', fontWeight: 'bold' },
  desc: { color: '$text_color_revert', fontSize: '$font_size_hint' },
});
