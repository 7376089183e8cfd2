import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { useQuickTime } from '../../test/quick-time';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { withField } from '../../test/with-field';
import {
  getDataFilterContact,
  getDataPersonCoverage,
  getDeslabelTipeDocument,
} from './cover-person';
import { queryPatientBasic } from './patients';

useSandbox();
useQuickTime();

const SON = { tipoIdentificacion: 'TI', numIdentificacion: '10100003' };

it('joins basic and contact data of the signed-in member, and of somebody else', async () => {
  await signIn('10100001');
  await setValueFromAsyncStorage('listaTiposDeDocumento', [
    { idSM: '1', label: 'Cédula' },
    { idSM: 8, label: 'Tarjeta de identidad' },
  ]);
  const member = await getDataPersonCoverage();
  expect(member?.name.name.firstName).toBe('Elena');
  expect(member?.address?.[0].text).toBeTruthy();
  expect((await getDataPersonCoverage(SON))?.name.name.firstName).toBe('Mateo');
  // The label is the member's own, whoever was asked about last.
  expect(await getValueFromAsyncStorage('labelTipoDocumento')).toBe('Cédula');
});

it('gives the record without a label, and without telecom when nobody knows any', async () => {
  await signIn('10100001');
  await setValueFromAsyncStorage('listaTiposDeDocumento', []);
  await steer({ rule: { match: 'contactInformation', do: 'body', json: { address: [] } } });
  expect(await getDataPersonCoverage()).toMatchObject({ address: [], telecom: undefined });
});

it('asks anew each time', async () => {
  await signIn('10100001');
  await getDataPersonCoverage();
  await getDataPersonCoverage();
  expect(await requestsTo('basicData')).toHaveLength(2);
});

it('gives nothing for a person whom the back end has no record of', async () => {
  await signIn('10100001');
  await steer({ rule: { match: 'basicData', do: 'body', json: { data: [] } } });
  expect(await getDataPersonCoverage()).toBeUndefined();
});

it.each([
  ['CC 10100001', '10100002', undefined],
  ['CC 10100001', ' 010.100.001', 'Elena'],
  ['CC 10100001', null, 'Elena'],
  ['CE 0045678', 45678, 'Nelson'],
  ['PA 12E3456', '12e-3456', 'Mariana'],
])(
  "%s: a record with the number %j is that person's, or a failure",
  async (person, value, name) => {
    const [type, number] = person.split(' ');
    await signIn(number, type);
    const { data } = await queryPatientBasic();
    const json = withField(data, 'data.0.identifier.1.value', value);
    await steer({ rule: { match: 'basicData', do: 'body', json } });
    expect((await getDataPersonCoverage())?.name.name.firstName).toBe(name);
  },
);

it('waits only once for a service that keeps silent, and asks again after a quick failure', async () => {
  await signIn('10100001');
  await steer({ rule: { match: 'basicData', do: 'status', status: 500, times: 1 } });
  expect(await getDataPersonCoverage()).toBeDefined();
  await steer({ rule: { match: 'contactInformation', do: 'silence' } });
  expect(await getDataPersonCoverage()).toBeUndefined();
  expect(await requestsTo('contactInformation')).toHaveLength(2);
});

it('does not go on asking who refuses fresh credentials, too', async () => {
  await signIn('10100001');
  await steer({ rule: { match: 'basicData', do: 'status', status: 401 } });
  expect(await getDataPersonCoverage()).toBeUndefined();
  expect(await requestsTo('basicData')).toHaveLength(3);
});

it('picks the contact means by kind, the newest landline first', async () => {
  const entry = (system: string, code: string, use = 'RESIDENCIAL') => ({
    system,
    code,
    use,
    value: '',
  });
  const { telefonos, celular, celuarCover, correo } = await getDataFilterContact([
    entry('TELEFONO_CONTACTO_PRINCIPAL', '2'),
    entry('TELEFONO_CONTACTO_PRINCIPAL', '10'),
    entry('TELEFONO_CONTACTO_PRINCIPAL', '99', 'OFICINA'),
    entry('TELEFONO_CONTACTO_PRINCIPAL', '1'),
    entry('CORREO_ELECTRONICO', '5'),
  ]);
  expect(telefonos.map(({ code }) => code)).toEqual(['10', '2', '1']);
  expect([celular, celuarCover?.code, correo?.code]).toEqual([undefined, '2', '5']);
});

it('names a document type', async () => {
  expect(await getDeslabelTipeDocument('CC')).toMatch(/c[ée]dula/i);
  expect(await getDeslabelTipeDocument('??')).toBeUndefined();
});
