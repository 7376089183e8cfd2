/*
 * Shows the public web pages and moves them to another address when one fails. The effect waits
 * for the latest logout promise, builds the boot data and writes it to the store; until then, and
 * during a recovery, only the loading view is rendered. On a failure, recover hands the failed
 * address to otherAddress, which matches it against the flow pages and the path table, and
 * changeUri puts the result in the store for the next mount.
 */
import { useEffect, useState } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { useTheme } from '@/kit/context/quorvane-context';
import { useKeyboardRoom } from '@/platform/keyboard';
import type { PageFailure } from '@/platform/web-view-props';
import { Loading } from '@/shell/loading';
import { useScreenName } from '@/shell/screen/use-screen-name';
import { getMicrofrontUrl, originOf, type PageKey } from '@/web-apps/addresses';
import { useMicroFrontPublicStore } from '@/web-apps/hosts-store';
import { HostedPage, PageLoader, untilTriedAgain } from './hosted-page';
import { useLastLogout } from './logout';
import { publicBootData } from './public-boot';

const RELOAD_DELAY_MS = 100;

/** Pages in the middle of a flow start again at the other deployment's first page. */
const FLOW_PAGES = ['/seleccionarMetodo', '/ingresarOtp'];
const FLOW_OWNERS: PageKey[] = ['loggin', 'register', 'changePass', 'private', 'map'];

/** Pages by their path. Failures switch between main and backup; pages of one `counter` switch together. */
const PAGES: { path: string; page: PageKey; counter: 'entry' | 'register' | 'password' }[] = [
  { path: '/login', page: 'loggin', counter: 'entry' },
  { path: '/onBoarding', page: 'onBoarding', counter: 'entry' },
  { path: '/inactividad', page: 'inactivity', counter: 'entry' },
  { path: '/registro', page: 'register', counter: 'register' },
  { path: '/cambiarClave', page: 'changePass', counter: 'password' },
];
/**
 * An even count picks the backup, an odd one the main address. If /login fails first, entry goes
 * from 0 to 1 and the backup is tried; if /inactividad fails next, entry is 1, so that page is
 * sent to its main address.
 */
const counters = { entry: 0, register: 0, password: 0 };

/** False for an empty address: some pages lack one. */
function isAtHostOf(address: string, failed: string): boolean {
  const host = /:\/\/([^/:?#]+)/.exec(address)?.[1];
  return host !== undefined && failed.includes(host);
}

/**
 * Undefined when nothing in the failed address is recognised. The path table is looked at last, so
 * a match there replaces whatever the flow pages gave.
 */
async function otherAddress(failed: string): Promise<string | undefined> {
  let target: string | undefined;
  if (FLOW_PAGES.some((path) => failed.includes(path))) {
    const isKnown = (await getValueFromAsyncStorage('isSessionActive')) === 'active';
    const firstPage = isKnown ? '/inactividad' : '/login';
    // There is no break: if several owners share the failed host, the last of them decides.
    for (const page of FLOW_OWNERS) {
      const [main, backup] = [getMicrofrontUrl(page), getMicrofrontUrl(page, true)];
      if (isAtHostOf(main, failed)) target = originOf(backup) + firstPage;
      else if (isAtHostOf(backup, failed)) target = originOf(main) + firstPage;
    }
  }
  for (const { path, page, counter } of PAGES) {
    if (!failed.includes(path)) continue;
    target = getMicrofrontUrl(page, counters[counter] % 2 === 0);
    counters[counter] += 1;
  }
  return target;
}

async function recover({ url, status }: PageFailure): Promise<void> {
  const { connectionError, setConnectionError, changeUri } = useMicroFrontPublicStore.getState();
  if (connectionError) return;
  setConnectionError(true);
  await untilTriedAgain();
  // A failed lookup counts as no target: the address stays as it was, and the page is mounted
  // again there once the flag is lowered.
  const target = await otherAddress(url).catch(() => undefined);
  if (target) changeUri(target);
  if (status === undefined) reportFirebaseEvent(FIREBASE_EVENTS.CHANGES_BACKUP_MICROFRONT_PUBLIC);
  setTimeout(() => setConnectionError(false), RELOAD_DELAY_MS);
}

/** Onboarding, login, registration and the other pages of somebody who is not logged in. */
export function PublicMicrofront() {
  const uri = useMicroFrontPublicStore((state) => state.uri);
  const bootData = useMicroFrontPublicStore((state) => state.bootData);
  const { primaryColors } = useTheme().colors;
  const { top, bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardRoom();
  const connectionError = useMicroFrontPublicStore((state) => state.connectionError);
  const logout = useLastLogout((state) => state.ended);
  // Holds the logout promise that the stored boot data belongs to. Compared by identity, it stops
  // matching in the very render that brings a new logout, before the effect has run, so the page
  // is hidden at once.
  const [bootedAfter, setBootedAfter] = useState<typeof logout>();
  useScreenName('Ingreso');

  // Boots anew after every logout, a failed login's too: the page must not greet the last member.
  useEffect(() => {
    // A later logout or an unmount clears this, so a slow earlier boot cannot overwrite newer
    // data.
    let isLast = true;
    logout.then(publicBootData).then((fields) => {
      if (!isLast) return;
      useMicroFrontPublicStore.getState().setBootData(fields);
      setBootedAfter(logout);
    });
    return () => {
      isLast = false;
    };
  }, [logout]);

  if (bootedAfter !== logout || connectionError) return <Loading />;
  // The larger of the two bottom values counts, not their sum: 34 and 300 give 300, 34 and 0 give
  // 34.
  return (
    <View style={[styles.screen, { paddingBottom: Math.max(bottom, keyboard) }]}>
      <StatusBar barStyle="light-content" />
      {/* On Android the page would lie under the system's bar: this keeps it below. */}
      {Platform.OS === 'android' && (
        <View style={{ height: top, backgroundColor: primaryColors.supplementary }} />
      )}
      <HostedPage
        hostKey="PUBLIC"
        label="Ingreso a Brimora"
        uri={uri}
        bootData={bootData}
        loading={<Loading />}
        style={styles.screen}
        onAddressChange={useMicroFrontPublicStore.getState().setActualUrl}
        onFail={recover}
      />
      <PageLoader hostKey="PUBLIC" />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
