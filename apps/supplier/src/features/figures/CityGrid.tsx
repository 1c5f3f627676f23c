/*
 * Draws the cities as radio buttons in a wrapping grid. It neither loads the cities nor keeps the
 * choice: the caller passes in the request, the marked id and the handler for a press. 全部 comes
 * first and doesn't depend on the answer; below it stands a loading sign or a retry button until
 * there is one. An empty list is an answer too, so 全部 then stands alone.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { Loading } from '../../ui/Loading';
import { TryAgain } from '../../ui/lists/listParts';
import { PinIcon } from '../../ui/pictures/lineIcons';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import type { Asked } from '../../ui/useAnswer';
import type { Id, StatCity } from './api';

/**
 * Its `null` id is what `marked` is compared with, and what `onChoose` receives when 全部 is
 * pressed.
 */
const everywhere: StatCity = { cityId: null, cityName: '全部', supplierId: null };

interface Props {
  asked: Pick<Asked<StatCity[]>, 'answer' | 'isWaiting' | 'reload'>;
  /** `null` marks 全部, an empty string marks no city. */
  marked?: Id | null;
  onChoose: (city: StatCity) => void;
}

/** The screen 城市切换: one city, or 全部, which can be chosen even before the cities have loaded. */
export const CityGrid = ({ asked, marked = null, onChoose }: Props) => (
  <View style={blocks.page}>
    <ZVHeader title="城市切换" />
    <Text style={styles.caption}>可选城市</Text>
    <ScrollView contentContainerStyle={styles.grid}>
      {[everywhere, ...(asked.answer ?? [])].map(city => {
        // A `marked` that was left out has become `null` by its default, so 全部 is marked. The
        // comparison is strict: an id of 5 isn't marked by "5".
        const isMarked = city.cityId === marked;
        return (
          <TouchableOpacity
            key={city.cityId}
            accessibilityRole="radio"
            accessibilityState={{ checked: isMarked }}
            style={styles.button}
            onPress={() => onChoose(city)}
          >
            {isMarked ? <PinIcon color={color.theme} /> : null}
            <Text numberOfLines={2} style={[styles.name, city.cityName?.length > 5 && styles.longName]}>
              {city.cityName}
            </Text>
          </TouchableOpacity>
        );
      })}
      {asked.answer ? null : (
        <View style={styles.toCome}>
          {asked.isWaiting ? <Loading /> : <TryAgain onPress={() => void asked.reload()} />}
        </View>
      )}
    </ScrollView>
  </View>
);

/**
 * A button takes 28% and its margin 4%, so three fill 96% of a row and the fourth wraps.
 * `longName` comes after `name` in the style array, so names of six or more characters get size 12
 * instead of 16.
 */
const styles = StyleSheet.create({
  caption: { marginLeft: 18, paddingVertical: 15, fontSize: 15, color: '#666666' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 30 },
  button: {
    width: '28%',
    height: 44,
    marginLeft: '4%',
    marginBottom: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: '#E5E5E5',
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
  },
  name: { flexShrink: 1, fontSize: 16, color: '#000000', textAlign: 'center' },
  toCome: { width: '100%' },
  longName: { fontSize: 12 },
});
