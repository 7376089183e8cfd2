/*
 * Hosts the web page of the logged-in home and recovers it when it fails. Microfront first writes
 * fresh boot data to the useMicroFront store and only then mounts HostedPage; containerInfo in the
 * same store decides the header and what a press on the container does. On a failure, recover
 * raises connectionError, which takes the page off the screen, changes the address in the store
 * and lowers the flag, so that the page mounts again at the new one.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { removeValueFromAsyncStorage } from '@/core/stored-values';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Stepper } from '@/kit/stepper/stepper';
import type { PageFailure } from '@/platform/web-view-props';
import { getTokenST } from '@/services/tickets';
import { ObserverContracts } from '@/session/observer-contracts';
import { Container } from '@/shell/container/container';
import { Loading, TransparentLoading } from '@/shell/loading';
import { goToHome } from '@/shell/navigation';
import { PageTitle } from '@/shell/screen/page-title';
import { useScreenName } from '@/shell/screen/use-screen-name';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { MicrofrontEvents } from '@/web-apps/bridge';
import type { ContainerInfo } from '@/web-apps/container-info';
import { contractBootData } from '@/web-apps/contract-boot';
import { type PrivateBootData, useMicroFront } from '@/web-apps/hosts-store';
import { sessionBootData } from '@/web-apps/session-boot';
import { HostedPage, PageLoader, untilTriedAgain } from './hosted-page';

/**
 * Kept outside the component so that the turn between backup and main outlasts a remount; it
 * counts recoveries and is never reset.
 */
let failures = 0;

/**
 * The contract is read only after the session's data has arrived, and its fields win where both
 * sources give the same one, being spread last.
 */
const privateBootData = async (): Promise<PrivateBootData> => ({
  ...(await sessionBootData()),
  ...contractBootData(ObserverContracts.contractSelected, false),
});

async function renewServiceTicket(): Promise<void> {
  await removeValueFromAsyncStorage('ticket_st');
  const { bootData, setBootData } = useMicroFront.getState();
  // The tokens are written as one object, so the present tgt is put back beside the new st; null
  // stands for none.
  const tgt = bootData.tokens?.tgt ?? null;
  setBootData({ tokens: { tgt, st: await getTokenST() } });
}

const answerPage = ({ onReturnKey }: ContainerInfo) => {
  if (onReturnKey) MicrofrontEvents.postMessageToWebApp('MAIN', onReturnKey);
};

/** The header that the page asks for. */
function PageHeader({ info }: { info: ContainerInfo }) {
  const { subheader, subheaderStepper } = info;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <PageTitle {...subheader} />
        {subheader.withBtnChangeUser && (
          <IconButton
            aria-label="Cambiar de usuario"
            name="UserPlus"
            bgColor="neutral"
            onPress={() => answerPage(info)}
          />
        )}
      </View>
      {subheaderStepper.steps.length > 0 && (
        <View style={styles.stepper}>
          <Stepper {...subheaderStepper} />
        </View>
      )}
    </View>
  );
}

async function recover({ status }: PageFailure): Promise<void> {
  const { connectionError, setConnectionError, changeUri } = useMicroFront.getState();
  // A second failure during a recovery is dropped: the flag goes up before the first await, so one
  // breakdown moves the address just once.
  if (connectionError) return;
  setConnectionError(true);
  // Only a 401 asks for a new ticket. If the renewal fails the error is swallowed, since a
  // rejection here would leave connectionError up and the loading view on the screen.
  if (status === 401) await renewServiceTicket().catch(() => {});
  await untilTriedAgain();
  // With failures at 0 the second argument is true and the backup is chosen; at 1 it is false and
  // the main address returns.
  changeUri(getMicrofrontUrl('private', failures % 2 === 0));
  failures += 1;
  reportFirebaseEvent(FIREBASE_EVENTS.CHANGES_BACKUP_MICROFRONT_PRIV);
  setConnectionError(false);
}

/** The home of somebody who is logged in. */
export function Microfront() {
  const uri = useMicroFront((state) => state.uri);
  const bootData = useMicroFront((state) => state.bootData);
  const info = useMicroFront((state) => state.containerInfo);
  const connectionError = useMicroFront((state) => state.connectionError);
  const [isReady, setReady] = useState(false);
  // A title of the page's own names the screen by itself.
  useScreenName(info?.subheader.title ? undefined : 'Inicio');

  // The page never sees an earlier session's tickets: it loads once this opening's are written.
  // Nor does the header name whom an earlier page was about.
  useEffect(() => {
    useMicroFront.getState().setContainerInfo(undefined);
    privateBootData().then((fields) => {
      useMicroFront.getState().setBootData(fields);
      setReady(true);
    });
  }, []);

  if (!isReady || connectionError) return <Loading />;
  return (
    <>
      <Container
        withScroll={false}
        isButtom={info?.isButtom}
        onPress={() => (info?.onReturnKey ? answerPage(info) : goToHome())}
        subHeader={info && <PageHeader info={info} />}
      >
        <HostedPage
          hostKey="MAIN"
          label="Inicio"
          uri={uri}
          bootData={bootData}
          loading={<TransparentLoading />}
          style={styles.page}
          onAddressChange={useMicroFront.getState().setActualUrl}
          onFail={recover}
        />
      </Container>
      <PageLoader hostKey="MAIN" />
    </>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 20 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end', gap: 8 },
  stepper: { marginTop: 8 },
  page: { flex: 1 },
});
