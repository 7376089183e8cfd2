import { encipher, SERVICES_KEY } from '../cipher';
import { documentTypes } from '../document-types';
import { messages } from '../remote-lists/messages';
import { parameters } from '../remote-lists/parameters';
import { type Access, type Answer, answer, get, ok, PORTAL, PORTALES } from '../router';
import { towns } from '../towns';
import { directoryClient } from './sign-on';

/** Services that a member may ask to have authorised. */
const SERVICES = [
  'Ecografías',
  'Radiografías - Rx',
  'Laboratorios clínicos',
  'Endoscopia de vías digestivas altas',
  'Colonoscopias',
  'Electrocardiograma',
  'Prueba de esfuerzo convencional',
  'Holter o monitoreo de tensión arterial',
  'Terapia física',
  'Otros servicios',
];

const REASONS = [
  'Ya no tengo un plan con ustedes',
  'Tengo otra cuenta',
  'No uso la aplicación',
  'Otro motivo',
];

const BRANCHES = [
  { venueId: '11', venueDesc: 'BOGOTA NORTE', regionalId: '1' },
  { venueId: '12', venueDesc: 'BOGOTA SUR', regionalId: '1' },
  { venueId: '21', venueDesc: 'MEDELLIN', regionalId: '2' },
];

/** Why a provider is changed: for each region the urgent reason, then the ordinary one. */
const CHANGE_REASONS = [
  { CodRegional: '1', CodMotivo: '91930' },
  { CodRegional: '1', CodMotivo: '91931' },
  { CodRegional: '2', CodMotivo: '91940' },
  { CodRegional: '2', CodMotivo: '91941' },
];

const coverage = (origin: string) => {
  const Cobertura = `${origin}/pages/cobertura.pdf`;
  return [
    { Contrato: '200100', Producto: '10', Plan: '20', Cobertura },
    { Contrato: '', Producto: '10', Plan: '20', Cobertura },
  ];
};

/** Lists that are answered under their own name. */
const LISTS: Record<string, (origin: string) => unknown[]> = {
  listaServiciosAutorizaciones: () => SERVICES.map((nombre) => ({ nombre, autorizado: 'false' })),
  DepartamentosDANE: () => towns.map(({ code, name }) => ({ TownCode: code, TownName: name })),
  SucursalesReembolsos: () => BRANCHES,
  TiposDocumentoConector: () =>
    documentTypes.map(({ code, idSM }) => ({ Code: code, IdTipoDocumento: String(idSM) })),
  ListaMotivosEliminacionCuentaAPP: () => REASONS.map((motivoDesicion) => ({ motivoDesicion })),
  ListContractRestrictivos: () => [{ codProducto: '20', codPlan: '30', isRestriction: 'true' }],
  ContratosValeDiferencial: coverage,
};

const list = (name: string, rows: (origin: string) => unknown, access?: Access, key = name) =>
  get(
    `${PORTAL}dynamicddl-rest/getDdl/listName/${name}`,
    ({ origin }) => answer({ [key]: rows(origin) }),
    access,
  );

const startParameters = () => [
  { ParamName: 'SERVICES_EN', ParamValue: SERVICES_KEY },
  { ParamName: 'tokenDirectorioAutoriza', ParamValue: directoryClient },
];

/** The parameter list as it travels: enciphered, and in Base64 once more. */
export const sealed = (items: { name: string; value: string }[]) =>
  btoa(encipher(JSON.stringify(items)));

/** Lists that come in the usual envelope. */
const DATA_LISTS: Record<string, (origin: string, query: Record<string, string>) => Answer> = {
  Parametros_APP: (origin) => ok([{ dataEncrypted: sealed(parameters(origin)) }]),
  MensajesAPP: () => ok(messages()),
  TiposDocumento: () => ok(documentTypes),
  Productos: () =>
    ok([
      { nombreProducto: 'BRIMORA', idProducto: '10' },
      { nombreProducto: 'OVELIA', idProducto: '20' },
    ]),
  DepartamentosDANE: (_, { coverage }) =>
    ok(
      towns
        .filter(({ isCovered }) => isCovered || !coverage)
        .map((town) => ({
          dptoName: town.department,
          dptoCode: town.departmentCode,
          townName: town.name,
          townCode: town.code,
        })),
    ),
};

export const lists = [
  list('Parametros_initAPP', startParameters, 'early'),
  ...Object.entries(LISTS).map(([name, rows]) => list(name, rows)),
  // Asked for before there is a bearer.
  list('IdentificadoresActivarSeguroViaje', () => [], 'open'),
  list('PeriodicityPayContracts', () => [], undefined, 'periodicidades'),
  // The application asks for it under either spelling.
  ...['conectorUlvexMotivosCambioPrestador', 'conectorULVEXMotivosCambioPrestador'].map((name) =>
    list(name, () => CHANGE_REASONS, undefined, 'conectorUlvexMotivosCambioPrestador'),
  ),
  get(
    `${PORTALES}dynamic-list/get-dynamic-data-list`,
    ({ query, origin }) => DATA_LISTS[query.name]?.(origin, query) ?? ok([], 404),
    'early',
  ),
];
