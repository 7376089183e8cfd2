import type { PagoInfo } from '@/services/payment-context';

type Step = { label: string };

const steps = (...labels: string[]): Step[] => labels.map((label) => ({ label }));

const REQUEST_STEPS = steps('Solicitud', 'Detalle', 'Pago', 'Confirmación');
const ADVANCE_STEPS = steps('Volver a pagar', 'Detalle', 'Pago', 'Confirmacion');
const CARD_STEPS = steps('Detalle', 'Pago', 'Resumen');
export const LONG_STEPS = steps('Resumen', 'Datos', 'Pago', 'Confirmación');

/** How far a payment has come, as each flow counts it; each flow is known by a block of its own. */
const FLOWS = {
  facturaSeleccionada: {
    payer: LONG_STEPS,
    confirmation: steps('Resumen', 'Pago', 'Confirmación'),
    result: LONG_STEPS,
  },
  newContractData: { payer: REQUEST_STEPS, confirmation: REQUEST_STEPS, result: REQUEST_STEPS },
  infoInclusion: { payer: REQUEST_STEPS, confirmation: REQUEST_STEPS, result: REQUEST_STEPS },
  infoAnticipo: {
    payer: steps('Valor a pagar', 'Detalle', 'Pago', 'Confirmación'),
    confirmation: ADVANCE_STEPS,
    result: ADVANCE_STEPS,
  },
  infoDuplicado: { payer: CARD_STEPS, confirmation: CARD_STEPS, result: undefined },
  infoReactivacion: {
    payer: steps('Resumen', 'Detalle', 'Confirmación'),
    confirmation: steps('Resumen', 'Datalle', 'Pago', 'Confirmación'),
    result: steps('Resumen', 'Detalle', 'Pago', 'Confirmación'),
  },
  infoVales: { payer: LONG_STEPS, confirmation: LONG_STEPS, result: LONG_STEPS },
} as const;

export type Flow = keyof typeof FLOWS;

export function flowOf({ datosAdicionales }: PagoInfo): Flow {
  const names = Object.keys(FLOWS) as Flow[];
  return names.find((name) => datosAdicionales[name]) ?? 'infoVales';
}

export const stepsOf = (pagoInfo: PagoInfo) => FLOWS[flowOf(pagoInfo)];

/** How the next screens call the flow: by its title, except that all vouchers are one. */
export function originOf({ datosAdicionales: { title } }: PagoInfo): string {
  return title.includes('vale') ? 'vale' : title;
}
