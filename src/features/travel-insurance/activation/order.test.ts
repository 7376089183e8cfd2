import { GlobalData } from '@/core/global-data';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractBeneficiary } from '@/session/records';
import { Refusal } from '@/shell/screen/access';
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { orderInsurance } from './order';
import { today } from './start-day';

useSandbox();

const TRIP = {
  fechaInicioVigencia: today(),
  nombreContactoEmergencia: 'Rosa Peña',
  telefonoContactoEmergencia: '3001112233',
  correoContactoEmergencia: 'rosa@correo.test',
};

const orderNameless = async () => {
  await signIn('10100002');
  const people = ObserverContracts.contractSelected.informacionBeneficiarios;
  const own = people?.find((one) => one.numidentificacionbeneficiario === '10100002');
  const person = { ...(own as ContractBeneficiary), nombreBeneficiario: '' };
  return orderInsurance([{ person, start: today() }], TRIP);
};

test("without a name in the contract the person's own record names him", async () => {
  await orderNameless();
  const [{ payload }] = await requestsTo('ActivateBeneficiary');
  expect(payload).toMatchObject({ nombres: 'Andrés Felipe', apellidos: 'Vargas Luna' });
});

test('the insurer gets the birthday that the record names, and its refusal is known despite blanks', async () => {
  const { MSG_TEXT_RESPONSE } = GlobalData.StringConstants;
  GlobalData.addStringConstants({ MSG_TEXT_RESPONSE: ` ${MSG_TEXT_RESPONSE}\n` });
  const own = { birthDate: '1990-01-01T00:00:00Z', name: { name: { firstName: 'Andrés' } } };
  await steer({ rule: { match: 'basicData', do: 'body', json: { data: [own] } } });
  const json = { api_status: 400, api_data: { error: MSG_TEXT_RESPONSE } };
  await steer({ rule: { match: 'ActivateBeneficiary', do: 'body', json } });
  await expect(orderNameless()).rejects.toBeInstanceOf(Refusal);
  const [{ payload }] = await requestsTo('ActivateBeneficiary');
  expect(payload.fechaNacimiento).toBe('01-01-1990');
  GlobalData.addStringConstants({ MSG_TEXT_RESPONSE });
});

test('nobody is insured without a name', async () => {
  const json = { data: [{ birthDate: '1990-01-01' }] };
  await steer({ rule: { match: 'basicData', do: 'body', json } });
  await expect(orderNameless()).rejects.toThrow('Falta el nombre');
  expect(await requestsTo('ActivateBeneficiary')).toEqual([]);
});
