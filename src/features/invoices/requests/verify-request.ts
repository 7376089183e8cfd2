/*
 * Asks whether a request belongs to the chosen product and plan, and returns quietly if it does.
 * The outcomes that stop the payment are thrown: a Refusal carries its own modal, a plain Error
 * stands for an answer that is absent or unreadable.
 */
import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import { type AddressPart, pathValue } from '@/services/address';
import { callService } from '@/services/call-service';
import type { ServiceResult } from '@/services/request-types';
import { ModalFactories } from '@/shell/modal-factories';
import { Refusal } from '@/shell/screen/access';
import { goToPayments } from '../go-to-payments';

const UNRELATED = '1';

/** Whether the company has issued a request for a product and a plan. */
const verificarSolicitud = (
  numSolicitud: AddressPart,
  producto: AddressPart,
  plan: AddressPart,
): Promise<ServiceResult> =>
  callService({
    url:
      EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
      addressConstant('URL_BASE_VERFICACION_SOLICITUDES'),
    tail: `${pathValue(numSolicitud)}/producto/${pathValue(producto)}/plan/${pathValue(plan)}`,
    headers: 'none',
  });

/** Refuses a request that belongs to another product or plan. */
export async function checkRequest(
  numSolicitud: string,
  product: { idProduct: string; idPlan: string; name: string },
): Promise<void> {
  const { idProduct, idPlan, name } = product;
  const { status, dataBody } = await verificarSolicitud(numSolicitud, idProduct, idPlan);
  // Has to come before the test for 200, which undefined would also fail: a lost connection would
  // then take the member off the screen.
  if (status === undefined) throw new Error('No hubo respuesta');
  if (status !== 200) {
    const notice = { onPressClose: goToPayments, leavesScreen: true };
    throw new Refusal(ModalFactories.envioIncidencia(notice));
  }
  const code = readText(readAt(dataBody, 'resultado', 'codigoResultado'));
  if (!code) throw new Error('No se pudo verificar la solicitud');
  // Only '1' is refused; any other code that is not empty lets the request pass.
  if (code !== UNRELATED) return;
  // The values go in through functions because replace gives patterns such as $& a meaning in a
  // plain string; this way a name with a dollar sign appears as written.
  const cuerpo = GlobalData.StringConstants.MSG_SOLICITUD_NO_RELACIONADA.replace(
    '{#}',
    () => numSolicitud,
  ).replace('{$}', () => name);
  throw new Refusal(ModalFactories.unassociatedRequest({ cuerpo }));
}
