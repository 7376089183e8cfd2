/*
 * Checks which reason a change gets and how its time limit reads, against a sandbox in place of
 * the real services. `change` builds the input from a number of hours ahead, and `steer` replaces
 * an answer where a test needs a special one.
 */
import dayjs from 'dayjs';
import { signIn, steer, useSandbox } from '../../../../test/sandbox';
import { reasonCode, timeLimitOf } from './change-priority';
import type { ChangeTitle, DescribedChange } from './change-screen';

useSandbox();
beforeEach(() => signIn('10100001'));

const MEDELLIN = { venueId: '21', venueDesc: 'MEDELLIN', regionalId: '2' };

const change = (title: ChangeTitle, hoursAhead?: number, value = 'PRESTACIONES') => {
  const at = dayjs().add(hoursAhead ?? 0, 'hour');
  // Leaving out `hoursAhead` means no appointment, which the form hands on as two empty texts.
  // Zero would mean an appointment right now.
  const appointment =
    hoursAhead === undefined
      ? { date: '', hour: '' }
      : { date: at.format('DD/MM/YYYY'), hour: at.format('hh:mm A') };
  const dataForm = { reason: '', attention: '', branch: MEDELLIN, ...appointment };
  return { title, dataAuthorization: { intent: { value } }, dataForm } as DescribedChange;
};

// 'Otro cambio' is judged by calendar day, hence 24 and 48 hours. A change of provider is judged
// by the hour, hence 23 and 25, on either side of the limit of 24.
test.each([
  ['medicines', change('Otro cambio', undefined, 'MEDICAMENTOS'), 91906],
  ['an appointment tomorrow', change('Otro cambio', 24), 91906],
  ['an appointment after tomorrow', change('Otro cambio', 48), 91920],
  ['no appointment', change('Otro cambio'), 91920],
  ['another provider within a day', change('Cambio Prestador', 23), '91940'],
  ['another provider later', change('Cambio Prestador', 25), '91941'],
  ['another provider without an appointment', change('Cambio Prestador'), '91941'],
])('%s has a priority of its own', async (_, asked, expected) => {
  await expect(reasonCode(asked)).resolves.toBe(expected);
});

test('the reasons count under either spelling of their name', async () => {
  // The codes are numbers here, yet the regional still matches the text '2' and the reason comes
  // back as text.
  const reasons = [
    { CodRegional: 2, CodMotivo: 91940 },
    { CodRegional: 2, CodMotivo: 91941 },
  ];
  const json = { conectorULVEXMotivosCambioPrestador: reasons };
  await steer({ rule: { match: 'MotivosCambioPrestador', do: 'body', json } });
  await expect(reasonCode(change('Cambio Prestador'))).resolves.toBe('91941');
});

// Hours are rounded: 89 minutes are 1.48 hours and read as 1, while 90 are 1.5 and read as 2. Past
// 600 only 1200 has a text of its own, so 700 reads as the default.
test.each([
  [45, '45 Minutos'],
  [60, '1 Hora'],
  [89, '1 Hora'],
  [90, '2 Horas'],
  [599, '10 Horas'],
  [600, '1 Día'],
  [1200, '2 Días'],
  ['1200', '2 Días'],
  [700, '30 Minutos'],
  [undefined, '30 Minutos'],
  [null, '30 Minutos'],
])('%s minutes read as %s', async (ans, expected) => {
  await steer({ rule: { match: 'MotivoTramite', do: 'body', json: { members: { ans } } } });
  await expect(timeLimitOf(91906)).resolves.toBe(expected);
});

test('a back office that says nothing counts as the usual half an hour', async () => {
  await steer({ rule: { match: 'MotivoTramite', do: 'status', status: 500 } });
  await expect(timeLimitOf(91906)).resolves.toBe('30 Minutos');
});
