import dayjs from 'dayjs';
import { readBirthDate } from '@/core/dates';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readNeededList, readText } from '@/core/read';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { type AddressPart, getFullParams } from '@/services/address';
import { readService, type ServiceCallback, tellingOnce } from '@/services/call-service';
import { isContractBeneficiariosSinBeneficios } from '@/session/access-by-day';
import { validateDueDate } from '@/session/access-by-instant';
import type { ContractBeneficiary } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';

const LAST_AGE_OF_MINORS = 17;

type CardsCallback = (people?: ContractBeneficiary[], isError?: true) => void;

/** The persons that fit the values: `persona`. */
export const informacionUsuarioByParams = (
  values: Record<string, AddressPart>,
  callback?: ServiceCallback,
) =>
  tellingOnce(callback, async () =>
    readService(
      {
        url:
          EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
          GlobalData.StringConstants.URL_SERVICE_PERSONAS,
        tail: getFullParams(GlobalData.StringConstants.PARAMETROS_PERSONA, values),
      },
      'Invalid response status code',
    ),
  );

const isCurrentChild = (person: ContractBeneficiary) =>
  person.tipoUsuario === 'BENEFICIARIO' &&
  person.parentesco === 'HI' &&
  validateDueDate(person.fechaInicioVigencia, person.fechaFinVigencia);

/** Who has no birth date on record counts as an adult. */
async function isMinor(person: ContractBeneficiary): Promise<boolean> {
  // The service finds nobody by his number alone.
  if (!person.tipoidentificacionbeneficiario) return false;
  const answer = await informacionUsuarioByParams({
    tipoidentificacion: person.tipoidentificacionbeneficiario,
    numidentificacion: person.numidentificacionbeneficiario,
  });
  const [known] = readNeededList(readAt(answer, 'persona'));
  const birth = readBirthDate(
    readText(readAt(known, 'personaNatural', 'datosBasicos', 'fechaNacimiento')),
  );
  return birth ? dayjs().diff(birth, 'year') <= LAST_AGE_OF_MINORS : false;
}

/** Asks about one person after the other, from the list's end; whoever is chosen stands in that order. */
async function chooseCards(people: readonly ContractBeneficiary[], own: string) {
  const chosen: ContractBeneficiary[] = [];
  const numberOf = (person: ContractBeneficiary) => person.numidentificacionbeneficiario;
  for (let index = people.length - 1; index >= 0; index -= 1) {
    const person = people[index];
    const isMemberAhead = people.slice(0, index + 1).some((other) => numberOf(other) === own);
    if (!isMemberAhead && !isCurrentChild(person)) continue;
    const holderHasNoCard = isContractBeneficiariosSinBeneficios();
    const mayShow = numberOf(person) === own || (await isMinor(person));
    const isChosen = chosen.some((other) => numberOf(other) === numberOf(person));
    const isBarred = isChosen || (person.tipoUsuario === 'TITULAR' && holderHasNoCard);
    if (mayShow && !isBarred) chosen.push(person);
  }
  if (chosen.length > 0) await setValueFromAsyncStorage('beneficiariosContrato', chosen);
  return chosen;
}

/**
 * Begins to find out whose member cards the member may see: his own and those of minors. The
 * callback gets the list, or nothing and true when one of them could not be asked about.
 */
export async function validarBeneficiariosMiCarne(
  people: readonly ContractBeneficiary[],
  callback: CardsCallback,
): Promise<void> {
  const persona = await storedPerson();
  if (!persona) throw new Error('No hay una persona guardada');
  chooseCards(people, persona.datosBasicosGenericos.numIdentificacion).then(
    (chosen) => callback(chosen),
    () => callback(undefined, true),
  );
}

export const validarBeneficiarios = validarBeneficiariosMiCarne;
