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

/** The first to expire comes first. Those without a date count as expiring at `undated`. */
const byValidity = (undated: number) => {
  const end = ({ fechaVigencia }: AuthorizationServiceItem) =>
    readDate(fechaVigencia)?.valueOf() ?? undated;
  return (one: AuthorizationServiceItem, other: AuthorizationServiceItem) => end(one) - end(other);
};

const byPending = (one: AuthorizationServiceItem, other: AuthorizationServiceItem) =>
  Number(isPending(one)) - Number(isPending(other));

/**
 * The authorisations by service. The first one of a group stands for all: settled ones come before
 * pending ones, then the first to expire. The list begins with the groups whose first one has no date.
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
