import type { Dayjs } from 'dayjs';
import { editarFecha, readDate } from '@/core/dates';
import { getDataPersonCoverage } from '@/session/cover-person';
import { historicoDetallesUsuario, historicoUsuario } from '@/session/person-data';

/** A change of the basic data, among the kinds of requests that the back office knows. */
const BASIC_DATA_CHANGE = 5;

interface CambioNovedad {
  nombreCampo: string;
  valorAnterior: string;
  valorNuevo: string;
}

interface NovedadHistorico {
  codNovedad: number;
  fechaNovedad: string;
  codEstadoNovedad: number;
  /** Why the request was rejected. */
  motNoAprobacion?: string;
  observaciones?: string;
}

/** A request with what it changes, ready to be read. */
export interface ChangeRequest extends NovedadHistorico {
  fechaNovedadEdit: string;
  ListaCambios: CambioNovedad[];
}

async function withDetails(request: NovedadHistorico, date: Dayjs): Promise<ChangeRequest> {
  const { ListaCambios = [] } = await historicoDetallesUsuario({ codnovedad: request.codNovedad });
  return { ...request, ListaCambios, fechaNovedadEdit: date.format('DD/MMM/YY') };
}

export async function signedInRecord() {
  const person = await getDataPersonCoverage();
  if (!person) throw new Error('No se encontró a la persona');
  return person;
}

/** What somebody asked to have changed in the last month, the newest request first. */
export async function readChanges(perscodigo: string): Promise<ChangeRequest[]> {
  const { listaNovedades = [] } = await historicoUsuario({
    codtiponovedad: BASIC_DATA_CHANGE,
    perscodigo,
  });
  const aMonthAgo = editarFecha(new Date(), '-1', 'm');
  const recent = (listaNovedades as NovedadHistorico[]).flatMap((request) => {
    const date = readDate(request.fechaNovedad);
    return date && !date.isBefore(aMonthAgo) ? [withDetails(request, date)] : [];
  });
  return (await Promise.all(recent)).sort((a, b) => b.codNovedad - a.codNovedad);
}
