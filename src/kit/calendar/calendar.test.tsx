import { fireEvent, render, screen } from '@testing-library/react-native';
import { WindowPlace } from '@/platform/modal-window';
import { Calendar } from './calendar';
import { addOrSubtractDays, getCalendarDays, getYears, getYearsCalendar } from './dates';

const day = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(day(name));
const MARCH_2024 = new Date(2024, 2, 12, 15, 30).getTime();

describe('the weeks around a month', () => {
  test.each([
    { month: 1, year: 2021, first: [1, 1, 2021], last: [14, 2, 2021], about: 'begins on Monday' },
    { month: 7, year: 2021, first: [26, 6, 2021], last: [5, 8, 2021], about: 'begins on Sunday' },
    { month: 0, year: 2024, first: [1, 0, 2024], last: [11, 1, 2024], about: 'January' },
    { month: 0, year: 2025, first: [30, 11, 2024], last: [9, 1, 2025], about: 'crosses the year' },
  ])('$about', ({ month, year, first, last }) => {
    const cells = getCalendarDays(month, year).flat();
    const values = (cell: (typeof cells)[0]) => [cell.day, cell.month, cell.year];
    expect(cells).toHaveLength(42);
    expect(values(cells[0])).toEqual(first);
    expect(values(cells[41])).toEqual(last);
  });
});

test('lists of years', () => {
  expect(getYears(2024)).toEqual([2020, 2021, 2022, 2023, 2024, 2025, 2026, 2027, 2028, 2029]);
  expect(getYearsCalendar(2020, -3)).toEqual([2017, 2018, 2019]);
  expect(getYearsCalendar(2029, 2)).toEqual([2030, 2031]);
});

test('a chosen day is reported as its local midnight', () => {
  const onSelectDate = jest.fn();
  render(<Calendar initialDate={MARCH_2024} onSelectDate={onSelectDate} />, {
    wrapper: WindowPlace,
  });
  expect(onSelectDate).not.toHaveBeenCalled();

  press('Martes 5 de Marzo de 2024');

  expect(onSelectDate.mock.calls).toEqual([[1709614800000]]);
  expect(day('Martes 5 de Marzo de 2024')).toBeSelected();
  expect(day('Martes 12 de Marzo de 2024')).not.toBeSelected();
});

describe('bounds', () => {
  afterEach(() => jest.useRealTimers());

  test.each(['00:01', '23:59'])('a bound of no days is today, also at %s', (time) => {
    jest.useFakeTimers({ now: new Date(`2024-03-12T${time}:00-05:00`) });
    const minDate = addOrSubtractDays(Date.now(), 0, '-');
    const maxDate = addOrSubtractDays(Date.now(), 0, '+');
    render(<Calendar minDate={minDate} maxDate={maxDate} />, { wrapper: WindowPlace });

    expect(day(/ 11 de Marzo/)).toBeDisabled();
    expect(day(/ 12 de Marzo/)).toBeEnabled();
    expect(day(/ 13 de Marzo/)).toBeDisabled();
  });
});

test('the arrows cross the year and leave the chosen day alone', () => {
  render(<Calendar initialDate={new Date(2024, 0, 31).getTime()} />, { wrapper: WindowPlace });

  press('Mes anterior');
  expect(day('Domingo 31 de Diciembre de 2023')).not.toBeSelected();

  press('Mes siguiente');
  press('Mes siguiente');
  expect(day('Mes: Febrero')).toBeOnTheScreen();
  press('Mes anterior');
  expect(day('Miercoles 31 de Enero de 2024')).toBeSelected();
});

test('month and year are chosen from lists, and earlier years can be asked for', () => {
  render(<Calendar initialDate={MARCH_2024} />, { wrapper: WindowPlace });

  press('Mes: Marzo');
  fireEvent.press(screen.getByRole('radio', { name: 'Agosto' }));
  expect(screen.queryByRole('radio')).toBeNull();

  press('Año: 2024');
  press('Años anteriores');
  fireEvent.press(screen.getByRole('radio', { name: '2012' }));

  expect(day('Miercoles 1 de Agosto de 2012')).toBeEnabled();
});
