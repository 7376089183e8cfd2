/*
 * Answers searches for doctors, offices and booking links from small fixed lists. The medical
 * directory turns each provider into a full record and filters by the values in the path, where
 * 'null' means no wish. Offices are spread into one row for each service they offer, and both
 * office routes read those rows. Addresses, ids and office codes are worked out from an entry's
 * place in its list, so a new entry belongs at the end; elsewhere it would shift those after it.
 */
import { documentType } from '../document-types';
import { API, answer, BOOKING, get, ok, PORTAL, post } from '../router';
import { towns } from '../towns';

const DIRECTORY = `${API}prestadores/dm/v1.0.0/` as const;
const OFFICES = `${PORTAL}offices-rest/offices/` as const;
const NONE = 'null';

/**
 * service refers to a cod in SERVICES. Providers name only a speciality, and their service follows
 * from it.
 */
const SPECIALITIES = [
  { cod: '301', nombre: 'CARDIOLOGIA', service: '1' },
  { cod: '302', nombre: 'MEDICINA GENERAL', service: '1' },
  { cod: '303', nombre: 'PEDIATRIA', service: '1' },
  { cod: '401', nombre: 'LABORATORIO CLINICO', service: '2' },
];
const SERVICES = [
  { cod: '1', nombre: 'CONSULTA MEDICA' },
  { cod: '2', nombre: 'APOYO DIAGNOSTICO' },
];

type Provider = {
  name: string;
  speciality: string;
  /**
   * Left out, the provider gets one default number; an empty list means that he has none.
   */
  phones?: string[];
  /** Days until the next appointment, where that is measured. */
  wait?: number;
  /**
   * Both flags go out as 'SI' or 'NO', and a missing one counts as 'NO'.
   */
  own?: boolean;
  booking?: boolean;
};

const PROVIDERS: Provider[] = [
  { name: 'Álvarez Núñez Sofía', speciality: '301', wait: 4, booking: true },
  { name: 'Barrera Gil Óscar', speciality: '301', wait: 0 },
  { name: 'CLINICA DEL PARQUE', speciality: '301', phones: ['6014445566', '3001234567'] },
  { name: 'CENTRO MEDICO LA ARBOLEDA', speciality: '302', own: true, booking: true },
  { name: 'CENTRO MEDICO EL LAGO', speciality: '302', own: true, wait: 2 },
  { name: 'de la Torre Mejía Ana', speciality: '302', phones: ['6012223344', '0'] },
  { name: 'Díaz Castaño Julio', speciality: '303' },
  { name: 'Muñoz Rey Clara', speciality: '303', wait: -1 },
  { name: 'pediatras asociados', speciality: '303', phones: [] },
  { name: 'LABORATORIO CENTRAL', speciality: '401', own: true },
  { name: 'Zapata Úsuga Inés', speciality: '302', phones: ['6017778899 ext. 12'] },
];

/**
 * index is the place in PROVIDERS, counted before any filter, so a provider keeps his id and
 * address in every search: the third has CALLE 72 # 12 - 22 and id 9003.
 */
const providerRecord = (provider: Provider, index: number) => {
  const { name, speciality, wait, own, booking, phones = ['6011234567'] } = provider;
  const direccion = `CALLE ${70 + index} # 12 - ${20 + index}`;
  // Two phones give 'Tel 1: 6014445566 Tel 2: 3001234567 ' with a blank at the end. No phones give
  // an empty text here, and null in telefonos.
  const telefono = phones.map((phone, place) => `Tel ${place + 1}: ${phone} `).join('');
  const nombreEspecialidad = SPECIALITIES.find(({ cod }) => cod === speciality)?.nombre;
  return {
    nombrePrestador: name,
    nombreEspecialidad,
    direccion,
    telefono,
    telefonos: phones.length > 0 ? phones : null,
    medicionOportunidad: wait === undefined ? 'NO' : 'SI',
    oportunidad: wait ?? -1,
    centroMedicoPropio: own ? 'SI' : 'NO',
    especialidades: [{ nombre: nombreEspecialidad, direccion, telefono }],
    observaciones: '<p>Atiende <strong>con cita previa</strong>.</p>',
    medicoBukeala: booking ? 'SI' : 'NO',
    idPrestador: String(9001 + index),
    tipoIdentificacion: 'NI',
    numIdentificacion: String(900_100_001 + index),
  };
};

/**
 * NFD splits a letter from its accent and the marks are then dropped, so 'nunez' finds 'Núñez'.
 */
const simple = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** "null" stands for no wish. */
const wanted = (wish: string, value: string) => wish === NONE || wish === '' || wish === value;

type Search = Record<'city' | 'service' | 'speciality' | 'name', string>;

function search({ city, service, speciality, name }: Search) {
  // The records don't carry the codes of speciality and service, so the filter goes back to
  // PROVIDERS by index. This holds because map keeps the order and the length.
  const found = PROVIDERS.map(providerRecord).filter((record, index) => {
    const offered = SPECIALITIES.find(({ cod }) => cod === PROVIDERS[index].speciality);
    return (
      offered &&
      wanted(speciality, offered.cod) &&
      wanted(service, offered.service) &&
      (name === NONE || simple(record.nombrePrestador).includes(simple(name)))
    );
  });
  // The last town of the list has no providers.
  const prestadores = city === towns.at(-1)?.code ? [] : found;
  // '0' means that something was found, '1' that nothing was. An empty result is still an ordinary
  // answer with status 200.
  return answer({
    codigoRespuesta: prestadores.length > 0 ? '0' : '1',
    prestadores,
    mensajeOportunidad: '',
  });
}

/**
 * Shared by the directory's paths. The search reads none of these three values, so filter, product
 * and plan do not change its result.
 */
const SCOPE = 'filtroCMW/:filter/codEmpresa/:product/codPlan/:plan';
const SEARCH =
  `${SCOPE}/codCiudad/:city/codServicio/:service/codEspecialidad/:speciality/nombrePrestador/:name` as const;

const medicalDirectory = [
  get(`${DIRECTORY}consultarCiudades/${SCOPE}`, () =>
    answer(towns.map(({ code, name }) => ({ cod: code, nombre: name }))),
  ),
  get(`${DIRECTORY}consultarServicios/${SCOPE}/codCiudad/:city`, () => answer(SERVICES)),
  get(
    `${DIRECTORY}consultarEspecialidades/${SCOPE}/codCiudad/:city/codServicio/:service`,
    ({ params }) =>
      answer(
        SPECIALITIES.filter(({ service }) => wanted(params.service, service)).map(
          ({ cod, nombre }) => ({ cod, nombre }),
        ),
      ),
  ),
  get(`${DIRECTORY}consultarDirectorioMedico/${SEARCH}`, ({ params }) => search(params)),
  get(
    `${DIRECTORY}consultarDirectorioMedicoPersonalizado/tipoId/:type/numeroId/:number/${SEARCH}`,
    ({ params }) => search(params),
  ),
  ...['notificarInconsistencia', 'calificarPrestador', 'actualizarMedicoFavorito'].map((name) =>
    post(`${DIRECTORY}${name}`, () => answer({ codigoRespuesta: 0 })),
  ),
];

const OFFICE_SERVICES = [
  { codigoServicio: '1', nombreServicio: 'Servicio al cliente' },
  { codigoServicio: '2', nombreServicio: 'Autorizaciones' },
];

/**
 * services is a count from the start of OFFICE_SERVICES: 1 means customer service alone, 2 adds
 * authorisations. Without a place both coordinates go out as empty text.
 */
type Office = { name: string; town: string; place?: [string, string]; services: number };

/** How many of the services each one has; coordinates come with a comma or a point. */
const OFFICE_LIST: Office[] = [
  { name: 'OFICINA CHAPINERO', town: '11001', place: ['4,6486', '-74,0628'], services: 2 },
  { name: 'OFICINA SUBA', town: '11001', place: ['4.7410', '-74.0840'], services: 1 },
  { name: 'OFICINA RESTREPO', town: '11001', services: 2 },
  { name: 'OFICINA EL POBLADO', town: '05001', place: ['6.2088', '-75.5677'], services: 2 },
  { name: 'OFICINA RIONEGRO', town: '05615', place: ['6.1551', '-75.3737'], services: 1 },
  { name: 'OFICINA LETICIA', town: '91001', place: ['-4.2153', '-69.9406'], services: 1 },
];

/** One row for every office and service. */
const officeRows = (town: string) =>
  OFFICE_LIST.flatMap((office, index) =>
    office.town === town
      ? OFFICE_SERVICES.slice(0, office.services).map((service) => ({
          codigoOficina: String(501 + index),
          nombreOficina: office.name,
          direccionOficina: `CARRERA ${13 + index} # 60 - 18`,
          HorariosOficina: 'Lunes a viernes de 8:00 a.m. a 5:00 p.m.',
          latitud: office.place?.[0] ?? '',
          longitud: office.place?.[1] ?? '',
          ...service,
        }))
      : [],
  );

const offices = [
  get(`${OFFICES}service-type/:town`, ({ params }) => {
    // Codes repeat, as 11001 has three offices and five rows. Filtering OFFICE_SERVICES by them
    // names each service once and in its usual order; a town without offices gets an empty list.
    const codes = officeRows(params.town).map(({ codigoServicio }) => codigoServicio);
    return ok(OFFICE_SERVICES.filter(({ codigoServicio }) => codes.includes(codigoServicio)));
  }),
  get(`${OFFICES}municipality/:town`, ({ params, query }) =>
    ok(
      officeRows(params.town).filter(
        ({ codigoServicio }) => !query.codeService || codigoServicio === query.codeService,
      ),
    ),
  ),
];

const appointments = [
  post(`${PORTAL}appointment-rest/appointment/get-customer-url-bukeala`, ({ payload, origin }) => {
    // An unknown document type gives undefined, which join writes as an empty segment, so the link
    // still comes out but starts its path with a double slash after external.
    const type = documentType(payload.tipoIdentificacion)?.idSM;
    const path = [type, payload.numeroIdentificacion, payload.codigoConvenio].join('/');
    // The link has to be a whole address because it is opened outside the API; origin makes it
    // lead back to the host that was asked.
    const customerUrl = `${origin}${BOOKING}findCustomer/external/${path}`;
    return ok([{ respBody: { customerUrl } }]);
  }),
  ...['', 's'].map((prefix) =>
    get(
      `${BOOKING}${prefix}findCustomer/external/getCustomerCode/:code/:number`,
      ({ params }) => answer({ customerCode: `${params.code}${params.number}` }),
      'open',
    ),
  ),
  get(
    `${API}afiliados/mp/orientacionsalud/v1.0.0/accesoOrientacionSalud/tipoId/:type/numeroId/:number`,
    () => answer({ codigoRespuesta: 0 }),
  ),
];

export const directories = [...medicalDirectory, ...offices, ...appointments];
