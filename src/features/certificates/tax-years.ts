import dayjs from 'dayjs';
import { readDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';

const FIRST_YEAR = 2014;

/** The years that have certificates, the newest first. Last year's come out in March. */
export function getYearsRetentionCertificate(): { label: string; value: string }[] {
  const today = dayjs();
  const opening = readDate(today.year() + GlobalData.StringConstants.CERTIFICADO_FECHA_INICIO);
  const last = today.year() - (today.isBefore(opening, 'day') ? 2 : 1);
  return Array.from({ length: last - FIRST_YEAR + 1 }, (_, yearsBack) => {
    const year = String(last - yearsBack);
    return { label: year, value: year };
  });
}
