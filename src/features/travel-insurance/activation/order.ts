import { readBirthDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import {
  type CoverPerson,
  getDataFilterContact,
  getDataPersonCoverage,
  namesOf,
} from '@/session/cover-person';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractBeneficiary } from '@/session/records';
import { Refusal } from '@/shell/screen/access';
import {
  type ActivateBodyRequest,
  activateTravelInsurance,
  getActivationState,
  type InsurerAnswer,
} from '../insurance-services';
import { isHolder } from '../travellers';
import { alreadyActivated } from './notices';

/** What the form asks about the journey; days are "DD-MM-YYYY". */
export interface ActivationFormParams {
  fechaInicioVigencia: string;
  nombreContactoEmergencia: string;
  telefonoContactoEmergencia: string;
  correoContactoEmergencia: string;
}

/** Who travels, and from which day on. */
export interface Journey {
  person: ContractBeneficiary;
  start: string;
  /** The name comes from the person's own record, with accents: the contract's list has none. */
  hasOwnSpelling?: boolean;
}

const recordOf = (person: ContractBeneficiary) =>
  getDataPersonCoverage({
    tipoIdentificacion: person.tipoidentificacionbeneficiario,
    numIdentificacion: person.numidentificacionbeneficiario,
  });

const mailOf = async (record?: CoverPerson) =>
  (await getDataFilterContact(record?.telecom ?? [])).correo?.value;

/** The member's own, or that of the contract's holder. */
async function contactMail(): Promise<string | undefined> {
  const own = await mailOf(await getDataPersonCoverage());
  if (own) return own;
  const holder = ObserverContracts.contractSelected.informacionBeneficiarios?.findLast(isHolder);
  return holder && mailOf(await recordOf(holder));
}

/** Contracts write "SURNAME_SURNAME,NAME_NAME", any of which may be missing. */
function parseNameLastName(text: string): { names: string; lastNames: string } {
  const [names = '', lastNames = ''] = text.replaceAll('_', ' ').split(',').reverse();
  return { names, lastNames };
}

function ownSpelling(record: CoverPerson): ReturnType<typeof parseNameLastName> {
  const { firstName, secondName, firstFamily, secondFamily } = namesOf(record);
  return { names: `${firstName} ${secondName}`, lastNames: `${firstFamily} ${secondFamily}` };
}

async function insuredPerson({ person, start, hasOwnSpelling }: Journey) {
  const record = await recordOf(person);
  const birthDate = readBirthDate(record?.birthDate);
  // Without a birth date the insurance might not hold when it is needed.
  if (!record || !birthDate) throw new Error('Falta la fecha de nacimiento');
  const spellings = [parseNameLastName(person.nombreBeneficiario), ownSpelling(record)];
  if (hasOwnSpelling) spellings.reverse();
  const name = spellings.find(({ names, lastNames }) => `${names}${lastNames}`.trim());
  if (!name) throw new Error('Falta el nombre');
  return {
    tipoIdentificacion: person.tipoidentificacionbeneficiario,
    numeroIdentificacion: person.numidentificacionbeneficiario,
    nombres: name.names,
    apellidos: name.lastNames,
    fechaNacimiento: birthDate.format('DD-MM-YYYY'),
    fechaInicioViaje: start,
  };
}

async function generateActivateBodyRequest(
  journeys: readonly Journey[],
  { fechaInicioVigencia: _, ...emergency }: ActivationFormParams,
): Promise<ActivateBodyRequest> {
  // The people come first: without them there is no order, and the member needn't wait for the mail.
  const people = await Promise.all(journeys.map(insuredPerson));
  const shared = {
    identificador: ObserverContracts.contractSelected.idProduct,
    correo: (await contactMail()) || emergency.correoContactoEmergencia,
  };
  const [main, ...adicionales] = people.map((person) => ({ ...person, ...shared }));
  return { ...main, ...emergency, canal: 'APP', adicionales };
}

async function ask<Body>(
  service: (body: Body, onResult: (answer: InsurerAnswer) => void) => Promise<void>,
  body: Body,
): Promise<InsurerAnswer> {
  const answers: InsurerAnswer[] = [];
  await service(body, (answer) => {
    answers.push(answer);
  });
  return answers[0];
}

/** The insurer knows an order by the person at its head, who need not be the member. */
async function findVoucher({ tipoIdentificacion, numeroIdentificacion }: ActivateBodyRequest) {
  const state = await ask(getActivationState, { tipoIdentificacion, numeroIdentificacion });
  return state.api_status === 200 ? state.api_data.voucher : '';
}

/** Orders the insurance. Once it is accepted it holds, whether its number can be had or not. */
export async function orderInsurance(
  journeys: readonly Journey[],
  trip: ActivationFormParams,
): Promise<{ voucher: string; countries: string }> {
  const body = await generateActivateBodyRequest(journeys, trip);
  const order = await ask(activateTravelInsurance, body);
  if (order.api_status !== 200) {
    const isSecond = order.api_data.error === GlobalData.StringConstants.MSG_TEXT_RESPONSE.trim();
    throw isSecond ? new Refusal(alreadyActivated()) : new Error('La aseguradora no aceptó');
  }
  const voucher = await findVoucher(body).catch(() => '');
  return { voucher, countries: order.api_data.paisesOfac };
}
