import { createContext } from 'react';
import type { CalendarCell, DayBounds, months } from './dates';

export type CalendarContextValue = DayBounds & {
  initialDate?: number | null;
  withHeaderComponentInYears: boolean;
  selectMonthYear: { year: number; month: number };
  changeSelectMonthYear: (shown: { year?: number; month?: number }) => void;
  months: typeof months;
  openButtonSelectMonth: boolean;
  setOpenButtonSelectMonth: (open: boolean) => void;
  openButtonSelectYear: boolean;
  setOpenButtonSelectYear: (open: boolean) => void;
  selectDate?: CalendarCell;
  changeSelectedDate: (date: CalendarCell) => void;
};

/** What a calendar shares with its parts, which are only drawn inside one. */
export const CalendarContext = createContext({} as CalendarContextValue);
