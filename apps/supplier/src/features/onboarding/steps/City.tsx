/*
 * Lets the applicant pick cities from a list asked from the server, shown as two groups of chips,
 * chosen and not chosen. The choice is a set of ids that starts from the cities in the `entry`
 * store and stays local while chips are tapped. Confirming turns the ids back into cities, writes
 * them to the store and goes back; leaving by the header drops the changes. The form that opened
 * this page reads the result from the store, so nothing is passed through `history`.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useStore } from '../../../core/session/useStore';
import { Answered } from '../../../ui/Answered';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { blocks } from '../../../ui/theme/blocks';
import { useAnswer } from '../../../ui/useAnswer';
import { entryNodeService, type OnboardingCity } from '../api';
import { MainButton } from '../MainButton';

/** The cities in which the applicant wants to do business. 选好了 puts them into the store. */
export function City({ history }: ScreenProps) {
  const entry = useStore('entry');
  // A missing answer becomes an empty list, which counts as answered: the button is then enabled,
  // and confirming stores no cities.
  const cities = useAnswer(async () => (await entryNodeService.getCityMap()) ?? [], []);
  // The function form builds the set on the first render alone. Later changes of the store do not
  // reach it.
  const [selectedCityIds, setSelectedCityIds] = useState(
    () => new Set(entry.selectedCities.map(({ cityId }) => cityId)),
  );
  // Compares ids, not objects, since the stored cities and those of a fresh answer need not be the
  // same objects.
  const isSelected = ({ cityId }: OnboardingCity) => selectedCityIds.has(cityId);

  function toggle({ cityId }: OnboardingCity) {
    setSelectedCityIds(before => {
      // React compares state by identity, so changing the old set in place and returning it would
      // not redraw the chips.
      const next = new Set(before);
      // `delete` tells whether the id was there, so one call both tests and removes. With 3 and 7
      // chosen, a tap on 7 leaves 3, and another tap finds nothing to delete and adds 7 again.
      if (!next.delete(cityId)) next.add(cityId);
      return next;
    });
  }

  function confirm() {
    // Filtering the answer yields whole cities in the order of the list, not of the taps. An id
    // that the list no longer has is dropped: with 3 and 9 stored and a list of 3 and 5,
    // confirming without a tap stores 3 alone.
    entry.syncSelectedCities(cities.answer?.filter(isSelected));
    history.goBack();
  }

  return (
    <View style={blocks.page}>
      <SCMHeader title="经营城市" onPressLeft={() => history.goBack()} />
      <View style={styles.list}>
        <Answered asked={cities}>
          {list => (
            <ScrollView contentContainerStyle={styles.content}>
              <Text style={styles.label}>已选城市</Text>
              <Chips cities={list.filter(isSelected)} isChosen onPress={toggle} />
              <Text style={styles.label}>未选城市</Text>
              <Chips cities={list.filter(city => !isSelected(city))} onPress={toggle} />
            </ScrollView>
          )}
        </Answered>
      </View>
      <MainButton
        title="选好了"
        // Without the list nothing can be chosen, and what was chosen before would be lost.
        disabled={!cities.answer}
        onPress={confirm}
      />
    </View>
  );
}

interface ChipsProps {
  cities: OnboardingCity[];
  isChosen?: boolean;
  onPress: (city: OnboardingCity) => void;
}

/**
 * `isChosen` holds for the whole group, so a tap does not change a chip in place: `toggle` changes
 * the set and the city moves to the other group on the next render.
 */
const Chips = ({ cities, isChosen = false, onPress }: ChipsProps) => (
  <View style={styles.chips}>
    {cities.map(city => (
      <Pressable
        key={city.cityId}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isChosen }}
        style={styles.touch}
        onPress={() => onPress(city)}
      >
        <View style={[styles.chip, isChosen && styles.chosen]}>
          <Text style={[styles.name, isChosen && styles.chosenName]} numberOfLines={1}>
            {city.name}
          </Text>
        </View>
        {isChosen && (
          <Svg width={16} height={16} viewBox="0 0 16 16" style={styles.cross}>
            <Circle cx={8} cy={8} r={7.5} fill="#717274" stroke="#FFFFFF" />
            <Path
              d="M5.500 5.500l5 5M10.500 5.500l-5 5"
              stroke="#FFFFFF"
              strokeWidth={1.4}
              strokeLinecap="round"
            />
          </Svg>
        )}
      </Pressable>
    ))}
  </View>
);

/**
 * Three touch areas of a third fill a row. Their side padding of 5 makes gaps of 10 between chips,
 * and the margin of -5 on `chips` cancels it at the edges, so the chips line up with the labels.
 * The touch area is 46 high around a chip of 34, which leaves 6 above and below for the finger and
 * room for the cross at the corner.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: 15, paddingTop: 5 },
  label: { paddingTop: 12, paddingBottom: 4, fontSize: 15, lineHeight: 21, color: appTheme.$color_text_base },
  chips: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -5 },
  touch: { width: '33.33%', height: 46, justifyContent: 'center', paddingHorizontal: 5 },
  chip: {
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '#D7D8D9',
    borderRadius: 17,
    backgroundColor: '#FFFFFF',
  },
  chosen: { borderColor: appTheme.$global_base, backgroundColor: appTheme.$global_base },
  name: { fontSize: 14, lineHeight: 20, color: appTheme.$color_text_secondary },
  chosenName: { color: '#FFFFFF' },
  cross: { position: 'absolute', top: 0, right: 3 },
});
