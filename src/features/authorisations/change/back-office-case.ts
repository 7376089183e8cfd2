/*
 * Builds the request that opens a case in the back office for one change. The change supplies
 * patient, contact and form, but the contract comes from the shared
 * `ObserverContracts.contractSelected`, so the contract must be selected before the call. The
 * document types are looked up on the way, and a lookup that fails rejects before there is a
 * request. `descriptions` cuts the member's words into numbered fields, and `entry` turns ids into
 * the addresses by which the request points at list entries.
 */
import dayjs from 'dayjs';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData, type TextConstant } from '@/core/global-data';
import { ordenarNombreApellido } from '@/core/names';
import { ObserverContracts } from '@/session/observer-contracts';
import type { Change } from './change-screen';
import { homologarTipoDocumentoUlvex } from './change-services';
import { numberOf } from './changeable-authorizations';

const DESCRIPTIONS = 8;
const MOST_LETTERS = 1000;
/**
 * Compared as text, so an `idProduct` of 10 and one of '10' both lead to company 13; other
 * products lead to 15.
 */
const PRODUCT_OF_COMPANY_13 = '10';

/** The change in words, in the pieces that the back office takes. */
function descriptions({ dataAuthorization, dataForm, contact }: Change) {
  const text = [
    ['Número de la autorización', numberOf(dataAuthorization)],
    ['Tipo autorización', dataAuthorization.intent.value],
    ['Motivo cambio autorización', dataForm.reason],
    ['Prestador donde desea ser atendido', dataForm.attention],
    ['Ciudad donde desea ser atendido', dataForm.branch?.venueDesc ?? ''],
    ['Cita programada', dataForm.date || 'No tengo cita programada'],
    ['Correo electrónico', contact.email],
    ['Teléfono celular', contact.cellPhone],
    ['Teléfono fijo', contact.phone],
  ]
    .map(([label, value]) => `${label}:${value}`)
    .join(' | ');
  // The `s` flag lets a piece run on over line breaks in the reason, and `u` keeps a character of
  // two code units within one piece. A text of 2300 letters gives pieces of 1000, 1000 and 300.
  const pieces = text.match(new RegExp(`.{1,${MOST_LETTERS}}`, 'gsu')) ?? [];
  // The eight keys `descripcion1` to `descripcion8` are there however short the text is: with
  // three pieces the last five are empty. A ninth piece would not be sent, so 8000 letters is the
  // limit.
  return Object.fromEntries(
    Array.from({ length: DESCRIPTIONS }, (_, at) => [`descripcion${at + 1}`, pieces[at] ?? '']),
  );
}

/** An entry of one of the back office's own lists, by its address. */
const entry = (path: TextConstant, id: string | number = '') =>
  EnvironmentConfig.PREPRODUCCION_URL_CONECTOR_ULVEX + GlobalData.StringConstants[path] + id;

/** The case names the patient as the one who asks, whoever does. */
export async function ulvexCaseRequest(change: Change, reason: string | number, timeLimit: string) {
  const { userSel, dataForm, contact } = change;
  const contract = ObserverContracts.contractSelected;
  const now = dayjs().format();
  const name = ordenarNombreApellido(userSel.userName);
  const { TiposDocumentoConector } = await homologarTipoDocumentoUlvex();
  // If two entries share a code, the last one counts. Without a match the id is undefined, and
  // `entry` then gives the address of the list alone.
  const documentType = entry(
    'URL_TIPO_DOCUMENTO_BENEFICIARIO_HOMOLOGAR_TIPO_DOCUMENTO',
    TiposDocumentoConector.findLast(({ Code }) => Code === userSel.documentType)?.IdTipoDocumento,
  );
  return {
    correoContacto: contact.email,
    ...descriptions(change),
    fechaCreacion: now,
    fechaInicioCreacion: now,
    nombreBeneficiario: name,
    numeroDocumentoBeneficiario: userSel.documentNumber,
    tipoDocumentoBeneficiario: documentType,
    motivoTramite: entry('URL_MOTIVO_TRAMITE_HOMOLOGAR_TIPO_DOCUMENTO', reason),
    descripcionAns: timeLimit,
    nivelDeEscalamiento: entry('URL_NIVEL_ESCALAMIENTO_HOMOLOGAR_TIPO_DOCUMENTO'),
    usuarioRadicador: GlobalData.StringConstants.TEXTO_USUARIO_RADICADOR,
    // The back office turns the `\n` at the end into a line break.
    observacion: `${[
      contract.nameProduct,
      contract.namePlan,
      contract.numContrato,
      contract.famUsr,
      contract.numUsuario,
      contract.nameStateContract,
    ].join(' ')}\\n`,
    tipoPersona: entry('URL_TIPO_PERSONA_HOMOLOGAR_TIPO_DOCUMENTO'),
    sucursal: entry('URL_SUCURSAL_HOMOLOGAR_TIPO_DOCUMENTO', dataForm.branch?.venueId),
    compania: entry(
      'URL_COMPANIA_HOMOLOGAR_TIPO_DOCUMENTO',
      String(contract.idProduct) === PRODUCT_OF_COMPANY_13 ? 13 : 15,
    ),
    canal: entry('URL_CANAL_HOMOLOGAR_TIPO_DOCUMENTO'),
    telefonoContacto: contact.phone,
    extencionContacto: contact.phone,
    nombreSolicitante: name,
    numeroDocumentoSolicitante: userSel.documentNumber,
    tipoDocumentoSolicitante: documentType,
    razonDePrioridad: entry('URL_RAZON_PRIORIDAD_TRAMITE_HOMOLOGAR_TIPO_DOCUMENTO'),
    lugarHechos: dataForm.attention,
    canalAfectacion: entry('URL_CANAL_AFECTACION'),
    tipoSolicitud: entry('URL_TIPO_SOLICITUD'),
    subMotivo: entry('URL_SUB_MOTIVO'),
    direccion: contract.informacionCorrespondencia?.direccionContrato,
    informacionComplementaria1: '',
  };
}
