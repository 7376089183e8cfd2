import { lazy, Suspense, useEffect, useState } from 'react';
import { GlobalData } from '@/core/global-data';
import { addDeveloperMenuItem } from '@/platform/developer-menu';
import { getTrackingSessionId } from '@/services/diagnostics-device';
import { useFeaturesStore } from './features-store';

/** Members never open them, so their phones never run them. */
const DeveloperTools = lazy(async () => ({
  default: (await import('./developer-tools')).DeveloperTools,
}));

/** The developers' modal. Every build has its identifier, only developers' builds a way to open it. */
export function ModalEspecial() {
  const open = useFeaturesStore((state) => state.open);
  const [wasOpened, setWasOpened] = useState(false);
  const [trackingSessionId, setTrackingSessionId] = useState('');
  if (open && !wasOpened) setWasOpened(true);

  useEffect(() => {
    getTrackingSessionId().then(setTrackingSessionId, () => {});
    if (!GlobalData.specialFeatures.withDevSettings) return;
    addDeveloperMenuItem('Open Dev Features', useFeaturesStore.getState().openSpecialFeatures);
  }, []);

  if (!wasOpened) return null;
  return (
    <Suspense>
      <DeveloperTools trackingSessionId={trackingSessionId} />
    </Suspense>
  );
}
