import { readList, readNumber, readText, readTexts } from '@/core/read';

/** What a provider offers in one speciality. */
export interface PrestadorEspecialidad {
  nombre?: string;
  direccion?: string;
  telefono?: string;
}

/** A doctor or an institution, under the speciality that it was found for. */
export interface PrestadorRecord {
  nombrePrestador: string;
  nombreEspecialidad?: string;
  direccion?: string;
  /** "Tel 1: 6011234567 Tel 2: 3001234567 " */
  telefono?: string;
  /** Whether somebody counts how many days one waits for an appointment. */
  medicionOportunidad?: string;
  /** Those days; -1 when nobody has counted yet. */
  oportunidad?: number;
  centroMedicoPropio?: string;
  especialidades?: PrestadorEspecialidad[];
  /** With markup. */
  observaciones?: string;
  /** "SI": appointments can be asked for here. */
  medicoBukeala?: string;
}

export const readProvider = (provider: Record<string, unknown>): PrestadorRecord => ({
  ...readTexts(
    provider,
    'nombrePrestador',
    'nombreEspecialidad',
    'direccion',
    'medicionOportunidad',
    'centroMedicoPropio',
    'observaciones',
    'medicoBukeala',
  ),
  // With `telefonos: null` the number in `telefono` must stay hidden.
  telefono: provider.telefonos === null ? '' : readText(provider.telefono),
  oportunidad: readNumber(provider.oportunidad),
  especialidades: readList(provider.especialidades).map((offer) =>
    readTexts(offer, 'nombre', 'direccion', 'telefono'),
  ),
});

const wait = ({ medicionOportunidad, oportunidad }: PrestadorRecord) =>
  medicionOportunidad === 'SI' && (oportunidad ?? -1) > -1 ? oportunidad : undefined;

/** First those whose waiting time is known, then the company's own, then all others. */
function rank(provider: PrestadorRecord): number {
  if (wait(provider) !== undefined) return 0;
  return provider.centroMedicoPropio === 'NO' ? 2 : 1;
}

/** By character codes: "Z" before "a", and "Á" after both. */
export const compareTexts = (one = '', other = '') => Number(one > other) - Number(one < other);

/** Within a group the shortest wait comes first, then the names in their order. */
export const ordenarPrestadores = (providers: readonly PrestadorRecord[]) =>
  [...providers].sort(
    (one, other) =>
      rank(one) - rank(other) ||
      (wait(one) ?? 0) - (wait(other) ?? 0) ||
      compareTexts(one.nombrePrestador, other.nombrePrestador),
  );

/** A number "0" stands for "don't call", whatever other numbers there are. */
export function readPhones(text = ''): string[] {
  const pieces = text.split('Tel').slice(1);
  const phones = pieces.map((piece) => piece.split(':')[1]?.trim()).filter(Boolean);
  return phones.includes('0') ? [] : phones;
}

/**
 * What can be dialled of a phone. It may be written in pieces, "(601) 743 6767", until they make up a
 * number of seven or ten digits; an extension may follow.
 */
export function numberToDial(phone: string): string {
  let number = '';
  for (const piece of phone.split(/\s+/)) {
    number += piece.replace(/[^\d+]/g, '');
    const { length } = number.replace(/^\+57/, '');
    if (length === 7 || length >= 10) break;
  }
  return number;
}
