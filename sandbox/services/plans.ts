/*
 * Serves what a member sees of a contract: the card pictures of a family, the payment and
 * correspondence data, and the plan names that cover a beneficiary. Correspondence data has two
 * sources: an entry in changed if the update route has stored one, otherwise the holder's own
 * contact data. The update and the read meet through keyOf, so both must build the key from the
 * same contract number and family. Cards are drawn point by point from a small table of numerals.
 */
import {
  type Contract,
  contractsCovering,
  familyOf,
  findContract,
  findPerson,
  type Person,
} from '../members';
import { picture } from '../portrait';
import { planName, productName } from '../records';
import { API, answer, get, ok, PORTAL, put } from '../router';
import { kept } from '../state';
import { findTown } from '../towns';

const CONTRACTS = `${API}afiliado/mp/v1.0/` as const;
const FREQUENCIES: Record<string, string> = { 2: 'TRIMESTRAL', 4: 'MENSUAL' };
const [WIDTH, HEIGHT] = [340, 214];
/**
 * Side of one point in pixels. It is both the width of the card's edge and the unit in which the
 * numerals are laid out.
 */
const DOT = 5;

// The numerals of the card's number, three points wide and five high, row by row.
const NUMERALS = [
  '111101101101111',
  '010110010010111',
  '111001111100111',
  '111001111001111',
  '101101111001001',
  '111100111001111',
  '111100111101111',
  '111001010010010',
  '111101111101111',
  '111101111001111',
];

/** A member card: a white edge and the document number. */
const cardPicture = (number: string) =>
  picture(WIDTH, HEIGHT, ['002f87', 'ffffff'], (x, y) => {
    if (x < DOT || y < DOT || x >= WIDTH - DOT || y >= HEIGHT - DOT) return true;
    // Moves the origin to the number's top left corner: column 0 starts at x = 30 and row 0 at y =
    // 140.
    const column = Math.floor(x / DOT) - 6;
    const row = Math.floor(y / DOT) - 28;
    // Each numeral takes four columns, three drawn and one blank. For 10100001, x = 50 gives
    // column 4, hence index 1, the numeral 0. Beyond the last digit the lookup yields undefined,
    // and the optional access below leaves the background.
    const numeral = NUMERALS[Number(number.replace(/\D/g, '')[Math.floor(column / 4)])];
    // The test for the fourth column is needed: without it the index would run into the numeral's
    // next row. Rows below the fifth index past the 15 characters and draw nothing, so they need
    // no bound.
    return column >= 0 && column % 4 < 3 && row >= 0 && numeral?.[row * 3 + (column % 4)] === '1';
  });

/** A card that the back end could not draw. */
const NO_PICTURE = 'license.rest.users-error';

type Letters = { landline: string; mobile: string; mail: string; address: string; town: string };

/** Where a contract's letters go, once somebody has changed it. */
const changed = kept<Record<string, Letters>>(() => ({}));

/**
 * Joins both parts as text, so a family sent as 1 and one stored as '1' give the same key, such as
 * 200100/1.
 */
const keyOf = (number: unknown, family: unknown) => `${number}/${family}`;

/**
 * A stored entry replaces all five fields together. From then on, changes to the holder's own
 * contact data no longer reach this contract's letters. Until then they do, with the newest
 * landline or empty text if there is none.
 */
const lettersOf = ({ number, family }: Contract, holder: Person): Letters =>
  changed.current[keyOf(number, family)] ?? {
    landline: holder.landlines.at(-1)?.value ?? '',
    mobile: holder.mobile,
    mail: holder.mail,
    address: holder.address.text,
    town: holder.address.town,
  };

function affiliateContract(contract: Contract, holder: Person) {
  const letters = lettersOf(contract, holder);
  // Letters keep only the town code; the names of town and department are looked up on each read,
  // and stay undefined for an unknown code.
  const town = findTown(letters.town);
  return {
    caratula: {
      numContrato: contract.number,
      informacionPago: {
        codigoFrecuenciaPago: contract.frequency,
        descripcionFrecuenciaPago: FREQUENCIES[contract.frequency],
        frecuenciaPago: FREQUENCIES[contract.frequency],
        codigoMetodoPago: '1',
        metodoPago: 'PAGO DIRECTO',
        numeroFamilias: '1',
        calculoEdad: 'EDAD ACTUAL',
      },
    },
    titularFamilia: {
      numeroCelularTitularFamilia: letters.mobile,
      numeroTelefonoTitularFamilia: letters.landline,
      mailTitularFamilia: letters.mail,
      direccionCorrespondenciaFamilia: {
        descDeptoDir: town?.department,
        codDeptoDir: town?.departmentCode,
        descCiudadDir: town?.name,
        codCiudadDir: letters.town,
        direccionCompleta: letters.address,
      },
    },
  };
}

export const plans = [
  get(`${PORTAL}license-rest/license/app-report`, ({ headers }) => {
    // The contract number comes in a header, not in the path. An unknown contract still gives one
    // entry, with an empty list of records.
    const found = findContract(headers.numcontrato);
    const family = found ? familyOf(found.contract, found.member) : [];
    return ok([
      {
        records: family.map(({ person, state }) => ({
          identification: person.number,
          image: state === 'ACTIVO' ? cardPicture(person.number) : NO_PICTURE,
        })),
      },
    ]);
  }),

  get(
    `${CONTRACTS}contratos/producto/:product/codigoplan/:plan/numcontrato/:contract/numerofamilia/:family/tipoidentificacioncontratantetitfamilia/:type/numidentificacioncontratantetitfamilia/:number/codestadocontrato/:state`,
    ({ params }) => {
      const person = findPerson(params.type, params.number);
      // The document type and number alone select the person; the other parts of the path do not
      // narrow the list. Contracts in which the person has role '3' are left out.
      const own = person?.contracts.filter(({ role }) => role !== '3') ?? [];
      return answer({
        contratos: person ? own.map((contract) => affiliateContract(contract, person)) : [],
      });
    },
  ),

  put(`${CONTRACTS}titular/datoscontacto`, ({ payload }) => {
    // The entry is overwritten as a whole, so each update has to carry all five values. The phone
    // numbers are made text to fit Letters.
    const data = payload.datosContacto;
    changed.current[keyOf(data.numContrato, data.numeroFamilia)] = {
      landline: String(data.numTelefonoTitFamilia),
      mobile: String(data.numCelularTitFamilia),
      mail: data.mailTitularFamilia,
      address: data.direccionCorrespondenciaFamilia,
      town: data.codCiudadDir,
    };
    return answer({ resultado: { codigoResultado: 0 } });
  }),

  get(
    `${API}afiliados/mp/contratos/v1.0.0/beneficiarios/producto/:product/codigoplan/:plan/numcontrato/:contract/numerofamilia/:family/tipoidentificacionbeneficiario/:type/numidentificacionbeneficiario/:number/numusuario/:user/fechaconsultaprestacionservicio/:date`,
    ({ params }) => {
      // An unknown person gets an empty list here, not an error.
      const person = findPerson(params.type, params.number);
      return answer({
        contrato: (person ? contractsCovering(person) : []).map(({ contract }) => ({
          informacionBasicaContrato: {
            nombreProducto: productName(contract),
            nombrePlan: planName(contract),
          },
        })),
      });
    },
  ),
];
