import { GlobalData } from '@/core/global-data';
import { consultaConcepto } from '@/services/collection';
import { onSessionEnd } from '@/services/session-end';
import { collectionHeader } from '@/session/payer-and-header';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { askAccess, Refusal } from './access';
import { serverAllows } from './contract-checks';

useSandbox();

const DATA = 'consulta/concepto';
const readPrice = () => consultaConcepto({ requestCabecera: collectionHeader(1) });

test('credentials that have run out are renewed for the question and for what is read beside it', async () => {
  await signIn('10100001');
  await steer({ set: { expireTokens: true } });
  const { access, found } = askAccess([serverAllows('MODULE_PAGAR_FACTURA')], readPrice);
  await access;
  expect(await found).toMatchObject({ responseCabecera: {} });
});

test('what is read for a member whom the server then refuses logs him out of nothing', async () => {
  const ended = jest.fn(async () => {});
  onSessionEnd(ended);
  await signIn('10100001');
  await steer({ set: { denyAccess: [GlobalData.StringConstants.MODULE_PAGAR_FACTURA] } });
  await steer({ rule: { match: DATA, do: 'status', status: 401, times: 0 } });
  await steer({ rule: { match: 'ticketcas/token', do: 'status', status: 500, times: 0 } });
  const { access, found } = askAccess([serverAllows('MODULE_PAGAR_FACTURA')], readPrice);
  await expect(access).rejects.toEqual(new Refusal('notAccess'));
  await expect(found).rejects.toThrow();
  expect((await requestsTo(DATA)).length).toBeGreaterThan(0);
  expect(ended).not.toHaveBeenCalled();
});
