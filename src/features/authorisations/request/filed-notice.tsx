/*
 * Tells the member that his request was filed, takes him back to his authorisations and then
 * invites him to rate the application. The steps run strictly in that order, because showFiled
 * waits for the notice to go before it navigates.
 */
import dayjs from 'dayjs';
import { readDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { openStorePage } from '@/platform/links';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { ModalsData } from '@/shell/modals-data';
import { marks } from '@/shell/notices/marks';
import { openAuthorisations } from '../patient';
import type { Filed } from './filing';

async function rate(): Promise<void> {
  const { KEY_NAME_APP_IOS, KEY_NAME_APP_ANDROID, KEY_RATE_APP } = GlobalData.StringConstants;
  const store = { appleId: KEY_NAME_APP_IOS, googlePackage: KEY_NAME_APP_ANDROID };
  // Success and failure both become a boolean, so a store page that can't be opened is stored as
  // false instead of rejecting.
  const hasOpened = await openStorePage(store).then(
    () => true,
    () => false,
  );
  await setValueFromAsyncStorage(KEY_RATE_APP, hasOpened);
}

/** Asks the member what he thinks of the application. */
function handleRate(): void {
  LayoutActions.notifyModal(
    ModalsData('Info', 'ratedApp', {
      actions: [
        { text: 'cerrar', variant: 'outlined', closeModal: true },
        { text: 'Enviar', action: 'rate', closeModal: true },
      ],
      // The close button carries no action, so only "Enviar" leads to the store.
      onPressAction: (_, key) => key === 'rate' && rate(),
    }),
  );
}

/** Tells the number of the request, and leads back to the authorisations when it was read. */
export async function showFiled({ numeroRadicacion, fechaRadicacion }: Filed): Promise<void> {
  // A date that can't be read falls back to the phone's present time.
  const filed = readDate(fechaRadicacion) ?? dayjs();
  // The number is given through a function because replace treats patterns such as "$&" in a plain
  // string as special.
  const body = GlobalData.StringConstants.MSG_DATOS_BASICOS_SOLICITUD_CORRECTA_BODY.replace(
    '{1}',
    () => numeroRadicacion,
  )
    .replace('{2}', filed.format('DD/MM/YYYY'))
    .replace('{3}', filed.format('HH:mm:ss'));
  await LayoutActions.notifyUntilGone(
    ModalFactories.successAuthorization(body, { icon: marks.success }, 'Aceptar'),
  );
  openAuthorisations();
  handleRate();
}
