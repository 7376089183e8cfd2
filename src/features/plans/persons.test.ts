import { signIn, steer, useSandbox } from '../../../test/sandbox';
import { consultarBeneficiario, consultarPersona } from './persons';

useSandbox();
beforeEach(() => signIn('10100001'));

it('finds a person and the contracts that cover him', async () => {
  const callback = jest.fn();
  const person = await consultarPersona({ tipoId: 'CC', id: '10100002' }, callback);
  expect(person).toHaveProperty('persona.0.personaNatural');
  expect(callback.mock.calls).toEqual([[person, false]]);
  const { contrato } = await consultarBeneficiario({ tipoId: 'CC', numId: '10100002' });
  expect(contrato?.[0].informacionBasicaContrato.nombreProducto).toBe('BRIMORA');
});

it('answers a refused look-up of a person, and throws that of his contracts', async () => {
  await steer({ rule: { match: '/afiliados/', do: 'status', status: 500, times: 0 } });
  const callback = jest.fn();
  const refusal = await consultarPersona({ tipoId: 'CC', id: '1' }, callback);
  expect(refusal).toEqual(new Error('Invalide Response'));
  await expect(consultarBeneficiario({ tipoId: 'CC', numId: '1' }, callback)).rejects.toThrow(
    'Status code invalid',
  );
  const invalid = consultarPersona({ tipoId: 'CC', id: '1/2' }, callback);
  await expect(invalid).rejects.toThrow();
  expect(callback.mock.calls).toEqual([
    [null, true],
    [new Error('Status code invalid'), true],
    [expect.any(Error), true],
  ]);
});
