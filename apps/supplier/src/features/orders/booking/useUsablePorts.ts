import { Modal } from '@zv/legacy-kit';
import type { Dayjs } from 'dayjs';
import { useEffect, useState } from 'react';
import { type Delivery, failureText, preOccupyPorts, type UsablePorts } from './api';

const none: UsablePorts = { token: '', ports: [] };

/**
 * The free ports of a day, and a way to ask for them anew. Nothing while they are on their way: no port of
 * another day can be booked meanwhile.
 */
export function useUsablePorts(day: Dayjs, delivery: Omit<Delivery, 'date'>) {
  const [usable, setUsable] = useState<UsablePorts>();
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    let isAwaited = true;
    setUsable(undefined);
    preOccupyPorts({ ...delivery, date: day.unix() }).then(
      ports => isAwaited && setUsable(ports),
      failure => {
        if (!isAwaited) return;
        setUsable(none);
        Modal.alert('获取收货口', failureText(failure));
      },
    );
    // Another day has been chosen, or the screen has closed.
    return () => {
      isAwaited = false;
    };
  }, [day, attempt]);

  return [usable, () => setAttempt(before => before + 1)] as const;
}
