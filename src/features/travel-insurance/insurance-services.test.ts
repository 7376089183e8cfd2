import { GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import { getMultipleValuesInAsyncStorage } from '@/core/stored-values';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import {
  type ActivateBodyRequest,
  activateTravelInsurance,
  generarCertificadoSeguro,
  getActivationState,
  getIdentificadoresActivarSeguroViaje,
} from './insurance-services';

useSandbox();

const elena = { tipoIdentificacion: 'CC', numeroIdentificacion: '10100001' };
const credentials = () => getMultipleValuesInAsyncStorage(['access_token', 'ticket_st']);

it('activates with the credentials of the insurer, and waits for what the caller does', async () => {
  await signIn('10100001');
  const done: string[] = [];
  await activateTravelInsurance(elena as ActivateBodyRequest, async ({ api_data }) => {
    await Promise.resolve();
    done.push(String(api_data.paisesOfac));
  });
  await getActivationState(elena, ({ api_data }) => void done.push(String(api_data.voucher)));
  expect(done).toEqual(['Siria, Cuba y Venezuela', 'ZV10100001']);
});

it.each([401, 500])(
  'a %s of the insurer is the end of it, and costs no credentials',
  async (status) => {
    await signIn('10100001');
    await getActivationState(elena);
    const before = await credentials();
    await steer({ rule: { match: 'ActivateBeneficiary', do: 'status', status, times: 0 } });
    const onResult = jest.fn();
    await expect(activateTravelInsurance(elena as ActivateBodyRequest, onResult)).rejects.toBe(
      'ERROR_SERVICE',
    );
    expect(onResult).not.toHaveBeenCalled();
    expect(await requestsTo('ActivateBeneficiary')).toHaveLength(1);
    expect(await credentials()).toEqual(before);
  },
);

it('asks for the identifiers without a token of its own, before anybody has signed in', async () => {
  await expect(getIdentificadoresActivarSeguroViaje()).resolves.toMatchObject({ status: 200 });
  expect(await requestsTo('/token')).toEqual([]);
  expect(await credentials()).toEqual({ access_token: null, ticket_st: null });
});

it('hands a certificate on with its status, refused ones too', async () => {
  await signIn('10100001');
  const document = { typeDocument: 'CC', numDocument: '10100001' };
  const ask = () =>
    generarCertificadoSeguro({ ...document, codPlan: '20', codProduct: '10', language: 'english' });
  await ask();
  await steer({ set: { expireTokens: true } });
  const { dataBody } = await ask();
  expect(atob(readText(readAt(dataBody, 'data', 0, 'respBody', 'contenido')))).toMatch(/^%PDF/);
  const { URL_SERVICE_CERTIFICADO_SEGURO } = GlobalData.StringConstants;
  await steer({ rule: { match: URL_SERVICE_CERTIFICADO_SEGURO, do: 'status', status: 401 } });
  await expect(ask()).resolves.toMatchObject({ status: 401 });
});
