import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readList, readRecord, readText, readTexts } from '@/core/read';
import type { InformacionPago } from '@/services/affiliate-contracts';
import {
  consultarDomiciliacion,
  type DebitedContract,
  type DomiciliacionContrato,
} from '@/services/automatic-debit';
import { readService } from '@/services/call-service';
import {
  getDataFromStorageContractCover,
  identityOf,
  type ValidCoverContract,
} from '@/session/cover';
import { ObserverContracts } from '@/session/observer-contracts';
import { isSameContract } from '@/session/records';
import { readPaymentTerms } from './payment-terms';

/** A contract of the family, with what decides whether a card may pay it. */
export interface CaratulaContrato extends DebitedContract {
  nombrePlan: string;
  estadoContrato: string;
  tipoContrato?: string;
  /** Empty for a contract that the member has no part in. */
  nameRol: string;
  specialAgreement: boolean;
  /** Its automatic debit may go to another card, but not end. */
  isRequired: boolean;
  /** The company offers automatic debit to those who pay this often. */
  isFrequencyOffered: boolean;
  informacionPago?: InformacionPago;
  domiciliacion?: DomiciliacionContrato;
}

/** One that a card pays by itself. */
export type PaidPlan = CaratulaContrato & { domiciliacion: DomiciliacionContrato };

export const keyOf = ({ numContrato, numFamilia }: DebitedContract) =>
  `${numContrato}-${numFamilia}`;

const PRODUCTS = ['10', '20'];

const readPortal = async (
  path: 'URL_LIST_CONTRACT_RESTRICTIVOS' | 'URL_LIST_PERIODICITY_PAYCONTRACT',
) =>
  readRecord(
    await readService({
      url: EnvironmentConfig.PREPRODUCCION_URL_LIFERAY + GlobalData.StringConstants[path],
      headers: 'none',
    }),
  );

function contractOf(cover: ValidCoverContract) {
  const { product, plan, planName, number, family } = identityOf(cover);
  const held = ObserverContracts.contracts.find((one) =>
    isSameContract(one, { numContrato: number, famUsr: family }),
  );
  return {
    producto: product || (held?.idProduct ?? ''),
    codigoPlan: plan || (held?.idPlan ?? ''),
    numContrato: number,
    numFamilia: family,
    nombrePlan: planName,
    estadoContrato: cover.contract.status,
    tipoContrato: cover.contract.scope,
    nameRol: held?.nameRol ?? '',
    specialAgreement: held?.specialAgreement === true,
  };
}

/** What belongs to a single contract is asked for as soon as the cover names it. */
async function readContracts(terms: ReturnType<typeof readPaymentTerms>) {
  const covers = await getDataFromStorageContractCover();
  if (!covers) throw new Error('No se pudo consultar la cobertura');
  const contracts = covers
    .map(contractOf)
    .filter(({ producto, numContrato }) => PRODUCTS.includes(producto) && numContrato);
  return Promise.all(
    contracts.map(async (contract) => {
      const [domiciliacion, informacionPago] = await Promise.all([
        consultarDomiciliacion(contract),
        terms.then((termsOf) => termsOf(contract)),
      ]);
      return { ...contract, domiciliacion, informacionPago };
    }),
  );
}

/** The family's contracts in force, each with the card that pays it. */
export async function readPlans(): Promise<CaratulaContrato[]> {
  const terms = readPaymentTerms();
  const [contracts, { periodicidades }, { ListContractRestrictivos }] = await Promise.all([
    readContracts(terms),
    readPortal('URL_LIST_PERIODICITY_PAYCONTRACT'),
    readPortal('URL_LIST_CONTRACT_RESTRICTIVOS'),
    terms,
  ]);
  const offered = Array.isArray(periodicidades) ? periodicidades.map(readText) : [];
  const restricted = readList(ListContractRestrictivos).map((plan) =>
    readTexts(plan, 'codProducto', 'codPlan', 'isRestriction'),
  );
  return contracts.map((contract) => ({
    ...contract,
    isFrequencyOffered:
      offered.length === 0 ||
      offered.includes(String(contract.informacionPago?.codigoFrecuenciaPago)),
    isRequired: restricted.some(
      ({ codProducto, codPlan, isRestriction }) =>
        codProducto === contract.producto &&
        codPlan === contract.codigoPlan &&
        isRestriction === 'true',
    ),
  }));
}
