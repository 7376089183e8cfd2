import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { readDate } from '@/core/dates';
import { signedInDocument } from '@/session/signed-in-person';
import { ModalsData } from '@/shell/modals-data';
import { navigationRef } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { showServiceError } from '@/shell/service-error';
import { noNeedNotice } from '../access';
import { validateRequiredVales } from '../voucher-access';
import {
  getDataValesCortesia,
  requestsForVouchers,
  type VoucherEntry,
  type VouchersTypes,
} from './voucher-services';

const OUTCOMES = {
  disponibles: {
    event: FIREBASE_EVENTS.VALES_AVAILABLE,
    descripcion: 'El usuario realizó una consulta a vales disponibles',
    nothing: 'noVouchersAvailable',
  },
  consumidos: {
    event: FIREBASE_EVENTS.VALES_CONSUMED,
    descripcion: 'El usuario realizó una consulta a Vales consumidos',
    nothing: 'noVouchersConsumed',
  },
} as const;

const shownDay = (date: string) => readDate(date)?.format('DD/MM/YYYY') ?? '';

function toRecord(entry: VoucherEntry, courtesyStations: readonly unknown[]) {
  const { codigo, categoria, estacion, transDocEq } = entry;
  return {
    /** Empty for a general voucher. */
    category: categoria,
    numVoucherAvailable: codigo,
    numContract: entry.numeroContrato,
    idPlan: entry.plan,
    purchaseDate: shownDay(entry.fechaAsignacion),
    consumptionDate: shownDay(entry.fechaUtilizacion),
    value: entry.precio.valorTotal,
    plattform: entry.canalAsignado.descripcion,
    /** A voucher that was a present has no documents. */
    hasDocuments: Boolean(transDocEq || categoria) && !courtesyStations.includes(estacion),
    reqParams: {
      codeCompany: entry.compania.codCompania || null,
      station: estacion,
      numTransaction: transDocEq,
      numVoucherAvailable: codigo,
    },
  };
}

export type VoucherRecord = ReturnType<typeof toRecord>;

const purchaseTime = ({ fechaAsignacion }: VoucherEntry) =>
  readDate(fechaAsignacion)?.valueOf() ?? 0;

async function reportVisit(type: VouchersTypes): Promise<void> {
  const { event, descripcion } = OUTCOMES[type];
  const { tipoIdentificacion, numIdentificacion } = await signedInDocument();
  reportFirebaseEvent(event, { descripcion, usuario: `${tipoIdentificacion}${numIdentificacion}` });
}

/** Who needs no vouchers is told so. When nobody can say, what was bought shows all the same. */
async function checkNeed(): Promise<void> {
  const isNeeded = await validateRequiredVales().catch(() => true);
  if (!isNeeded) throw new Refusal(noNeedNotice());
}

/** Without the stations that give vouchers away the list is still worth showing. */
export async function readVouchers(type: VouchersTypes) {
  const [entries, courtesyStations] = await Promise.all([
    requestsForVouchers(type),
    getDataValesCortesia().catch(() => undefined),
    checkNeed(),
  ]);
  return { entries, courtesyStations };
}

/** The contract's vouchers, the last bought first. */
export async function loadVouchers(
  type: VouchersTypes,
  found: ReturnType<typeof readVouchers>,
  isSeen: () => boolean,
): Promise<VoucherRecord[]> {
  const { entries, courtesyStations } = await found;
  if (!courtesyStations && isSeen()) showServiceError();
  if (entries.length === 0) {
    const onPressAction = () => navigationRef.goBack();
    throw new Refusal(ModalsData('Info', OUTCOMES[type].nothing, { onPressAction }));
  }
  reportVisit(type);
  return [...entries]
    .sort((one, other) => purchaseTime(other) - purchaseTime(one))
    .map((entry) => toRecord(entry, courtesyStations ?? []));
}
