import { GlobalData } from '@/core/global-data';
import { settings } from '@/core/settings';
import { clearCache } from '@/platform/clear-cache';
import { getLocation, getLocationDetail, LOCATION_REFUSED } from '@/session/location';
import { ObserverContracts } from '@/session/observer-contracts';
import { useAlertStore } from '@/shell/alert-store';
import { useFileStore } from '@/shell/files/file-store';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalsData } from '@/shell/modals-data';
import { navigationRef } from '@/shell/navigation';
import { warnAndCountDown } from '../inactivity';
import { useFeaturesStore } from './features-store';
import { log, type Tool } from './tool-parts';

async function locate(): Promise<void> {
  try {
    const { coords } = await getLocation({ asksAgain: true });
    log(coords);
    log(await getLocationDetail(coords.latitude, coords.longitude));
  } catch (error) {
    const { message } = error as Error;
    if (message === LOCATION_REFUSED.again) {
      const options = { onPressAction: locate };
      LayoutActions.notifyModal(ModalsData('Info', 'requiredGeoLocationPermissions', options));
    } else if (message === LOCATION_REFUSED.final || message === LOCATION_REFUSED.ios) {
      LayoutActions.notifyModal(ModalsData('Info', 'neverAskAgainLocationPermissions'));
    } else throw error;
  }
}

const openCodeSheet = () =>
  LayoutActions.notifyModal(
    ModalsData('Info', 'enterSecureCode', {
      onPressAction: (_, action) => (action === 'RequestClose' ? 'dontClose' : undefined),
    }),
  );

const saveTestFiles = () =>
  useFileStore.getState().saveAndPreviewFiles(
    ['file1.pdf', 'file.pdf'].map((fileName) => ({
      file: settings.testDocumentUrl,
      type: 'Url',
      fileName,
    })),
  );

/** Closes the developers' modal first: it would hide what the layout draws. */
const outside = (show: () => unknown) => () => {
  useFeaturesStore.getState().closeSpecialFeatures();
  return show();
};

export const otherTools: Tool[] = [
  {
    text: 'View ObserverContracts',
    icon: 'Eye',
    outlined: true,
    run: () => {
      const { contracts, contractSelected } = ObserverContracts;
      log({ contracts, contractSelected });
    },
  },
  {
    text: 'View Navigation State',
    icon: 'Eye',
    outlined: true,
    run: () => log(navigationRef.routes()),
  },
  {
    text: 'View StringConstants',
    icon: 'Eye',
    outlined: true,
    run: () => log(GlobalData.StringConstants),
  },
  { text: 'getLocation', icon: 'Locationdot', outlined: true, run: outside(locate) },
  { text: 'clear cache', icon: 'Trash', outlined: true, run: clearCache },
  {
    text: 'loadInterval',
    icon: 'Trash',
    outlined: true,
    run: outside(warnAndCountDown),
  },
  {
    text: 'show alert',
    icon: 'Trash',
    outlined: true,
    run: outside(() => useAlertStore.getState().showAlert({ messageId: 'error' })),
  },
  { text: 'openBottomSheet', icon: 'ChevronUp', outlined: true, run: outside(openCodeSheet) },
  { text: 'abrir modal', run: outside(saveTestFiles) },
];
