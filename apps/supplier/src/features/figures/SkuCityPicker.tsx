/*
 * Offers the store's cities, headed by an entry for all of them, and passes the chosen id to the
 * caller without storing it.
 */
import { Picker } from '@zv/legacy-kit';
import { observer } from 'mobx-react-lite';
import { useStore } from '../../core/session/useStore';
import type { Id } from './api';
import { Opener } from './ClassPicker';

/**
 * Its null id reaches onChoose as null.
 */
const everywhere = { cityId: null, cityName: '全部' };
const names = { label: 'cityName', value: 'cityId' };

interface Props {
  value: Id | null;
  /** `null` means all cities. */
  onChoose: (cityId: Id | null) => void;
}

/** Chooses a city only for the table of goods. */
export const SkuCityPicker = observer(function SkuCityPicker({ value, onChoose }: Props) {
  // The label comes from the store, not from `value`, so it changes only with the store's name.
  const { citiesList, selectedSKUCityName } = useStore('starLens');
  return (
    <Picker
      data={[[everywhere, ...citiesList]]}
      fieldNames={names}
      value={[value]}
      hitSlop={0}
      onOk={([cityId]) => onChoose((cityId as Id | null) ?? null)}
    >
      <Opener>{selectedSKUCityName ?? '全部'}</Opener>
    </Picker>
  );
});
