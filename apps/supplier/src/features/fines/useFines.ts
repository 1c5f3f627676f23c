import { useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { GetDateStr } from '../../core/format/dates';
import { usePages } from '../../ui/lists/usePages';
import { useDeviceEvent } from '../../ui/useDeviceEvent';
import { useToday } from '../../ui/useToday';
import { type Days, type FineRecord, fetchFines } from './api';

const answered = 'fineAnswered';
/** Shows an answered fine in the list at once. If the reload fails, the user can't answer it again. */
export const showAnswered = (fine: FineRecord) => DeviceEventEmitter.emit(answered, fine);

/** The fines of some days and of one source, or of all. */
export function useFines() {
  const [chosen, chooseDays] = useState<Days>();
  const today = useToday();
  const days: Days = chosen ?? [GetDateStr(-30, today.now), GetDateStr(0, today.now)];
  const [source, setSource] = useState('');
  const about = [chosen ?? today, source];
  const { list, reload } = usePages(page => fetchFines(days, source, page), about, { endsShort: true });

  // The page of a return sends this event when it closes.
  useDeviceEvent('refresh', () => void reload());
  useDeviceEvent(answered, (fine: FineRecord) =>
    list.pages.change(row => (row.deductionNo === fine.deductionNo ? fine : row)),
  );

  return {
    list,
    reload,
    days,
    chooseDays,
    source,
    chooseSource: (next: string) => (next === source ? void reload() : setSource(next)),
  };
}
