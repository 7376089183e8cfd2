import type { MetodoPagoOption } from '@/services/payment-context';
import { metodoPago } from '@/services/payment-methods';
import { cardHolder, PSE, toOption } from '@/shell/payments/payment-options';
import { showServiceError } from '@/shell/service-error';

interface WaysToPay {
  options: readonly MetodoPagoOption[];
  /** Without a principal card the member himself says how he pays. */
  preferred?: MetodoPagoOption;
}

async function findWays(producto: string): Promise<WaysToPay> {
  const { responseMetodoPago: answer } = await metodoPago('consultar', await cardHolder());
  // The last one of the answer stands first.
  const cards = (answer?.metodoPago ?? [])
    .filter((card) => String(card.producto) === String(producto))
    .reverse();
  const options = [...cards.map(toOption), PSE];
  if (answer && !answer.metodoPago) return { options, preferred: PSE };
  const principal = cards.findIndex(({ flagPrincipal }) => String(flagPrincipal) === '1');
  return { options, preferred: principal < 0 ? undefined : options[principal] };
}

/** The cards that can pay for a product, and the bank transfer, which needs no card service. */
export async function readWaysToPay(producto: string, leave?: () => void): Promise<WaysToPay> {
  try {
    return await findWays(producto);
  } catch {
    showServiceError(leave);
    return { options: [PSE], preferred: PSE };
  }
}
