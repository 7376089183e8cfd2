/*
 * Nests the providers, the inactivity detector and the layers that lie over the screens. Touches
 * and actions go from the detector to the inactivity module, whose count-down comes back through a
 * store and changes the detector's idle time. Stores also decide whether the loader covers the
 * screens and whether an open menu hides them from screen readers.
 */
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { asyncStoragePersister, queryClient } from '@/core/query-client';
import { Config, QuorvaneProvider } from '@/kit/context/quorvane-context';
import { theme } from '@/kit/theme/theme';
import { InactivityDetector } from '@/platform/inactivity-detector';
import { WindowPlace } from '@/platform/modal-window';
import { AlertPlace } from '@/shell/alert';
import { BottomSheet } from '@/shell/bottom-sheet';
import { Boundary } from '@/shell/boundary';
import { PersonalyCamera } from '@/shell/file-picker/personaly-camera';
import { isMenuOpen, useLayoutStatus } from '@/shell/layout-status';
import { useRunningWork } from '@/shell/loader';
import { Loading } from '@/shell/loading';
import { withdrawOffer } from '@/shell/screen/use-screen-sheets';
import { SideBars } from '@/shell/sidebars/side-bars';
import { ModalEspecial } from './developer/modal-especial';
import { COUNT_DOWN_MS, inactivityLimit, onAction, onTouch, watchAbsence } from './inactivity';
import { useInactivityStore } from './inactivity-store';
import { goToFreshHome } from './screen-boundary';

/** Wraps every screen and draws what stands over them all. */
export function Layout({ children }: { children: ReactNode }) {
  // Selects a boolean and not the id, so the layout is drawn again only when a count-down starts
  // or stops.
  const isCountingDown = useInactivityStore((state) => state.intervalId !== null);
  const isWorking = useRunningWork((state) => state.count > 0);
  // Hides only the View with the screens from screen readers. The side bars are its siblings and
  // stay readable.
  const isUnderMenu = useLayoutStatus(isMenuOpen);
  // With a limit of 5 minutes and a count-down of 1, the detector waits 4 minutes before the
  // question and is given 5 while it counts down.
  const [limit, setLimit] = useState(inactivityLimit);

  useEffect(() => {
    // The limit is worked out again when the string constants report a change; the state carries
    // it to the detector.
    GlobalData.suscribeToStringConstants(() => setLimit(inactivityLimit()));
    return watchAbsence();
  }, []);
  // Returns withdrawOffer as the clean-up, so it runs on unmounting and not on mounting.
  useEffect(() => withdrawOffer, []);

  // The detector encloses the Boundary and goes on counting while that shows its fallback.
  // ModalEspecial and the developer's bubble stand outside the Boundary, so a failure among the
  // screens does not take them away.
  return (
    <PersistQueryClientProvider
      client={queryClient}
      persistOptions={{ persister: asyncStoragePersister }}
    >
      <InactivityDetector
        // The end of a count-down changes this value, which starts the wait anew.
        idleTime={isCountingDown ? limit : limit - COUNT_DOWN_MS}
        onAction={onAction}
        onTouch={onTouch}
      >
        <QuorvaneProvider theme={theme} config={Config}>
          <WindowPlace>
            <Boundary
              text="No pudimos mostrar la aplicación."
              wayOut="Volver al inicio"
              onLeave={goToFreshHome}
            >
              <AlertPlace layer="screens">
                <View collapsable={false} style={styles.screens} aria-hidden={isUnderMenu}>
                  {children}
                  {isWorking && <Loading />}
                </View>
                <SideBars />
              </AlertPlace>
              <BottomSheet />
              <PersonalyCamera />
            </Boundary>
            <ModalEspecial />
            {GlobalData.specialFeatures.queryDevtools && <DeveloperBubble />}
          </WindowPlace>
        </QuorvaneProvider>
      </InactivityDetector>
    </PersistQueryClientProvider>
  );
}

/** Members' phones never run its code. */
function DeveloperBubble() {
  // The require runs when the bubble is first drawn, which takes the queryDevtools feature. The
  // type import leaves nothing at run time.
  const {
    QueryBubble,
  }: typeof import('./developer/query-bubble') = require('./developer/query-bubble');
  return <QueryBubble />;
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
