import type { ScreenProps } from '@zv/host';
import { observer } from 'mobx-react-lite';
import { useStore } from '../../core/session/useStore';
import { CityGrid } from './CityGrid';

/** Chooses the city of all analytics screens. */
export const NewCityDistribution = observer(function NewCityDistribution({ history }: ScreenProps) {
  const { citiesList, selectedCityId, setSelectedCity } = useStore('starLens');
  return (
    <CityGrid
      cities={citiesList}
      marked={selectedCityId}
      onChoose={city => {
        setSelectedCity(city);
        history.goBack('city');
      }}
    />
  );
});
