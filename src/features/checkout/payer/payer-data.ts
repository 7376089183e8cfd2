/*
 * Proposes who pays and lists the document types he may use. `findPayer` weighs the kind of
 * purchase, the selected contract's emancipation and the member's age, then fills the payer from
 * the contract's holder or from the stored person. If either can't be read, the blank `NOBODY`
 * takes its place and the member writes the data himself. `payerDocumentTypes` rests on the same
 * checks, so the two have to agree on who counts as a minor.
 */
import { isDocumentOfMinors } from '@/core/document-type-codes';
import { GlobalData } from '@/core/global-data';
import { limpiarNombre } from '@/core/names';
import { readNumber } from '@/core/read';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { type DocumentType, queryDocumentTypes } from '@/services/document-types';
import { getDataFromStorageContractCover, holderDocument } from '@/session/cover';
import {
  getDataFilterContact,
  getDataPersonCoverage,
  getDeslabelTipeDocument,
} from '@/session/cover-person';
import { ObserverContracts } from '@/session/observer-contracts';
import { payerOf } from '@/session/payer-and-header';
import type { PersonaRecord } from '@/session/records';
import { signedInDocument, storedPerson } from '@/session/signed-in-person';
import {
  type DatosPagadorPse,
  factsOf,
  kindOf,
  type PagoInfo,
} from '@/shell/payments/payment-context';

const FULL_AGE = 18;

const NOBODY: DatosPagadorPse = {
  labelTipoDocumento: '',
  tipoDocumento: '',
  identificacion: '',
  nombres: '',
  apellidos: '',
  email: '',
  telefono: '',
};

/** Without an age on record, the type of the member's document tells whether he is a minor. */
async function isMinor(): Promise<boolean> {
  const age = readNumber(await getValueFromAsyncStorage('personaAge'));
  // Compared with undefined, so that an age of 0 still counts as an age: 17 gives true, 18 gives
  // false.
  if (age !== undefined) return age < FULL_AGE;
  return isDocumentOfMinors((await signedInDocument()).tipoIdentificacion);
}

const isEmancipated = () => Boolean(ObserverContracts.contractSelected.emancipado);

async function memberAsPayer(persona: PersonaRecord): Promise<DatosPagadorPse> {
  const { tipoDoc, numDoc, telefono, ...names } = payerOf(persona);
  const { celular } = persona.personaNatural.datosBasicos;
  // The mobile number goes before the phone of `payerOf`. It is compared as text because '0' is
  // truthy: both 0 and '0' fall back to `telefono`.
  return {
    ...names,
    labelTipoDocumento: (await getValueFromAsyncStorage<string>('labelTipoDocumento')) ?? '',
    tipoDocumento: tipoDoc,
    identificacion: numDoc,
    telefono: celular && String(celular) !== '0' ? String(celular) : telefono,
  };
}

/** The holder of the minor's contract. */
async function holderAsPayer(): Promise<DatosPagadorPse> {
  // Only the first cover on record is looked at; without one the payer stays blank.
  const [cover] = (await getDataFromStorageContractCover()) ?? [];
  if (!cover) return NOBODY;
  const document = holderDocument(cover);
  const holder = await getDataPersonCoverage(document);
  if (!holder) return NOBODY;
  const { firstName, secondName, firstFamily, secondFamily } = holder.name.name;
  // The contract's own contact data goes first. The holder's is used only if the contract has no
  // address or an empty list; the two are never merged.
  const ofContract = cover.contract.address[0]?.telecom ?? [];
  const contact = await getDataFilterContact(ofContract.length > 0 ? ofContract : holder.telecom);
  return {
    labelTipoDocumento: (await getDeslabelTipeDocument(document.tipoIdentificacion)) ?? '',
    tipoDocumento: document.tipoIdentificacion,
    identificacion: document.numIdentificacion,
    nombres: [limpiarNombre(firstName), secondName].filter(Boolean).join(' '),
    apellidos: [firstFamily, secondFamily].filter(Boolean).join(' '),
    email: contact.correo?.value ?? '',
    telefono: (contact.celular ?? contact.celuarCover)?.value ?? '',
  };
}

interface Payer {
  data: DatosPagadorPse;
  /** The member may not buy this himself. */
  needsAdult: boolean;
}

/** Who probably pays: what can't be found out the member fills in. */
export async function findPayer(pagoInfo: PagoInfo): Promise<Payer> {
  const { needsAdult: asksForAge } = factsOf(pagoInfo);
  // The order saves work: storage is read for the age only if the purchase asks for it and the
  // member isn't emancipated.
  const needsAdult = Boolean(asksForAge) && !isEmancipated() && (await isMinor());
  // If the holder can't be read, `needsAdult` stays true, so the notice still appears above an
  // empty form.
  if (needsAdult) return { data: await holderAsPayer().catch(() => NOBODY), needsAdult };
  const persona = await storedPerson().catch(() => null);
  // Purchases that ask for an age skip the check of the document's type: an emancipated minor with
  // TI is proposed for his own vouchers, while the same type leaves the payer of an invoice blank.
  const mayPay =
    persona &&
    (asksForAge ||
      !GlobalData.StringConstants.TD_NO_VALIDOS_PAGOS.includes(
        persona.datosBasicosGenericos.tipoIdentificacion,
      ));
  return { data: mayPay ? await memberAsPayer(persona) : NOBODY, needsAdult };
}

/** The documents with which this can be paid. */
export async function payerDocumentTypes(pagoInfo: PagoInfo): Promise<DocumentType[]> {
  const { TD_NO_VALIDOS_PAGOS, TD_NO_VALIDOS_PAGOS_SIN_TI } = GlobalData.StringConstants;
  const isYoungBuyer = kindOf(pagoInfo) === 'vouchers' && isEmancipated() && (await isMinor());
  // Both lists name what is refused. The one for the young buyer lets his identity card through,
  // which he needs to pay for his own vouchers.
  const refused = isYoungBuyer ? TD_NO_VALIDOS_PAGOS_SIN_TI : TD_NO_VALIDOS_PAGOS;
  const { data } = await queryDocumentTypes();
  return data.filter(({ code }) => !refused.includes(code));
}
