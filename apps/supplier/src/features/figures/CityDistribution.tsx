/*
 * Connects `CityGrid` with the server's cities and the navigation: a press moves the mark and
 * closes the screen with the chosen city.
 */
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { useAnswer } from '../../ui/useAnswer';
import { fetchCities, type Id } from './api';
import { CityGrid } from './CityGrid';

/**
 * Adds this screen's params to the host's map, which types `params` below.
 */
declare module '@zv/host' {
  interface ScreenParams {
    CityDistribution: { cityId?: Id | null };
  }
}

/** Chooses a city for the screen below, which gets it as its result. */
export function CityDistribution({ history, params }: ScreenProps<'CityDistribution'>) {
  // The param only sets the first mark; later presses replace it.
  const [marked, setMarked] = useState(params.cityId);
  const asked = useAnswer(fetchCities, []);
  return (
    <CityGrid
      asked={asked}
      marked={marked}
      onChoose={({ cityId, cityName, supplierId }) => {
        setMarked(cityId);
        history.goBack({ cityId, cityName, supplierId });
      }}
    />
  );
}
