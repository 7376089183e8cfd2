import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { NumberOfTypeDocument } from '@/core/document-type-codes';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { removeDuplicates } from '@/core/objects';
import { settings } from '@/core/settings';
import { obtenerIpEnSesion } from '@/services/ip-address';
import { metodoPago } from '@/services/payment-methods';
import { ObserverContracts } from '@/session/observer-contracts';
import type { PersonaRecord } from '@/session/records';
import { memberId } from '@/session/signed-in-person';
import { firstAccess, reachableMember } from '../reachable-member';

const LONGEST_MESSAGE = 50;

/** The card gateway knows the company by two accounts. */
function gatewayAccount() {
  const { cardCodePlan10, cardKeyPlan10, cardCode, cardKey } = settings;
  return Number(ObserverContracts.contractSelected.idPlan) === 10
    ? { APPLICATION_CODE: cardCodePlan10, APPLICATION_KEY: cardKeyPlan10 }
    : { APPLICATION_CODE: cardCode, APPLICATION_KEY: cardKey };
}

/** What the form reads before its own scripts run. */
function getRequiredData(member: { id: string; email: string }): string {
  const { TYPES_OF_CARDS_ACCEPTED, MSG_INVALID_FRANCHISE } = GlobalData.StringConstants;
  const { AMBIENTE, AMBIENTES } = EnvironmentConfig;
  const values = {
    environment: AMBIENTE === AMBIENTES.PREPRODUCCION ? 'stg' : 'prod',
    ...gatewayAccount(),
    cardKeys: TYPES_OF_CARDS_ACCEPTED,
    invalid_card_type_message: MSG_INVALID_FRANCHISE.slice(0, LONGEST_MESSAGE),
    rezaDo: member,
  };
  // Older web views end a line of script at these two signs, even within a text.
  const text = JSON.stringify(values).replace(/[\u2028\u2029]/g, ' ');
  return `Object.assign(window, ${text}); true;`;
}

export interface CardForm {
  persona: PersonaRecord;
  script: string;
}

export async function openCardForm(): Promise<CardForm> {
  reportFirebaseEvent(FIREBASE_EVENTS.ADD_METHOD_PAGO, {
    description: 'Ingresar modulo agregar metodo de pago',
  });
  const persona = await reachableMember(
    ({ mail, celular }) => mail && celular,
    firstAccess('MetodosPago'),
  );
  const { mail = '' } = persona.datosBasicosGenericos;
  return {
    persona,
    script: getRequiredData({ id: (await memberId()).toUpperCase(), email: mail }),
  };
}

/** Saves a card that the gateway has accepted, once for each product that the member has. */
export async function saveCard(
  { datosBasicosGenericos, personaNatural }: PersonaRecord,
  card: { bin: unknown; number: unknown },
): Promise<void> {
  const { tipoIdentificacion, numIdentificacion } = datosBasicosGenericos;
  const names = personaNatural.datosBasicos;
  const products = ObserverContracts.contracts.map(({ idProduct }) => idProduct);
  await metodoPago('agregar', {
    flagPrincipal: 1,
    tipoDocCliente: String(NumberOfTypeDocument(tipoIdentificacion.toUpperCase())),
    numDocCliente: numIdentificacion,
    nombreCliente: `${names.primerNombre} ${names.segundoNombre ?? ''}`,
    apellidoCliente: `${names.primerApellido} ${names.segundoApellido ?? ''}`,
    franquicia: '',
    codTarjeta: '',
    nombreTarjeta: '',
    numTarjeta: `${card.bin}${card.number}`,
    venMes: '',
    productos: removeDuplicates(products).join(';'),
    direccionIp: await obtenerIpEnSesion(),
  });
  reportFirebaseEvent(FIREBASE_EVENTS.PAYMENT_METHOD_ADD_SUCCESS, {
    description: 'Método de pago añadido exitosamente',
  });
}
