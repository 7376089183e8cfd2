/*
 * Checks how a mail's template is filled and how the mail is sent. The sending tests sign in
 * first, then look at the request that the sandbox received or at the calls of the callback.
 */
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { fillMailTemplate, serviceEnviarCorreo } from './mail';

useSandbox();

const MAIL = { asunto: 'Cuenta', mensaje: '<p>Hola</p>', destinatario: 'operacion@correo.test' };

it('puts values into a template as text, never as markup or as further places', () => {
  // The value "{correo}" put at {nombre} isn't filled again, the second {correo} stays because its
  // value is used up, and {otro} has none. "$&" would be a pattern in a plain string replacement.
  const template = '<p>{nombre} {correo} {correo} {otro}</p>';
  const values = { correo: '$& <b>"a"</b>', nombre: '{correo}' };
  expect(fillMailTemplate(template, values)).toBe(
    '<p>{correo} $&amp; &lt;b&gt;&quot;a&quot;&lt;/b&gt; {correo} {otro}</p>',
  );
});

it('sends the page as it comes, stamped with the seconds twice', async () => {
  await signIn('10100001');
  // 20:04:05 less five hours is 15:04:05, so the stamp is 260305150405 followed by 5.
  jest.useFakeTimers({ now: new Date('2026-03-05T20:04:05Z'), advanceTimers: true });
  const callback = jest.fn();
  const result = await serviceEnviarCorreo(MAIL, callback);
  jest.useRealTimers();
  expect(callback.mock.calls).toEqual([[result, false]]);
  const [{ headers, payload }] = await requestsTo('singleSent');
  expect(headers).toMatchObject({
    petitionid: 'DODEV2603051504055',
    daterequest: '2603051504055',
    senttype: 'noAttachment',
  });
  expect(payload).toMatchObject({
    subject: 'Cuenta',
    message: '<html><body><p>Hola</p></body></html>',
    mailTo: 'operacion@correo.test',
  });
});

it('tells the callback of a failure once', async () => {
  await signIn('10100001');
  await steer({ rule: { match: 'singleSent', do: 'status', status: 500 } });
  const callback = jest.fn();
  const failure = new Error('Status code incorrect');
  await expect(serviceEnviarCorreo(MAIL, callback)).rejects.toEqual(failure);
  expect(callback.mock.calls).toEqual([[failure, true]]);
});
