/*
 * Keeps the requests by which people have their personal data corrected. The seeded ones all
 * belong to one person and show each state, one of them from an earlier month. New ones join the
 * same list as pending, so both lookups find them at once.
 */
import { day } from './clock';
import { kept } from './state';

type Change = { nombreCampo: string; valorAnterior: string; valorNuevo: string };

type Request = {
  number: number;
  /** A document number. */
  person: string;
  date: string;
  /** 1 pending, 2 done, 3 rejected. */
  state: 1 | 2 | 3;
  refusal?: string;
  changes: Change[];
};

const change = (nombreCampo: string, valorAnterior: string, valorNuevo: string) => ({
  nombreCampo,
  valorAnterior,
  valorNuevo,
});

/** So many days ago, but never before the first of this month. */
const thisMonth = (days: number) => {
  // Dates in this form sort as text. On 2026-03-04, six days ago is 2026-02-26, which lies before
  // 2026-03-01, so the first is taken.
  const first = `${day().slice(0, 7)}-01`;
  return day(-days) < first ? first : day(-days);
};

const seeds = (): Request[] => [
  {
    number: 31,
    person: '10100001',
    date: `${thisMonth(6)}T09:15:00`,
    state: 2,
    changes: [change('SEGNOMBRE', 'SOFIA', 'SOFÍA')],
  },
  {
    number: 58,
    person: '10100001',
    date: `${thisMonth(1)}T16:40:00`,
    state: 1,
    changes: [change('FENACIMIENTO', '10/05/1981', '10/05/1982'), change('GENERO', 'M', 'F')],
  },
  {
    number: 44,
    person: '10100001',
    date: `${thisMonth(3)}T11:05:00`,
    state: 3,
    refusal: 'El documento adjunto no se puede leer',
    changes: [change('SEGAPELLIDO', 'PENA', 'PEÑA')],
  },
  {
    number: 12,
    person: '10100001',
    date: `${day(-75)}T10:00:00`,
    state: 2,
    changes: [change('TIPDOC', 'TI', 'CC'), change('NUMDOC', '9910100001', '10100001')],
  },
];

const requests = kept(seeds);

export const requestsOf = (person: string) =>
  requests.current.filter((request) => request.person === person);

/**
 * The number comes as text: "058" and "58" both find request 58.
 */
export const findRequest = (number: string) =>
  requests.current.find((request) => request.number === Number(number));

/** Files changes that come as "CODE@old@new | CODE@old@new"; answers the request's number. */
export function fileRequest(person: string, changes: string) {
  // The seeds aren't in order of number, so the highest counts and not the last: after 31, 58, 44
  // and 12 comes 59.
  const number = Math.max(...requests.current.map((request) => request.number)) + 1;
  requests.current.push({
    number,
    person,
    date: `${day()}T12:00:00`,
    state: 1,
    changes: changes.split(' | ').map((text) => {
      // "GENERO@M@F" becomes the field GENERO with M before and F after.
      const [field, before, after] = text.split('@');
      return change(field, before, after);
    }),
  });
  return number;
}
