/*
 * Keeps saved payment cards and the automatic debits that use them, and answers how a contract is
 * paid. Cards and enrolments live together in state, and an enrolment points to its card by id, so
 * removing a card also removes its enrolments. Adding, choosing or removing a card goes through
 * prefer whenever the principal card changes, which leaves one principal card for that owner. Both
 * kinds of entry take their ids from the same counter.
 */
import { day } from '../clock';
import { findContract, type Person } from '../members';
import { API, answer, post } from '../router';
import { kept } from '../state';

type Card = {
  id: number;
  /**
   * The owner's document number, which cardsOf compares with the signed-in member.
   */
  owner: string;
  /**
   * One card entry serves one product; a card added for several products is stored once for each.
   */
  product: string;
  brand: string;
  /**
   * Only the last four digits are stored.
   */
  digits: string;
  since: string;
  principal: boolean;
};

type Enrolment = {
  id: number;
  contract: string;
  family: string;
  /**
   * The id of the saved card that pays, not its digits.
   */
  card: number;
  instalments: number;
};

const CARDS = `${API}metodospago/v1.0.0/pago/`;
const DEBIT = `${API}DomiciliacionPagoRS/V1.0.0/domiciliacion/`;
const ELENA = '10100001';
const OLGA = '10100018';

/** The brand by the card's first digits, with the gateway's code. */
const BRANDS: [RegExp, string][] = [
  [/^4/, 'VISA'],
  [/^3[47]/, 'AMERICAN EXPRESS'],
  [/^3/, 'DINERS CLUB'],
  [/^/, 'MASTER CARD'],
];

/**
 * Builds a card that is not principal. The id doubles as the card's age in days, so card 55 was
 * enrolled 55 days ago; real additions override that date.
 */
const seed = (id: number, owner: string, brand: string, digits: string, product = '10'): Card => ({
  id,
  owner,
  product,
  brand,
  digits,
  since: day(-id),
  principal: false,
});

/**
 * The counter starts at the highest id used here, so the first new entry gets 902. An added seed
 * with a higher id would need a higher lastId too.
 */
const state = kept(() => ({
  cards: [
    { ...seed(55, ELENA, 'VISA', '1111'), principal: true },
    seed(56, ELENA, 'MASTER CARD', '1111'),
    seed(57, ELENA, 'AMERICAN EXPRESS', '0005', '20'),
    { ...seed(58, OLGA, 'VISA', '4242'), principal: true },
  ],
  enrolments: [
    { id: 901, contract: '200300', family: '1', card: 57, instalments: 3 },
  ] as Enrolment[],
  lastId: 901,
}));

const nextId = () => {
  state.current.lastId += 1;
  return state.current.lastId;
};

/**
 * Without a signed-in member the comparison is with undefined, which matches no card.
 */
const cardsOf = (owner?: Person) =>
  state.current.cards.filter((card) => card.owner === owner?.number);

/** The saved card of a payment. */
export const chosenCard = (id: unknown) =>
  state.current.cards.find((card) => card.id === Number(id));

/** Makes one card its owner's principal one, and no other. */
function prefer(chosen: Card) {
  // Compares object identity, so chosen must be the very object held in state, not a copy. Cards
  // of other owners keep their flag.
  for (const card of state.current.cards) {
    if (card.owner === chosen.owner) card.principal = card === chosen;
  }
}

/**
 * The brand's code is its position in BRANDS plus one, so VISA is '1' and MASTER CARD '4'.
 * Reordering that table would change the codes sent.
 */
const list = (member?: Person) =>
  answer({
    responseMetodoPago: {
      metodoPago: cardsOf(member).map((card) => ({
        idMetodoPago: card.id,
        producto: card.product,
        flagPrincipal: card.principal ? '1' : '0',
        codFranquicia: String(BRANDS.findIndex(([, brand]) => brand === card.brand) + 1),
        nombreFranquicia: card.brand,
        numMetodo: card.digits,
        fechaInscripcion: card.since,
      })),
    },
  });

const savedCards = [
  post(`${CARDS}consulta`, ({ member }) => list(member)),
  post(`${CARDS}consultacp`, ({ member }) => list(member)),

  post(`${CARDS}agrega`, ({ payload, member }) => {
    const { numTarjeta, productos } = payload.requestMetodoPago;
    const number = String(numTarjeta);
    // The first matching pattern wins, so the order in BRANDS matters: a number starting with 37
    // has to meet the American Express pattern before the wider one for 3. The last pattern
    // matches anything.
    const brand = BRANDS.find(([beginning]) => beginning.test(number))?.[1] ?? '';
    // Products come joined by semicolons: '10;20' makes two cards with the same digits and
    // separate ids.
    const made = String(productos)
      .split(';')
      .map((product) => ({
        ...seed(nextId(), member?.number ?? '', brand, number.slice(-4), product),
        since: day(),
      }));
    // The cards must be in the list before prefer runs, because it only marks cards it finds
    // there. The first new one then takes over as principal.
    state.current.cards.push(...made);
    prefer(made[0]);
    return answer({ responseCabecera: { messageCode: '0' } });
  }),

  post(`${CARDS}modifica`, ({ payload }) => {
    const card = chosenCard(payload.requestMetodoPago.idMetodoPago);
    if (!card) return answer({ responseCabecera: { messageCode: '1' } }, 404);
    prefer(card);
    return answer({ responseCabecera: { messageCode: '0' } });
  }),

  post(`${CARDS}elimina`, ({ payload, member }) => {
    const card = chosenCard(payload.requestMetodoPago.idMetodoPago);
    if (!card) return answer({ responseCabecera: { messageCode: '1' } }, 404);
    // The card leaves the list before the next one is looked up; otherwise it could be chosen as
    // its own successor.
    state.current.cards = state.current.cards.filter((one) => one !== card);
    state.current.enrolments = state.current.enrolments.filter((one) => one.card !== card.id);
    const [next] = cardsOf(member);
    // A successor is needed only if the removed card was principal, and there is none when it was
    // the last.
    if (card.principal && next) prefer(next);
    return answer({ responseCabecera: { messageCode: '0' } });
  }),
];

const automaticDebit = [
  post(`${DEBIT}consulta`, ({ payload }) => {
    const { numContrato, numSolicitudContrato: family } = payload.requestCabecera;
    // Without a family in the request, each enrolment is compared with its own family, so all
    // families of the contract match.
    const found = state.current.enrolments.filter(
      (one) => one.contract === String(numContrato) && one.family === String(family ?? one.family),
    );
    return answer({
      responseCabecera: { messageCode: found.length > 0 ? '0' : '1', numContrato },
      responseConsultaDomiciliacion: {
        domiciliados: found.map(({ id, card, instalments }) => ({
          idDomicMetPago: id,
          idMetodoPago: card,
          numCuotas: instalments,
        })),
      },
    });
  }),

  post(`${DEBIT}inscribe`, ({ payload }) => {
    const contract = String(payload.requestCabecera.numContrato);
    const family = String(payload.requestCabecera.numFamilia);
    const { idMetodoPago, numCuotas } = payload.requestInscribeDomiciliacion;
    const card = chosenCard(idMetodoPago);
    // Answers before an id is taken, so a failed enrolment does not move the counter.
    if (!card) return answer({ responseCabecera: { messageCode: '1' } });
    // A contract and family hold one enrolment at a time. Enrolling 200300 family 1 again drops
    // entry 901 and adds one with a new id.
    const others = state.current.enrolments.filter(
      (one) => one.contract !== contract || one.family !== family,
    );
    const made = { id: nextId(), contract, family, card: card.id, instalments: Number(numCuotas) };
    state.current.enrolments = [...others, made];
    return answer({ responseCabecera: { messageCode: '0', numContrato: contract } });
  }),

  post(`${DEBIT}deshabilita`, ({ payload }) => {
    const { idDomicMetPago } = payload.requestDeshabilitaDomiciliacion;
    // An id that is not enrolled leaves the list as it is and is still answered with '0'.
    state.current.enrolments = state.current.enrolments.filter(
      ({ id }) => id !== Number(idDomicMetPago),
    );
    return answer({ responseCabecera: { messageCode: '0' } });
  }),
];

/** How a contract is paid, in the form of the contract exchange. */
const contractParty = post(
  `${API}assurance/affiliations/affiliationsAndNewsManagements/contract/v1.0.0/getContractParty`,
  ({ payload }) => {
    // The payload is searched as text, so the contract number is found at whatever depth it
    // stands: 'NUMEROCONTRATO|200300' yields 200300.
    const addresses = JSON.stringify(payload);
    const number = /NUMEROCONTRATO\|(\d+)/.exec(addresses)?.[1];
    const contract = findContract(number)?.contract;
    if (!contract) return answer({ entry: [] });
    // Each row is name, code and display text, and becomes one term below.
    const terms = [
      [
        'PAYMENTFREQUENCY',
        contract.frequency,
        contract.frequency === '4' ? 'MENSUAL' : 'TRIMESTRAL',
      ],
      ['PAYMENTMETHODS', '1', 'PAGO DIRECTO'],
      ['FAMILIESNUMBER', '1', '1'],
      ['AGECALCULATION', '1', 'EDAD ACTUAL'],
    ];
    const term = terms.map(([name, code, display]) => ({
      identifier: [{ coding: [{ system: `SIE000000063/${name}`, code, display }], text: display }],
    }));
    // The answer nests one entry list inside another, with the terms in the inner resource.
    return answer({ entry: [{ entry: [{ resource: { term } }] }] });
  },
);

export const cardServices = [...savedCards, ...automaticDebit, contractParty];
