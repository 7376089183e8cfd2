/*
 * Builds the newer services' view of a person's cover from the sandbox's own contracts. Each
 * contract that contractsCovering finds becomes one entry, with the holder's contact data, the
 * whole family as patients, and the product. Plan, product and town names are looked up while the
 * entry is built.
 */
import { day } from './clock';
import { contractsCovering, type Person } from './members';
import { planName, productName } from './records';
import { findTown } from './towns';

/**
 * Goes out as the description of each patient's relationship: a family member with kinship HI is
 * written as HIJO(A).
 */
const KINSHIP = { T: 'TITULAR', CO: 'CONYUGE', HI: 'HIJO(A)', M: 'MADRE' };

/** A person's document, as the newer services write it. */
export const identifier = ({ type, number }: Person) => [
  { type: 'TIPO_IDENTIFICACION', value: type },
  { type: 'NUMERO_IDENTIFICACION', value: number },
];

/**
 * Turns { PLAN: 'A', CONTRATO: '7' } into a list with PLAN first and CONTRATO second. The list
 * follows the order in which the keys are written, so moving a key moves its place for the
 * readers.
 */
const named = (values: Record<string, string>) =>
  Object.entries(values).map(([type, value]) => ({ type, value }));

/** The contracts of a person's whole family. Readers count on the order of the lists. */
export const coverOf = (person: Person) =>
  contractsCovering(person).map(({ contract, family }) => {
    // The holder stands first in a family, and a covering contract has at least the person asked
    // for in it, so this entry exists. The contact data are the holder's even when a relative
    // asks.
    const holder = family[0].person;
    return {
      contract: {
        status: contract.state === 'CANCELADO' ? 'CANCELADO' : 'LIQUIDADO',
        // Without an hour, the cover would end on the evening before.
        ...(contract.to !== undefined && { applies: { end: `${day(contract.to)}T23:59:59` } }),
        identifier: named({
          PLAN: contract.plan,
          CONTRATO: contract.number,
          FAMILIA: contract.family,
          NOMBRE_PLAN: planName(contract),
        }),
        scope: contract.kind,
        value: contract.family,
        address: [
          {
            city: { code: holder.address.town, name: findTown(holder.address.town)?.name },
            telecom: [
              { system: 'CELULAR_CONTACTO_PRINCIPAL', value: holder.mobile },
              {
                system: 'TELEFONO_CONTACTO_PRINCIPAL',
                value: holder.landlines.at(-1)?.value ?? '',
              },
              { system: 'CORREO_ELECTRONICO', value: holder.mail },
            ],
          },
        ],
        subject: {
          person: { identifier: identifier(holder) },
          patient: family.map((one) => ({
            identifier: identifier(one.person),
            relationShip: { desc: KINSHIP[one.kinship] },
            role: one.emancipated ? named({ DESC_TRAMITE_MENOR_DE_EDAD: 'EMANCIPADO' }) : [],
          })),
        },
      },
      insurancePlan: {
        identifier: named({ CODIGO_PRODUCTO: contract.product, COMPANIA: productName(contract) }),
      },
    };
  });
