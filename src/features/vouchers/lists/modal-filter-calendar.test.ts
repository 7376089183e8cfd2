import { filterErrors } from './modal-filter-calendar';

const REQUIRED = 'Campo requerido.';

test.each([
  ['', '', { initialDate: REQUIRED, finalyDate: REQUIRED }],
  ['01/02/2025', '', { finalyDate: REQUIRED }],
  ['01/02/2025', '01/02/2025', undefined],
  ['01/02/2025', '02/03/2025', undefined],
  [
    '01/02/2025',
    '03/03/2025',
    { finalyDate: 'El periodo de búsqueda no debe ser superior a un mes.' },
  ],
  [
    '10/03/2025',
    '05/03/2025',
    {
      initialDate: 'El periodo inicial debe ser menor al periodo final',
      finalyDate: 'El periodo final no debe ser menor al periodo inicial',
    },
  ],
])('from "%s" to "%s"', (initialDate, finalyDate, expected) => {
  expect(filterErrors({ initialDate, finalyDate })).toEqual(expected);
});
