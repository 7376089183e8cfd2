import type { OpenRoute } from '@/core/route-types';
import { ObserverContracts } from '@/session/observer-contracts';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { contractBootData } from '@/web-apps/contract-boot';
import { useMicroFront } from '@/web-apps/hosts-store';
import { navigationRef, restoreStack } from './navigation';

const HOME = 'Microfront';

/** Which screens survive a change of contract: those that make sense for the new one, built anew. */
function survivors(routes: readonly OpenRoute[]): readonly OpenRoute[] {
  const { actualUrl, changeUri } = useMicroFront.getState();
  if (routes.length === 0) return [{ name: HOME }];
  if (actualUrl.includes('autorizaciones')) {
    changeUri(`${getMicrofrontUrl('private')}autorizaciones`);
    return [{ name: HOME }];
  }
  const beneficiaries = routes.filter(({ name }) => name === 'Beneficiarios');
  if (beneficiaries.length > 0) return beneficiaries;
  if (!routes.some(({ name }) => name === HOME)) return [routes[0]];
  if (routes[1]) return [{ name: routes[1].name, params: routes[1].params ?? {} }];
  changeUri(getMicrofrontUrl('private'));
  return [{ name: HOME }];
}

export function changeContractAndNavigate(): void {
  const contract = contractBootData(ObserverContracts.contractSelected, true);
  useMicroFront.getState().setBootData(contract);
  restoreStack(survivors(navigationRef.routes()));
}
