import { readDate } from '@/core/dates';
import { StateAuth } from './authorisation-states';
import type { AuthorizationRequestEntry, AuthorizationServiceItem } from './consultation-service';

/** One service with what its request says about it. */
export type AuthorizationCardData = Omit<AuthorizationRequestEntry, 'detalleSolicitud'> &
  AuthorizationServiceItem;

/** What members read for a state; nothing for one that is not known. */
export const stateLabel = ({ estado }: AuthorizationServiceItem) =>
  estado ? StateAuth(estado) : 'Radicada';

export const isPending = (service: AuthorizationServiceItem) =>
  ['Radicada', 'En trámite'].includes(stateLabel(service) ?? '');

/** The first to expire comes first; `undated` is the moment that counts for those that never do. */
const byValidity = (undated: number) => {
  const end = ({ fechaVigencia }: AuthorizationServiceItem) =>
    readDate(fechaVigencia)?.valueOf() ?? undated;
  return (one: AuthorizationServiceItem, other: AuthorizationServiceItem) => end(one) - end(other);
};

const byPending = (one: AuthorizationServiceItem, other: AuthorizationServiceItem) =>
  Number(isPending(one)) - Number(isPending(other));

/**
 * The authorisations of each service, with the one that stands for them in front: settled before
 * pending, then the first to expire. Services without a date lead the list itself.
 */
export function groupByService(
  entries: readonly AuthorizationRequestEntry[],
): AuthorizationCardData[][] {
  const groups = new Map<string, AuthorizationCardData[]>();
  for (const { detalleSolicitud, ...request } of entries) {
    for (const service of detalleSolicitud) {
      const name = service.descripcionServicio;
      groups.set(name, [...(groups.get(name) ?? []), { ...request, ...service }]);
    }
  }
  const sorted = [...groups.values()].map((group) =>
    group.sort(byValidity(Number.MAX_VALUE)).sort(byPending),
  );
  return sorted.sort(([one], [other]) => byValidity(0)(one, other));
}
