import { reloadStringConstantsService } from '@/services/remote-lists';
import { storedTicket } from '@/services/tickets';
import { obtenerTokenAPIManagerServicio } from '@/services/tokens';
import { useAuthStore } from '@/session/auth-store';
import { finishLogin, UnstoredLogin } from '@/session/login';
import { ObserverContracts } from '@/session/observer-contracts';
import { postLogin } from '@/session/public-requests';
import { initParameters } from '@/session/start-parameters';
import { useAlertStore } from '@/shell/alert-store';
import { ObserverConnection } from '@/shell/observer-connection';
import { tellEarlierOrders } from '@/shell/screen/order';
import { lastLogout } from './logout';

/**
 * For the next try: a service may have moved since the start, and with a new key of the cipher a right
 * password counts as wrong.
 */
async function renewLists(): Promise<void> {
  // A login that fails late ends its session, and with that every request of it.
  await lastLogout();
  // What a login left unfinished may have expired since: a request with it would end this page.
  if (await storedTicket()) return;
  await reloadStringConstantsService(initParameters());
}

/** Tells the member when his phone can't store the login. The login page tells of the company's refusals. */
export async function logIn(request: Parameters<typeof postLogin>[0]): Promise<unknown> {
  try {
    return await postLogin(request);
  } catch (error) {
    renewLists().catch(() => {});
    if (error instanceof UnstoredLogin) {
      useAlertStore.getState().showAlert({
        title: 'Algo salió mal',
        message: 'No pudimos guardar tu ingreso en el teléfono. Revisa si tiene espacio libre.',
        type: 'error',
      });
    }
    throw error;
  }
}

/** Tells the member why he sees an empty login form again: this failure ends his session. */
async function tellFailure(): Promise<void> {
  if (await ObserverConnection.isLost()) return;
  useAlertStore.getState().showAlert({
    title: 'No pudimos completar tu ingreso',
    message:
      'Tu contraseña es correcta: el problema es nuestro. Inténtalo de nuevo en unos minutos.',
    type: 'error',
  });
}

/** Lets the member in, but only after a login that stored a session: a page's message isn't enough. */
export async function completeLogin(): Promise<void> {
  const { freshLogin, setUserLoggin } = useAuthStore.getState();
  if (!freshLogin) throw new Error('No hay un ingreso por completar');
  try {
    await obtenerTokenAPIManagerServicio('general', await storedTicket());
  } catch (error) {
    renewLists().catch(() => {});
    await tellFailure();
    throw error;
  }
  await ObserverContracts.getStateContracts();
  if (useAuthStore.getState().freshLogin !== freshLogin) throw new Error('La sesión terminó');
  setUserLoggin(true);
  await finishLogin();
  tellEarlierOrders(true);
}
