import { act, screen } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { removeValueFromAsyncStorage } from '@/core/stored-values';
import { useQuickTime } from '../../../test/quick-time';
import { signIn, useSandbox } from '../../../test/sandbox';
import { openScreens } from '../../../test/screen';
import { shownPage } from '../../../test/web-view';
import { WebViewDirectorioMedico } from './web-view-directorio-medico';

useSandbox();
useQuickTime();

test('the component hears of the contract, and nothing that it is given can become markup', async () => {
  GlobalData.addStringConstants({ DIR_MED_DEFAULT_SCOPE: '"><script>alert(1)</script>' });
  await signIn('10100001');
  openScreens({ WebViewDirectorioMedico });
  const { html, baseUrl } = (await shownPage()).source;
  expect(baseUrl).toMatch(/directorio\/$/);
  expect(html).toMatch(
    /stToken="ST[^"]+" keyMap="sandbox-maps" product="10" company="10" contract="200100" plan="20"/,
  );
  expect(html).toContain('scope="&quot;&gt;&lt;script&gt;alert(1)');
});

test('without the component the member reads that there is nothing to see yet', async () => {
  await signIn('10100001');
  openScreens({ WebViewDirectorioMedico });
  const { source, onMessage } = await shownPage();
  const [, data] = /onerror="ReactNativeWebView.postMessage\('(.+)'\)"/.exec(source.html) ?? [];
  act(() => onMessage?.({ nativeEvent: { data, url: source.baseUrl } } as never));
  expect(screen.getByRole('button', { name: 'Reintentar' })).toBeOnTheScreen();
});

test('without a ticket the member can try again or leave', async () => {
  await signIn('10100001');
  await removeValueFromAsyncStorage('ticket_tgt');
  await removeValueFromAsyncStorage('ticket_st');
  openScreens({ WebViewDirectorioMedico });
  expect(await screen.findByRole('button', { name: 'Reintentar' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Volver' })).toBeOnTheScreen();
});
