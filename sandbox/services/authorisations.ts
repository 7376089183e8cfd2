/*
 * Keeps two sets of lists by document number: authorisations that a member has asked for, and
 * those that he can change or renew. Dates are stored as days from today and become calendar dates
 * only when an answer is built, so they move with the clock. A filed request or a renewal alters
 * the kept lists, and the next query shows it. The route for MotivoTramite is open and compares
 * the authorization header itself.
 */
import { day, moment, slashDay } from '../clock';
import type { Person } from '../members';
import { pdf } from '../pdf';
import { CREDENTIALS } from '../remote-lists/parameters';
import { API, answer, CONNECTOR, get, ok, PORTAL, post, put } from '../router';
import { kept } from '../state';

type Service = {
  number: string;
  name: string;
  state: string;
  /** Days from today. */
  approved?: number;
  /**
   * 0 lasts through today, -1 ended yesterday; without a number the date goes out blank.
   */
  valid?: number;
};

type Changeable = {
  number: string;
  name: string;
  medicine: boolean;
  start: number;
  end: number;
  renewable: boolean;
};

const ELENA = '10100001';
const CHANGES =
  `${API}insurance/operationsSupport/medicalServicesAuthorization/V1.0.0/autorizathion/` as const;
const RENEWED_DAYS = 30;

const service = (
  number: number,
  name: string,
  state: string,
  approved?: number,
  valid?: number,
): Service => ({ number: String(number), name, state, approved, valid });

/**
 * Newest first, as a filed request is put in front. With 0 and 30 a service is approved today and
 * valid for 30 days more.
 */
const services = kept<Record<string, Service[]>>(() => ({
  [ELENA]: [
    service(70011, 'ECOGRAFIA ABDOMINAL', 'Aprobado', 0, 30),
    service(70010, 'ECOGRAFIA ABDOMINAL', 'RADICADO'),
    service(70009, 'ECOGRAFIA ABDOMINAL', ''),
    service(70008, 'RESONANCIA MAGNETICA DE RODILLA', 'Pendiente'),
    service(70007, 'CONSULTA DE CARDIOLOGIA', 'Autorizado', -1, 0),
    service(70006, 'TERAPIA FISICA INTEGRAL', 'Impresa Aprobada', -1, -1),
    service(70005, 'HEMOGRAMA COMPLETO', 'No requiere autorización', -1),
    service(70004, 'ENDOSCOPIA DIGESTIVA ALTA', 'Negada', -1),
    service(70003, 'CIRUGIA DE CATARATA', 'No tiene asignado prestador', 0, 30),
    service(70002, 'RADIOGRAFIA DE TORAX', 'Cobrada', -30, -1),
    service(70001, 'ELECTROCARDIOGRAMA DE RITMO O DE SUPERFICIE', 'Impresa Negada', -30),
  ],
}));

/**
 * more is spread last, so that it overrides the two defaults.
 */
const change = (
  number: number,
  name: string,
  start: number,
  end: number,
  more: Partial<Changeable> = {},
): Changeable => ({
  number: String(number),
  name,
  start,
  end,
  medicine: false,
  renewable: false,
  ...more,
});

const changeable = kept<Record<string, Changeable[]>>(() => ({
  [ELENA]: [
    change(80001, 'TERAPIA FISICA INTEGRAL', -60, -2, { renewable: true }),
    change(80002, 'CONSULTA DE CARDIOLOGIA', -20, 0),
    change(80003, 'ECOGRAFIA ABDOMINAL', -3, 30),
    change(80004, 'LOSARTAN 50 MG TABLETA', -10, 20, { medicine: true }),
    change(80005, 'ACETAMINOFEN 500 MG TABLETA', -1, 30, { medicine: true }),
  ],
}));

const PROVIDERS = {
  nombrePrestadorOrdena: 'CENTRO MEDICO LA ARBOLEDA',
  direccionPrestadorOrdena: 'CALLE 80 # 10 - 43',
  telefonoPrestadorOrdena: '6011112233',
  nombrePrestadorPractica: 'CLINICA DEL PARQUE',
  direccionPrestadorPractica: 'CARRERA 15 # 90 - 12',
  telefonoPrestadorPractica: '6014445566',
};

/**
 * Compares with undefined because 0 is a real value, today.
 */
const dateOf = (days?: number) => (days === undefined ? '' : slashDay(days));

const request = ({ number, name, state, approved, valid }: Service) => ({
  numeroAutorizacion: number,
  compania: '10',
  plan: 'BRIMORA PLENO',
  tipoAutorizacion: 'P',
  tipoPago: 'VALE',
  valorPago: 33_600,
  detalleSolicitud: [
    {
      descripcionServicio: name,
      estado: state,
      fechaAprobacion: dateOf(approved),
      fechaVigencia: dateOf(valid),
      bilateralidad: '',
      prestador: PROVIDERS,
      observacion: { observacion: 'Presentarse en ayunas' },
    },
  ],
});

/**
 * The last second of the day in Bogotá's offset, so an authorisation that ends on day 0 is still
 * valid all day.
 */
const endOf = (days: number) => `${day(days)}T23:59:59-05:00`;

function changeRecord({ number, name, medicine, start, end, renewable }: Changeable) {
  // The name goes second in identifier, after an empty object that holds the first place. The same
  // entry is used for a medicine or a procedure, and the other list stays empty.
  const named = [{ identifier: [{}, { value: name }] }];
  return {
    identifier: [{ value: number }],
    occurrence: { start: `${day(start)}T08:00:00-05:00`, end: endOf(end) },
    status: { code: '8' },
    intent: medicine ? { code: '2', value: 'MEDICAMENTOS' } : { code: '1', value: 'PRESTACIONES' },
    procedure: medicine ? [] : named,
    medicationRequest: medicine ? named : [],
    isSuitableRenewal: renewable,
  };
}

/**
 * Without a member, or for one with no list, this gives a new empty array that is not part of the
 * kept lists.
 */
const listOf = <T>(lists: Record<string, T[]>, member?: Person) =>
  lists[member?.number ?? ''] ?? [];

/** Minutes that the back office takes, by the reason of a request. */
const SERVICE_MINUTES: Record<string, number> = { 91906: 600, 91920: 1200 };
/**
 * For reasons that SERVICE_MINUTES does not name: 91906 gives 600, an unlisted one 45.
 */
const CHANGE_MINUTES = 45;

export const authorisations = [
  get(`${API}afiliados/v1.0.0/autorizaciones/tipoId/:type/numeroId/:number`, ({ member }) =>
    answer({ autorizacion: { solicitudes: listOf(services.current, member).map(request) } }),
  ),

  post(`${API}afiliado/smautoriza/v1.0.0/radicacion`, ({ member }) => {
    if (!member) return answer({ radicacion: {} });
    const mine = listOf(services.current, member);
    // Grows with the list: Elena's eleven rows give 70023 and her next request 70024, while a
    // member without rows begins at 70012.
    const numeroRadicacion = String(70012 + mine.length);
    // Assigns a new array rather than adding to mine, which may be the loose empty one from
    // listOf. The new row has no name, state or dates yet.
    services.current[member.number] = [service(Number(numeroRadicacion), '', ''), ...mine];
    return answer({ radicacion: { numeroRadicacion, fechaRadicacion: moment() } });
  }),

  post(`${CHANGES}consultAuthorization`, ({ member }) => {
    const mine = listOf(changeable.current, member);
    return answer({
      code: mine.length > 0 ? 'RAU01' : 'RAU02',
      authorization: mine.map(changeRecord),
    });
  }),

  put(`${CHANGES}renewAuthorization`, ({ payload }) => {
    const number = payload.serviceRequest.identifier[0].value;
    const found = Object.values(changeable.current)
      .flat()
      .find((one) => one.number === String(number));
    // An unknown number and one that can't be renewed get the same 409.
    if (!found?.renewable) return answer({ message: 'Not renewable' }, 409);
    // The 30 days count from today, not from the old end: 80001 goes from -2 to 30. Clearing
    // renewable makes a second renewal fail with 409.
    Object.assign(found, { end: RENEWED_DAYS, renewable: false });
    return answer({ period: { end: endOf(RENEWED_DAYS) } });
  }),

  post(`${PORTAL}novelty-rest/novelty/app-generate-pdf-renew-novelty`, ({ payload }) =>
    ok([
      {
        document: pdf(
          `Cambio de la autorización ${payload.dataRequest.idAuthorization}`,
          String(payload.dataRequest.descReasonChange ?? ''),
        ),
      },
    ]),
  ),

  get(
    `${CONNECTOR}mesaAyudaPrestadoresV2-webapp/restful/objects/MotivoTramite/:reason`,
    ({ params, headers }) =>
      headers.authorization === CREDENTIALS.TOKEN_BASIC_CAMBIAR_AUTORIZACION
        ? answer({ members: { ans: SERVICE_MINUTES[params.reason] ?? CHANGE_MINUTES } })
        : answer({ message: 'Unauthorized' }, 401),
    'open',
  ),
];
