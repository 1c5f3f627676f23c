/*
 * Lets the user choose second-level classes in two columns: a tap on the left picks the
 * first-level class whose children appear on the right. The choice lives in local state, started
 * from the store, and goes back to the store only when the user confirms. Each tap on the right
 * first has to pass the check of the business line and then that of capital and registration. The
 * classes and rules come from the store, which the page asks to reload when it opens.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { Modal, Toast } from '@zv/legacy-kit';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useStore } from '../../../core/session/useStore';
import { Answered } from '../../../ui/Answered';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { blocks } from '../../../ui/theme/blocks';
import { useAnswer } from '../../../ui/useAnswer';
import type { BusinessClass } from '../api';
import { MainButton } from '../MainButton';
import { Notice } from '../Notice';
import {
  checkQualification,
  chosenIn,
  currentLinesType,
  isSelected,
  selectedStateOf,
  selectionsOf,
  toggled,
} from './classChoice';

/** What the company wants to supply: classes of one business line whose thresholds it meets. */
export const ManageCategory = observer(function ManageCategory({ history }: ScreenProps) {
  const entry = useStore('entry');
  const { businessClasses, qualificationConfig } = entry;
  // The lists themselves are read from the store; this answer only tells Answered how the loading
  // went, so the promise yields true.
  const loading = useAnswer(() => entry.fetchClassification().then(() => true), []);
  // A draft made once, on the first render. Leaving by the header's button drops it and the store
  // keeps the earlier choice.
  const [selectedState, setSelectedState] = useState(() => selectedStateOf(entry.classSelectionState));
  const [primaryClassesID, setPrimaryClassesID] = useState<BusinessClass['id']>();
  // Looked up by id at each render, so it follows a reload of the list. It is undefined until a
  // first-level class is tapped, and the right column is empty until then.
  const shown = businessClasses.find(({ id }) => id === primaryClassesID);

  function toggle(class1: BusinessClass, { id, name }: { id: number | string; name: string }) {
    const line = currentLinesType(businessClasses, selectedState);
    // Stops only when both lines are known and differ. A class without a type passes, as does any
    // class while the choice has no line yet.
    if (class1.type && line && class1.type !== line) return Modal.alert('', '请在同一业务线下选择一级分类');
    // The thresholds belong to the first-level class, though the tap is on a second-level one.
    // Without an entry for the class, undefined is passed. The term counts as fixed only when
    // bizIsEffective is 0, the same test that decides whether the licence's days are sent.
    const lack = checkQualification(name, qualificationConfig.requirement?.[class1.id], {
      registeredCapital: entry.registeredCapital,
      registrationDate: entry.registrationDate,
      isFixedTerm: entry.businessLicense.bizIsEffective === 0,
    });
    // A text here says what the company lacks; it is shown and the choice stays unchanged.
    if (lack) return Toast.show(lack, 3, false);
    setSelectedState(toggled(selectedState, class1.id, id));
  }

  function confirm() {
    // Stored before going back, so that the page underneath already finds the new classes and the
    // certificates derived from them.
    entry.syncClassSelectionState(selectionsOf(businessClasses, selectedState));
    history.goBack();
  }

  const columns = (
    <View style={styles.columns}>
      <ScrollView style={styles.first}>
        {businessClasses.map(class1 => {
          // Comparing the objects is enough, because shown was taken from this same list. With
          // nothing shown yet, no tab is selected.
          const isShown = class1 === shown;
          // Counts from the draft and not from the store, so the badge follows each tap before the
          // user confirms.
          const count = chosenIn(selectedState, class1).length;
          return (
            <Pressable
              key={class1.id}
              accessibilityRole="tab"
              accessibilityState={{ selected: isShown }}
              style={[styles.row, isShown && styles.shown]}
              onPress={() => setPrimaryClassesID(class1.id)}
            >
              <Text style={[styles.name, isShown && styles.shownName]}>{class1.name}</Text>
              {count > 0 ? <Text style={styles.count}>{count}</Text> : null}
            </Pressable>
          );
        })}
      </ScrollView>
      <ScrollView style={styles.second}>
        {shown?.class2List?.map(class2 => {
          // shown is defined inside this callback, since the optional chain maps nothing without
          // it.
          const isChosen = isSelected(selectedState, shown.id, class2.id);
          return (
            <Pressable
              key={class2.id}
              accessibilityRole="checkbox"
              accessibilityState={{ checked: isChosen }}
              style={styles.row}
              onPress={() => toggle(shown, class2)}
            >
              <Text style={[styles.name, isChosen && styles.chosenName]}>{class2.name}</Text>
              {isChosen ? <Tick /> : null}
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );

  // With classes already in the store the columns appear at once while the reload runs. Otherwise
  // Answered decides what to show until the lists have arrived.
  return (
    <View style={blocks.page}>
      <SCMHeader title="经营分类选择" onPressLeft={() => history.goBack()} />
      <Notice text="经营分类支持多选" />
      {businessClasses.length > 0 ? columns : <Answered asked={loading}>{() => columns}</Answered>}
      <MainButton title="选好了" onPress={confirm} />
    </View>
  );
});

/**
 * Drawn in a 20 by 20 box and scaled to 18 points. It is rendered only for chosen classes.
 */
const Tick = () => (
  <Svg width={18} height={18} viewBox="0 0 20 20">
    <Path
      d="m3.500 10.500 4.500 4.500 8.500-9.500"
      stroke={appTheme.$global_base}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);

/**
 * With a basis of 0 the columns share the width 1 to 2: on a screen 360 wide they get 120 and 240.
 * The count's minimum width and line height are both 18 and its radius is 9, so one digit sits in
 * a circle and longer numbers widen it.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  // A scroll view's own `flexGrow` wins over `flex`.
  first: { flexGrow: 1, flexBasis: 0, backgroundColor: appTheme.$group_table },
  second: { flexGrow: 2, flexBasis: 0, backgroundColor: '#FFFFFF' },
  row: {
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    paddingHorizontal: 15,
    paddingVertical: 6,
  },
  shown: { backgroundColor: '#FFFFFF' },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: appTheme.$color_text_third },
  shownName: { color: appTheme.$color_text_base },
  chosenName: { color: appTheme.$global_base },
  count: {
    minWidth: 18,
    overflow: 'hidden',
    paddingHorizontal: 5,
    borderRadius: 9,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: '#FFFFFF',
    backgroundColor: '#FE0E0E',
  },
});
