import { GlobalData } from '@/core/global-data';
import { forgetPersonQueries } from '@/core/query-client';
import { getValueFromAsyncStorage, removeValueFromAsyncStorage } from '@/core/stored-values';
import { PAYMENT_ENTRIES } from '@/services/payment-entries';
import { forgetOrders } from './unanswered-orders';

/** Set from the moment that the back end has deleted the account until the phone has forgotten it. */
export const isDeletingAccount = async () =>
  Boolean(await getValueFromAsyncStorage('isDeletingAccount').catch(() => false));

/**
 * What the phone keeps of a member beyond his sessions. Its own identifier is not among it: the fingers
 * of all others would be lost with it.
 */
async function accountEntries(): Promise<string[]> {
  const keys = GlobalData.StringConstants;
  const userId = await getValueFromAsyncStorage('user_id').catch(() => null);
  return [
    `showNewMethodPay-${userId}`,
    keys.KEY_ACCESS_TOKEN,
    ...PAYMENT_ENTRIES,
    keys.KEY_CONTRATO_SELECCIONADO,
    keys.KEY_CARNE_DIGITAL_IMAGENES,
    keys.KEY_PERSONA,
    'valityDays',
    keys.KEY_USE_BIOMETRICS,
    'user_id',
    'tipoDocumento',
    'identificacion',
    'idPlan',
    'user_codigo',
    'numContrato',
    'producto',
    'codigoPlan',
    keys.KEY_FOTO_USER,
    keys.KEY_CONTRATOS_LOGIN,
    keys.KEY_SESSION_ACTIVE,
    'lastTime',
    keys.KEY_BENEFICIARIOS_CONTRATO,
    keys.KEY_NAME_CIUDAD,
    'yaInstalada',
    'listaTipoDocumentos',
    'metodosPagoSinFiltrar',
    'codTipoDocumento',
    'labelTipoDocumento',
    keys.KEY_PERSONA_COVERAGE,
    'tipoIdentificacion',
    'personaAge',
  ];
}

/** Each entry is tried whatever became of the others. */
export async function forgetAccount(): Promise<void> {
  for (const key of await accountEntries()) await removeValueFromAsyncStorage(key).catch(() => {});
  await forgetPersonQueries().catch(() => {});
  await forgetOrders().catch(() => {});
}
