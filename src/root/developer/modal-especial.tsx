import { useEffect, useState } from 'react';
import { GlobalData } from '@/core/global-data';
import { addDeveloperMenuItem } from '@/platform/developer-menu';
import { getTrackingSessionId } from '@/services/diagnostics-device';
import { useFeaturesStore } from './features-store';

/** The developers' modal. Every build makes the identifier that it shows; only developers' builds open it. */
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
  // Members never open it, so their phones never run its code.
  const { DeveloperTools }: typeof import('./developer-tools') = require('./developer-tools');
  return <DeveloperTools trackingSessionId={trackingSessionId} />;
}
