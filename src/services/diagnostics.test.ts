/*
 * Walks through a sign-in, a token, a WhatsApp message and a forced 503 in the sandbox, then
 * searches what was reported about them. A replaced `fetch` keeps the reports in `reports` and
 * lets other requests through. The flow must end before the assertions, which look at all
 * collected reports together.
 */
import { waitFor } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { settings } from '@/core/settings';
import { removeValueFromAsyncStorage } from '@/core/stored-values';
import { mensajeWhatsapp, whatsappGeneracionToken } from '@/features/health-services/assistant';
import { initParameters } from '@/session/start-parameters';
import { signIn, steer, useSandbox } from '../../test/sandbox';
import { describeRoutes } from './diagnostics';
import { service_method } from './request';
import { getToken } from './tokens';

// Reports leave only when the tracking address isn't empty and the build counts as pre-production.
jest.mock('@/core/settings', () => {
  const { settings } = jest.requireActual('@/core/settings');
  return { settings: { ...settings, ambiente: 'PRE', trackingServerUrl: 'https://tracking.test' } };
});

useSandbox();

const reports: { kind: string; text: string }[] = [];

beforeAll(() => {
  const network = global.fetch;
  global.fetch = async (input, init) => {
    const [, kind] = String(input).split(`${settings.trackingServerUrl}/`);
    if (!kind) return network(input, init);
    reports.push({ kind, text: JSON.stringify([init?.headers, init?.body]) });
    return Response.json({});
  };
  Object.assign(GlobalData.specialFeatures, { saveResponse: true, saveErrors: true });
});

const reportAbout = (service: string) => reports.find(({ text }) => text.includes(service));

it('tells the tracking server how requests went, but no secret', async () => {
  describeRoutes(() => ['Inicio']);
  await initParameters();
  await signIn('10100001');
  await removeValueFromAsyncStorage('access_token');
  await getToken();
  const { URL_CARIAI } = GlobalData.StringConstants;
  const message = { type: '', numbers: '', parameters: '', hsm: '' };
  let token = '';
  await whatsappGeneracionToken((cariSec) => {
    token = cariSec;
  });
  await mensajeWhatsapp({ url: URL_CARIAI, token, ...message }, () => {});
  await steer({ rule: { match: '/nowhere', do: 'status', status: 503 } });
  await service_method({ url: `${settings.gatewayUrl}/nowhere` });
  // Reports are sent without being awaited, so this one may arrive after `service_method` has
  // ended.
  await waitFor(() => expect(reportAbout('/nowhere')).toBeDefined());

  expect(reportAbout('sendhsm')?.kind).toBe('receiveRoutes');
  expect(reportAbout('/nowhere')?.kind).toBe('receiveErrors');
  // The order matters: the body lists the open routes, then the status, then the times.
  expect(reportAbout('/nowhere')?.text).toMatch(/Inicio.*503.*totalTimeJWE/);
  const all = JSON.stringify(reports);
  for (const secret of [token, String(GlobalData.getItem('SERVICES_EN'))]) {
    expect(all).not.toContain(secret);
  }
  expect(all).not.toMatch(/(TGT|ST|AT)-\d|Bearer|Basic|application-password/);
});
