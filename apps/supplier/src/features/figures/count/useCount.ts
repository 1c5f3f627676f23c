/*
 * Holds the choices of the statistics screen and the requests that depend on them. Raising `round`
 * makes an effect call the reload functions of the latest render, so these already see the new
 * period or date. Sales tasks follow at one remove, once the classes have answered and a class is
 * set.
 */
import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { useAnswer } from '../../../ui/useAnswer';
import {
  fetchClasses,
  fetchMonthTarget,
  fetchRecentFines,
  fetchSaleTasks,
  fetchSummary,
  type Id,
  type SalesClass,
  type StatCity,
} from '../api';
import { keyOf, type Period, yesterday } from '../periods';

/** The id of "all classes" on both levels. */
export const wholeClass = -1;
const everywhere: StatCity = { cityId: null, cityName: '全部', supplierId: null };

/** The data of the older statistics screen, and the city, period and classes that it is for. */
export function useCount() {
  const [city, setCity] = useState(everywhere);
  const [period, setPeriod] = useState<Period>(1);
  const [chosenDate, setDateKey] = useState<string>();
  // Worked out at each render, so without a chosen date the screen moves on to the new yesterday
  // after midnight.
  const dateKey = chosenDate ?? yesterday();
  const [targetClass, setTargetClass] = useState<[Id, Id]>([wholeClass, wholeClass]);
  const [taskClass, setTaskClass] = useState<SalesClass>();
  /** Each increase reloads everything. */
  const [round, setRound] = useState(0);

  // This effect must stand above the `useAnswer` calls, or changed inputs would be requested twice.
  const reloads = useRef<(() => Promise<void>)[]>([]);
  // Round 0 is the mount and loads nothing.
  useEffect(() => {
    if (round > 0) for (const reload of reloads.current) void reload();
  }, [round]);

  const { cityId, supplierId } = city;
  const [year, month] = dateKey.split('-').map(Number);
  const [class1Id, class2Id] = targetClass;
  const waits = { waits: true };

  const target = useAnswer(
    () =>
      fetchMonthTarget({
        bizType: cityId ? 2 : 1,
        cityId,
        dateKey: year,
        num: month,
        supplierId: supplierId ?? '',
        class1Id,
        class2Id,
      }),
    [cityId, year, month, class1Id, class2Id],
    waits,
  );
  const fines = useAnswer(fetchRecentFines, [], waits);
  // Its values double as the inputs of the request, so a field added here is watched as well.
  const survey = {
    cityId: cityId ?? '',
    dateType: period,
    datekey: keyOf(period, dateKey),
    supplierId: supplierId ?? '',
  };
  const indicators = useAnswer(() => fetchSummary(survey), Object.values(survey), waits);
  // Without a class this resolves to an empty list and asks no server.
  const tasks = useAnswer(
    async () =>
      taskClass ? fetchSaleTasks({ class1Id: taskClass.id, class2Id: wholeClass, supplierId, cityId }) : [],
    [taskClass?.id, cityId],
  );
  const classes = useAnswer(fetchClasses, [], {
    ...waits,
    // After every full load the first class is chosen again.
    onAnswer([first]) {
      // Setting a class with the same id would leave the inputs of `tasks` unchanged, so it is
      // reloaded by hand. An empty class list clears the choice.
      if (first && first.id === taskClass?.id) void tasks.reload();
      else setTaskClass(first);
    },
  });
  reloads.current = [target, fines, indicators, classes].map(({ reload }) => reload);

  const loadAll = () => setRound(before => before + 1);
  return {
    ...{ city, period, dateKey, targetClass, taskClass, target, fines, indicators, classes, tasks },
    loadAll,
    choosePeriod(next: Period) {
      setPeriod(next);
      loadAll();
    },
    // The month and year are cut out of the key by position and by '-', so it must be YYYY-MM-DD:
    // '20260309' becomes '2026-03-09'.
    chooseDate(key: string) {
      setDateKey(dayjs(key).format('YYYY-MM-DD'));
      loadAll();
    },
    chooseCity(next: StatCity) {
      setCity(next);
      setTargetClass([wholeClass, wholeClass]);
    },
    setTargetClass,
    setTaskClass,
  };
}
