import { settings } from '@/core/settings';
import { useAlertStore } from '@/shell/alert-store';
import { phone } from '../../../test/device';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { downloadFacturaElectronica } from './electronic-invoice';

useSandbox();
beforeEach(() => useAlertStore.setState({ show: false, message: '' }));

const invoice = { codeCompany: '10', station: 344, numTransaction: 5001, numVoucherAvailable: 123 };

it('saves the invoice under the name of the product and the voucher', async () => {
  await signIn('10100001');
  await expect(downloadFacturaElectronica(invoice)).resolves.toBe('success');
  expect([...phone.files.keys()]).toEqual(['/documents/brimora-factura-electr-nica-no.123.pdf']);
  const [form, query, file] = await requestsTo('/mft/');
  expect([form.direct, query.direct, file.direct]).toEqual([true, false, true]);
  expect(query.payload).toEqual({
    requestConsultaFactura: { codProducto: '10', estacion: 344, numTransaccion: 5001 },
  });
});

it('saves the invoice also when the file server leads to another host', async () => {
  const host = 'http://files.test';
  const reach = global.fetch;
  jest
    .spyOn(global, 'fetch')
    .mockImplementation((to, init) => reach(String(to).replace(host, settings.gatewayUrl), init));
  await signIn('10100001');
  const json = { data: { submitFormLink: `${host}/mft/forms/1/submit` } };
  const form = { match: 'ConsultarFactura', do: 'body', json, carriedOut: true, times: 1 };
  await steer({ rule: form });
  await expect(downloadFacturaElectronica(invoice)).resolves.toBe('success');
  expect(jest.mocked(fetch)).toHaveBeenLastCalledWith(
    `${host}/mft/files/5001.pdf`,
    expect.anything(),
  );
  jest.mocked(fetch).mockRestore();
  expect(phone.files.size).toBe(1);
});

it('asks for nothing more when no form opens', async () => {
  await steer({ rule: { match: 'ConsultarFactura', do: 'status', status: 500, times: 1 } });
  await expect(downloadFacturaElectronica(invoice)).resolves.toBe(false);
  expect(await requestsTo('/mft/')).toHaveLength(1);
});

it('tells that there is no invoice, and downloads nothing', async () => {
  await expect(
    downloadFacturaElectronica({ ...invoice, numTransaction: '' }),
  ).resolves.toMatchObject({ message: 'No se encuentran datos.' });
  expect(phone.files.size).toBe(0);
});

it('is no success when the file did not arrive', async () => {
  await steer({ rule: { match: '/mft/files/', do: 'html', times: 0 } });
  await expect(downloadFacturaElectronica(invoice)).resolves.toBeInstanceOf(Error);
  expect(useAlertStore.getState().message).toBe('Error al descargar el archivo');
  expect(phone.files.size).toBe(0);
});

it('gives its credentials to no other server', async () => {
  // Under another protocol than the file server's own.
  const json = { data: { submitFormLink: 'https://files.test/forms/1' } };
  await steer({ rule: { match: 'ConsultarFactura', do: 'body', json, times: 1 } });
  await expect(downloadFacturaElectronica(invoice)).resolves.toBeInstanceOf(Error);
  expect(await requestsTo('files.test')).toEqual([]);
  expect(await requestsTo('/forms/1')).toEqual([]);
});
