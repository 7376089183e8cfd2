/*
 * Narrows the loaded requests by a text and a filter that hold at the same time.
 * `findAuthorization` and `filterAuthorization` each change one half of the criteria through
 * `narrow`, which takes the change over only if some request meets the result. The entries are
 * worked out from the full list on each render, so a new search never starts from an earlier
 * result.
 */
import { useRef, useState } from 'react';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { holdsWords } from '@/core/names';
import { type DayRange, isInRange } from '@/shell/forms/day-range';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import type { AuthorizationRequestEntry } from './consultation-service';
import { stateLabel } from './service-groups';

export interface ConsultationFilter extends DayRange {
  /** A state as members read it, or empty. */
  stateAuth: string;
}

export const NO_FILTER: ConsultationFilter = { stateAuth: '', initialDate: '', finalyDate: '' };

interface Criteria {
  text: string;
  filter: ConsultationFilter;
}

/**
 * A request passes or fails as a whole. Text, state and dates may each be met by a different
 * service of it, and its other services stay with it. Dates count only when `initialDate` is
 * filled in.
 */
function meets(
  { numeroAutorizacion, detalleSolicitud }: AuthorizationRequestEntry,
  { text, filter: { stateAuth, ...range } }: Criteria,
): boolean {
  return (
    (holdsWords(numeroAutorizacion, text) ||
      detalleSolicitud.some(
        (service) =>
          holdsWords(service.descripcionServicio, text) ||
          holdsWords(service.numeroAutorizacion ?? '', text),
      )) &&
    (!stateAuth || detalleSolicitud.some((service) => stateLabel(service) === stateAuth)) &&
    (!range.initialDate ||
      detalleSolicitud.some(({ fechaAprobacion }) => isInRange(fechaAprobacion, range)))
  );
}

/** Text and filter narrow the requests together. What finds nothing leaves the list as it was. */
export function useAuthorizationSearch(all: readonly AuthorizationRequestEntry[]) {
  const [criteria, setCriteria] = useState<Criteria>({ text: '', filter: NO_FILTER });
  /** The filter's sheet knows the text of the press that asked for it, and the member may type on. */
  const newest = useRef(criteria);

  // The ref is written along with the state so that a call from an older render still builds on
  // the latest criteria: after the text "cardio", a sheet opened earlier that applies "Autorizada"
  // keeps "cardio". When nothing is found neither changes, and a modal says so.
  function narrow(change: Partial<Criteria>): number {
    const next = { ...newest.current, ...change };
    const found = all.filter((entry) => meets(entry, next)).length;
    if (found > 0) {
      newest.current = next;
      setCriteria(next);
    } else LayoutActions.notifyModal(ModalFactories.noResultForSearch);
    return found;
  }

  function findAuthorization(text: string) {
    const found = narrow({ text });
    // Clearing the field restores entries but is no search to report.
    if (!text || found === 0) return;
    reportFirebaseEvent(FIREBASE_EVENTS.SEARCH_SPECIFIC_FOUND, {
      numero_autorizacion: text,
      resultados_encontrados: found,
    });
  }

  return {
    entries: all.filter((entry) => meets(entry, criteria)),
    filter: criteria.filter,
    findAuthorization,
    filterAuthorization: (filter: ConsultationFilter) => narrow({ filter }),
  };
}
