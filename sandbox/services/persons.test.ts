/*
 * Checks the cover and contact services through a signed-in test client, from the request to the
 * answer's body. The second test reads the contact data, tries a refused and an accepted change,
 * and reads again after each, so its steps depend on their order. Changes stay in shared sandbox
 * state, which is why every test begins with a reset.
 */
import { resetSandbox } from '../app';
import { API } from '../router';
import { testClient } from '../test-client';

const COVER = `${API}user/userManagement/cover/v1.0.0/family`;
const PERSONS = `${API}afiliados/v1.0.0/personas/`;

beforeEach(resetSandbox);

it('covers a contract that the login does not list, and one that has no period', async () => {
  const client = await testClient().signIn('10100001');
  const identifier = [{ value: 'CC' }, { value: 10100001 }];
  const { body } = await client.send('POST', COVER, { subject: { identifier } });
  const rows = body.coverFamilyResponse.map(
    // biome-ignore lint/suspicious/noExplicitAny: the answer as it comes
    ({ contract }: any) => [
      contract.identifier[1].value,
      contract.status,
      Boolean(contract.applies),
    ],
  );
  // The order of the rows counts too, and an absent applies is compared as false.
  expect(rows).toEqual([
    ['200100', 'LIQUIDADO', true],
    ['200100', 'LIQUIDADO', true],
    ['200300', 'LIQUIDADO', true],
    ['200400', 'LIQUIDADO', true],
    ['200500', 'CANCELADO', false],
  ]);
});

it('keeps changed contact data, refuses a bad address, and forgets both at a reset', async () => {
  const client = await testClient().signIn('12E3456', 'PA');
  const change = async (mail: string) => {
    // The landline 0 means that none is given, so this change adds no landline.
    const datosDeContacto = [
      { direccionCompleta: 'CARRERA 7', codCiudadDir: '68615', telefono: { telefono: 0 } },
    ];
    const person = {
      datosBasicosGenericos: { tipoIdentificacion: 'PA', numIdentificacion: '12E3456', mail },
      personaNatural: { datosBasicos: { celular: '3001112233' }, datosDeContacto },
    };
    const { body } = await client.send('PUT', `${PERSONS}actualizar`, { persona: [person] });
    return body.errorDetalle.errorCode;
  };
  const contact = async () => {
    const query = 'identificationType=PA&identificationNumber=12E3456';
    const path = `${API}user/userManagement/patient/v1.0.0/contactInformation?${query}`;
    // The test relies on positions: the mobile comes first in telecom and the mail second, before
    // any landline.
    const { address, telecom } = (await client.send('GET', path)).body;
    return [address[0].state.name, telecom[0].value, telecom[1].value];
  };
  const before = await contact();
  expect(await change('sin arroba')).toBe('PER28');
  expect(await contact()).toEqual(before);
  expect(await change('mariana@correo.test')).toBe('OK');
  // SANTANDER is not sent; it is looked up from the town code 68615.
  expect(await contact()).toEqual(['SANTANDER', '3001112233', 'mariana@correo.test']);
  resetSandbox();
  expect(await contact()).toEqual(before);
});
