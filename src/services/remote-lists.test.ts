import { waitFor } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { requestsTo, steer, useSandbox } from '../../test/sandbox';
import { reloadStringConstantsService } from './remote-lists';

useSandbox();

// Comes first: only the first reloads of a process are repeated.
test('lists that fail after a long wait are not asked for again by themselves', async () => {
  await steer({ rule: { match: 'MensajesAPP', do: 'status', status: 500 } });
  const reload = reloadStringConstantsService();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11_000);
  await expect(reload).rejects.toThrow();
  jest.restoreAllMocks();
  expect(await requestsTo('MensajesAPP')).toHaveLength(1);
});

test('a key that does not come ends the reload: no list is read, or asked for again', async () => {
  const before = GlobalData.StringConstants;
  await steer({ rule: { match: 'MensajesAPP', do: 'status', status: 500 } });
  let fail = (_: Error) => {};
  const key = new Promise<void>((_, reject) => {
    fail = reject;
  });
  const reload = reloadStringConstantsService(key);
  await waitFor(async () => expect(await requestsTo('MensajesAPP')).toHaveLength(1));
  fail(new Error('No key'));
  await expect(reload).rejects.toThrow('No key');
  expect(await requestsTo('MensajesAPP')).toHaveLength(1);
  expect(GlobalData.StringConstants).toBe(before);
});

test('a message wins over a parameter of the same name, and readers hear of one change', async () => {
  const onChange = jest.fn();
  GlobalData.suscribeToStringConstants(onChange);
  await steer({ set: { parameters: { TIME_INACTIVITY: '120000', NEW_PARAMETER: 'sí' } } });
  const messages = { data: [{ name: 'TIME_INACTIVITY', value: '90000' }] };
  await steer({ rule: { match: 'MensajesAPP', do: 'body', json: messages, times: 1 } });

  await reloadStringConstantsService();
  expect(GlobalData.StringConstants.TIME_INACTIVITY).toBe('90000');
  expect(GlobalData.StringConstants).toHaveProperty('NEW_PARAMETER', 'sí');
  expect(onChange).toHaveBeenCalledTimes(1);
});

test.each([
  [null, '¿Sigues ahí?'],
  [{ es: 'Hola' }, '¿Sigues ahí?'],
  ['', ''],
  [' Hola ', ' Hola '],
  [300, '300'],
  [false, 'false'],
])('a remote text that is %j reads "%s"', async (value, expected) => {
  const json = { data: [{ name: 'MSG_TITLE_STILL_THERE', value }] };
  GlobalData.addStringConstants({ MSG_TITLE_STILL_THERE: '¿Sigues ahí?' });
  await steer({ rule: { match: 'MensajesAPP', do: 'body', json } });
  await reloadStringConstantsService();
  expect(GlobalData.StringConstants.MSG_TITLE_STILL_THERE).toBe(expected);
});

test('a list that cannot be read changes nothing', async () => {
  const before = GlobalData.StringConstants;
  await steer({ rule: { match: 'Parametros_APP', do: 'status', status: 500, times: 0 } });
  await expect(reloadStringConstantsService()).rejects.toThrow();
  expect(GlobalData.StringConstants).toBe(before);
});
