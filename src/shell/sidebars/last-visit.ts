import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { readDate } from '@/core/dates';
import { getValueFromAsyncStorage } from '@/core/stored-values';

const formatLastVisitDate = (ms: number) => dayjs(ms).format('DD/MM/YYYY [a las] HH:mm');

/** When the member last logged in. Other screens write the same entry as a date text. */
export function useLastVisit(): string | undefined {
  const [visit, setVisit] = useState<string>();
  useEffect(() => {
    getValueFromAsyncStorage<string | number>('lastTime')
      .then((stored) => {
        const date = readDate(Number(stored) || stored);
        if (date) setVisit(formatLastVisitDate(date.valueOf()));
      })
      .catch(() => {});
  }, []);
  return visit;
}
