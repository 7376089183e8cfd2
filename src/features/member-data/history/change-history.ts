import { editarFecha, readDate } from '@/core/dates';
import { readAt, readList, readNumber, readText, readTexts } from '@/core/read';
import { getDataPersonCoverage } from '@/session/cover-person';
import { queryPatientContactInformation } from '@/session/patients';
import { documentOf, type ListedPerson } from '../listed-person';
import { historicoDetallesUsuario, historicoUsuario } from '../person-data';

/** A change of the basic data, among the kinds of requests that the back office knows. */
const BASIC_DATA_CHANGE = 5;

/** The state of a request that the back office has not decided yet. */
export const PENDING = 1;

interface CambioNovedad {
  nombreCampo: string;
  valorAnterior: string;
  valorNuevo: string;
}

/** A request with what it changes, ready to be read. */
export interface ChangeRequest {
  codNovedad: number;
  codEstadoNovedad?: number;
  fechaNovedadEdit: string;
  /** Why the request was rejected. */
  motNoAprobacion: string;
  observaciones: string;
  ListaCambios: CambioNovedad[];
}

async function readDetails(codnovedad: number): Promise<CambioNovedad[]> {
  const answer = await historicoDetallesUsuario({ codnovedad });
  return readList(readAt(answer, 'ListaCambios')).map((change) => ({
    ...readTexts(change, 'nombreCampo', 'valorNuevo'),
    // The word "undefined" means that there was no old value.
    valorAnterior: readText(change.valorAnterior).replace(/^undefined$/, ''),
  }));
}

/** This service may write a date in any way that the phone itself reads. */
function readMoment(sent: unknown) {
  const text = readText(sent);
  return readDate(text) ?? readDate(new Date(text));
}

export async function signedInRecord() {
  const person = await getDataPersonCoverage();
  if (!person) throw new Error('No se encontró a la persona');
  return person;
}

/** Somebody's code in the back office, which the history knows him by. */
export async function readCode(person: ListedPerson): Promise<string> {
  if (!person.tipoId || !person.id) throw new Error('La persona no tiene un documento completo');
  const { data } = await queryPatientContactInformation(documentOf(person));
  return readText(readAt(data, 'telecom', 0, 'code'));
}

/** What somebody asked to have changed in the last month, the newest request first. */
export async function readChanges(perscodigo: string): Promise<ChangeRequest[]> {
  const answer = await historicoUsuario({ codtiponovedad: BASIC_DATA_CHANGE, perscodigo });
  const requests = readAt(answer, 'listaNovedades');
  if (requests === null) throw new Error('No se pudo consultar el histórico');
  const aMonthAgo = editarFecha(new Date(), '-1', 'm');
  const changes: ChangeRequest[] = [];
  for (const request of readList(requests)) {
    const codNovedad = readNumber(request.codNovedad);
    const date = readMoment(request.fechaNovedad);
    if (codNovedad === undefined || !date || date.isBefore(aMonthAgo)) continue;
    changes.push({
      codNovedad,
      codEstadoNovedad: readNumber(request.codEstadoNovedad),
      fechaNovedadEdit: date.format('DD/MMM/YY'),
      ...readTexts(request, 'motNoAprobacion', 'observaciones'),
      // One after the other.
      ListaCambios: await readDetails(codNovedad),
    });
  }
  return changes.sort((a, b) => b.codNovedad - a.codNovedad);
}
