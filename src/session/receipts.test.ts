import { readAt, readText } from '@/core/read';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { GetFilePdf, getPdfFile } from './receipts';

useSandbox();
beforeEach(() => signIn('10100001'));

const BY_COMPANY = 'get-equivalent-document?codeCompany=';

it.each([
  ['a voucher', { vales: true }, `${BY_COMPANY}10&station=344&numTransaction=7001`],
  [
    'a duplicate card',
    { conceptoDetalle: 'FR-DPC', estacion: 12, codigoCompania: '20' },
    `${BY_COMPANY}20&station=12&numTransaction=7001`,
  ],
  [
    'a duplicate card whose document names neither company nor station',
    { conceptoDetalle: 'FR-DPC', estacion: '', codigoCompania: '' },
    `${BY_COMPANY}10&station=344&numTransaction=7001`,
  ],
  [
    'anything else',
    { conceptoDetalle: 'MP-PSE', vales: false, estacion: 12 },
    'get-transaction-support?numTransaction=7001',
  ],
])('finds the receipt of %s', async (_, payment, address) => {
  const { dataBody } = await GetFilePdf({ numDocEqui: '7001', ...payment });
  expect(atob(readText(readAt(dataBody, 'data', 0, 'equivalentDocument')))).toMatch(/^%PDF/);
  const [{ path }] = await requestsTo('rest/transaction/get-');
  expect(path).toContain(address);
});

it('names the receipt of a voucher after the product', async () => {
  const voucher = { codeCompany: '10', station: 344, numTransaction: 7001, numVoucherAvailable: 9 };
  const { fileName, equivalentDocument } = await getPdfFile(voucher);
  expect(fileName).toBe('Brimora-Soporte-de-Pago-No.9.pdf');
  expect(equivalentDocument).toMatchObject({ data: [{}] });
  await steer({ rule: { match: 'get-equivalent', do: 'status', status: 404 } });
  await expect(getPdfFile(voucher)).rejects.toThrow('Unexpected status code: 404');
});
