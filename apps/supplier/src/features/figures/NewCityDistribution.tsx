/*
 * Shows the cities in a grid and puts the chosen one into the starLens store.
 */
import type { ScreenProps } from '@zv/host';
import { observer } from 'mobx-react-lite';
import { useStore } from '../../core/session/useStore';
import { CityGrid } from './CityGrid';

/** Chooses the city of all analytics screens. */
export const NewCityDistribution = observer(function NewCityDistribution({ history }: ScreenProps) {
  const { citiesList, selectedCityId, setSelectedCity, requests, fetchCityList } = useStore('starLens');
  const isWaiting = requests.isRunning('cities');
  // An empty list is missing only during a request or after a failed one. Otherwise it is a real
  // answer.
  const areMissing = citiesList.length === 0 && (isWaiting || requests.hasFailed('cities'));
  return (
    <CityGrid
      asked={{ answer: areMissing ? undefined : citiesList, isWaiting, reload: fetchCityList }}
      marked={selectedCityId}
      onChoose={city => {
        // Set before going back, because the result 'city' makes the dashboard reload with it.
        setSelectedCity(city);
        history.goBack('city');
      }}
    />
  );
});
