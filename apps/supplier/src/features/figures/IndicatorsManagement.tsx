/*
 * Shows the chosen indicators as pills, with the groups of all indicators below, and lets the user
 * change the choice. Until editing starts, the choice is read from the starLens store; from then
 * on it is a local list of titles, and taps on the badges change only that list. Saving hands the
 * list to the store and goes back, while the header's button leaves without saving it.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { Toast } from '@zv/legacy-kit';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { tracking } from '../../core/usage/tracking';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { blocks } from '../../ui/theme/blocks';
import { IndicatorsToCome } from './IndicatorsToCome';
import { rowsOf } from './indicators';

const mostChosen = 9;

/** Chooses which indicators the dashboard's overview shows. */
export const IndicatorsManagement = observer(function IndicatorsManagement({ history }: ScreenProps) {
  const { allIndicators, dataIndicators, overviewIndicators, setOverviewIndicatorsName } =
    useStore('starLens');
  /** The titles chosen after a tap on 编辑. Before it the dashboard's choice shows. */
  const [edited, setEdited] = useState<string[]>();
  // Several indicators may bear one title, and the choice is kept by title. The Set makes one
  // entry of them, so rows A, A, B count as two towards the limit.
  const chosen = edited ?? [...new Set(overviewIndicators.map(({ title }) => title))];

  // Copies the choice shown at this moment. Later changes in the store no longer reach the pills'
  // marks.
  function edit() {
    tracking.click('n.4109.8292.0');
    setEdited(chosen);
  }
  function save() {
    tracking.click('n.4109.8293.0');
    // The store also drops a read of the kept names that is still running, so an older list can't
    // replace this one.
    setOverviewIndicatorsName(chosen);
    history.goBack();
  }
  function toggle(title: string) {
    if (chosen.includes(title)) return setEdited(chosen.filter(one => one !== title));
    // Removal is done by now, so a full choice can still shrink. With 9 titles chosen, a tap on a
    // tenth shows the message and leaves the list as it was.
    if (chosen.length >= mostChosen)
      return void Toast.show(`最多选择${mostChosen}个自定义指标`, undefined, false);
    setEdited([...chosen, title]);
  }

  // Badges appear once `edited` is set. An empty list is truthy too, so editing goes on after the
  // last title is removed. The position in the key keeps equal titles apart.
  const pills = (titles: string[]) => (
    <View style={styles.pills}>
      {titles.map((title, at) => (
        <Pill
          key={`${title} ${at}`}
          title={title}
          isChosen={chosen.includes(title)}
          onToggle={edited && (() => toggle(title))}
        />
      ))}
    </View>
  );
  const titlesOf = (rows: { title: string }[]) => rows.map(({ title }) => title);

  // The first card follows the order of allIndicators, not the order of the taps. Groups without
  // rows get no card, and editing can't start while there are no indicators.
  return (
    <View style={blocks.page}>
      <SCMHeader title="概览指标配置" onPressLeft={() => history.goBack()} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <View style={styles.head}>
            <Text style={styles.title}>
              我的数据<Text style={styles.note}>{'  展示在首页的数据'}</Text>
            </Text>
            <Pressable
              accessibilityRole="button"
              disabled={allIndicators.length === 0}
              style={styles.touch}
              onPress={edited ? save : edit}
            >
              <Text style={[styles.button, allIndicators.length === 0 && styles.waiting]}>
                {edited ? '保存' : '编辑'}
              </Text>
            </Pressable>
          </View>
          {pills(titlesOf(allIndicators).filter(title => chosen.includes(title)))}
        </View>
        {dataIndicators.length === 0 ? <IndicatorsToCome /> : null}
        {dataIndicators
          .filter(group => rowsOf([group]).length > 0)
          .map(group => (
            <View key={group.title} style={styles.card}>
              <Text style={styles.title}>{group.title}</Text>
              {pills(titlesOf(rowsOf([group])))}
            </View>
          ))}
      </ScrollView>
    </View>
  );
});

interface PillProps {
  title: string;
  isChosen: boolean;
  /** Given while the choice is edited. */
  onToggle?: () => void;
}

/**
 * The badge is drawn from bars: one bar is the minus that removes, and a second one turned by 90
 * degrees makes it the plus that adds.
 */
const Pill = ({ title, isChosen, onToggle }: PillProps) => (
  <View style={styles.pill}>
    <Text style={styles.pillText}>{title}</Text>
    {onToggle ? (
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={title}
        accessibilityState={{ checked: isChosen }}
        style={styles.badgeTouch}
        onPress={onToggle}
      >
        <View style={[styles.badge, isChosen && styles.minus]}>
          <View style={styles.bar} />
          {isChosen ? null : <View style={[styles.bar, styles.upright]} />}
        </View>
      </Pressable>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: 10, paddingBottom: 40 },
  card: { marginTop: 20, padding: 16, borderRadius: 12, backgroundColor: '#FFFFFF' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontSize: 18, color: appTheme.$color_text_base },
  note: { fontSize: 12, color: appTheme.$color_text_secondary },
  touch: { height: 44, marginVertical: -10, justifyContent: 'center' },
  button: {
    height: 24,
    lineHeight: 24,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 14,
    color: '#FFFFFF',
    backgroundColor: appTheme.$global_base,
  },
  waiting: { opacity: 0.4 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 12, marginTop: 16 },
  pill: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderRadius: 16,
    backgroundColor: '#E5E5E5',
  },
  pillText: { fontSize: 14, color: appTheme.$color_text_secondary },
  // The touch area is larger than the badge on the corner.
  badgeTouch: { position: 'absolute', top: -12, right: -14, padding: 8, paddingLeft: 20, paddingBottom: 20 },
  badge: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#4190F7',
  },
  minus: { backgroundColor: '#F5222D' },
  bar: { position: 'absolute', width: 8, height: 2, backgroundColor: '#FFFFFF' },
  upright: { transform: [{ rotate: '90deg' }] },
});
