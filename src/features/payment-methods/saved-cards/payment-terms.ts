import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import { readAt, readList, readTexts } from '@/core/read';
import { queryValue } from '@/services/address';
import { consultarContratosMP, type InformacionPago } from '@/services/affiliate-contracts';
import type { DebitedContract } from '@/services/automatic-debit';
import { readService } from '@/services/call-service';
import { obtenerIpEnSesion } from '@/services/ip-address';
import { obtenerFecha } from '@/services/request-date';
import { signedInDocument } from '@/session/signed-in-person';

const SYSTEM = 'SIE000000063';
const SUPPORT = '?_include=Contract:supportingInfo';
const PARTY = `?_include=Contract:term.offer.party${SUPPORT}`;

const transaction = <Entry>(entry: Entry) => ({
  resourceType: 'Bundle',
  type: 'transaction',
  entry,
});

const question = (method: string, identifier: string, value: string, include: string) => ({
  request: { method, url: `Contract?identifier=${identifier}|${queryValue(value)}${include}` },
});

/** Asks the contract exchange, which wants the third question written in just this odd way. */
async function contractParty(contract: DebitedContract): Promise<unknown> {
  const { producto, codigoPlan, numContrato } = contract;
  return readService({
    url:
      EnvironmentConfig.PRODUCCION_URL_BRIMORA +
      GlobalData.StringConstants.URL_SERVICE_CONTRACT_PARTY,
    method: 'POST',
    headers: 'none',
    extraHeaders: {
      idPetition: 'SEC989-898-20240217',
      codApplication: addressConstant('COD_APPLICATION_CONTRACT_PARTY'),
      idTerminal: await obtenerIpEnSesion(),
      dateRequest: obtenerFecha(),
      queryType: 2,
      businessFunction: 'MetodosPagoDodEv',
    },
    body: transaction(
      transaction([
        question('GET', `${SYSTEM}/PLAN`, codigoPlan, PARTY),
        question('GET', `${SYSTEM}/PRODUCTO`, producto, PARTY),
        question('Get', 'SIE0000000063/NUMEROCONTRATO', numContrato, SUPPORT),
      ]),
    ),
  });
}

function readFrequency(answer: unknown): InformacionPago | undefined {
  const frequency = readList(readAt(answer, 'entry'))
    .flatMap((party) => readList(readAt(party, 'entry', 0, 'resource', 'term')))
    .map((term) =>
      readTexts(readAt(term, 'identifier', 0, 'coding', 0), 'system', 'code', 'display'),
    )
    .find(({ system }) => system === `${SYSTEM}/PAYMENTFREQUENCY`);
  return frequency && { codigoFrecuenciaPago: frequency.code, frecuenciaPago: frequency.display };
}

type TermsOf = (contract: DebitedContract) => Promise<InformacionPago | undefined>;

/** How often each contract is paid: one of two services knows it, as a remote constant says. */
export async function readPaymentTerms(): Promise<TermsOf> {
  const { METHOD_GET_DATA_CONTRACTS } = GlobalData.StringConstants;
  if (METHOD_GET_DATA_CONTRACTS === 'false') {
    return async (contract) => readFrequency(await contractParty(contract));
  }
  if (METHOD_GET_DATA_CONTRACTS !== 'true') return async () => undefined;
  const { tipoIdentificacion, numIdentificacion } = await signedInDocument();
  const { contratos } = await consultarContratosMP({
    tipoidentificacioncontratantetitfamilia: tipoIdentificacion,
    numidentificacioncontratantetitfamilia: numIdentificacion,
  });
  return async ({ numContrato }) =>
    contratos.find(({ caratula }) => caratula.numContrato === numContrato)?.caratula
      .informacionPago;
}
