import type { OpenRoute } from '@/core/route-types';
import { ObserverContracts } from '@/session/observer-contracts';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { contractBootData } from '@/web-apps/contract-boot';
import { useMicroFront } from '@/web-apps/hosts-store';
import { navigationRef, restoreStack } from './navigation';

const HOME = 'Microfront';

interface PaymentParams {
  pagoInfo?: { navigationActions?: { onClose?: string } };
}

/** Built anew for the new contract. A payment was begun for the old one: its flow begins anew. */
function rebuilt({ name, params = {} }: OpenRoute): OpenRoute {
  const { pagoInfo } = params as PaymentParams;
  if (!pagoInfo) return { name, params };
  return { name: pagoInfo.navigationActions?.onClose ?? 'InicioPago' };
}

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
  const first = routes.some(({ name }) => name === HOME) ? routes[1] : routes[0];
  if (first) return [rebuilt(first)];
  changeUri(getMicrofrontUrl('private'));
  return [{ name: HOME }];
}

export function changeContractAndNavigate(): void {
  const contract = contractBootData(ObserverContracts.contractSelected, true);
  useMicroFront.getState().setBootData(contract);
  restoreStack(survivors(navigationRef.routes()));
}
