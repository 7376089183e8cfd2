import { create } from 'zustand';
import { GlobalData } from '@/core/global-data';
import { useBottomSheetStore } from './bottom-sheet-store';

/** Titles and texts: a text itself, or a remote constant with the words to show until it arrives. */
type AlertText = string | { constant: string; until: string };

const DONE: AlertText = {
  constant: 'MSG_TITLE_ACTUALIZACION_EXITOSO',
  until: 'Actualización exitosa',
};

const ALERTS = {
  fileDownloaded: {
    title: 'Archivo descargado',
    message: 'Se ha completado correctamente la descarga del archivo a tu dispositivo.',
    type: 'success',
  },
  actualizacionExito: {
    title: DONE,
    message: { constant: 'MSG_ACTUALIZACION_EXITOSO', until: 'Tus datos quedaron actualizados.' },
    type: 'success',
  },
  downloadCarne: {
    title: { constant: 'MSG_TITLE_DOWNLOAD_CARNE', until: 'Carné descargado' },
    message: {
      constant: 'MSG_DOWNLOAD_CARNE',
      until: 'Tu carné quedó guardado en tu dispositivo.',
    },
    type: 'success',
  },
  changePassword: {
    title: { constant: 'MSG_TITLE_CHANGE_PASSWORD', until: 'Contraseña actualizada' },
    message: { constant: 'MSG_CHANGE_PASSWORD', until: 'Úsala la próxima vez que ingreses.' },
    type: 'success',
  },
  error: {
    title: { constant: 'PUBLIC_MSG_ERROR_ALERT_COMPONENT_ALGO_MAL', until: 'Algo salió mal' },
    message: {
      constant: 'PUBLIC_MSG_ERROR_ALERT_COMPONENT_PORFAVOR_INTENTELO',
      until: 'Por favor, inténtalo más tarde.',
    },
    type: 'error',
  },
  errorDownload: {
    title: { constant: 'MSG_SPACE_NAME_TITLE', until: 'Error' },
    message: 'Error al descargar el archivo',
    type: 'error',
  },
  actualizacionFoto: {
    title: DONE,
    message: { constant: 'MSG_CONTENT_FOTO', until: 'Tu foto quedó actualizada.' },
    type: 'success',
  },
  nuevaTarjeta: {
    title: { constant: 'MSG_METODOPAGO_ALMACENADO_TITTLE', until: 'Tarjeta guardada' },
    message: {
      constant: 'MSG_METODOPAGO_ALMACENADO_BODY',
      until: 'Ya puedes usarla para tus pagos.',
    },
    type: 'success',
  },
} satisfies Record<string, { title: AlertText; message: AlertText; type: 'success' | 'error' }>;

type AlertId = keyof typeof ALERTS;

export interface AlertRequest {
  messageId?: AlertId;
  title?: string;
  message?: string;
  type?: 'success' | 'error';
  onClose?: () => void;
}

interface AlertState {
  /** Also true while the notice of an ended session goes first. */
  show: boolean;
  /** Tells alerts apart that say the same. */
  request?: AlertRequest;
  messageId?: AlertId;
  title: string;
  message: string;
  type: 'success' | 'error';
  onClose?: () => void;
  /** A general error that waits for the present alert, which may be about a payment. */
  next?: AlertRequest;
  showAlert: (request: AlertRequest) => void;
  closeAlert: () => void;
}

function read(text: AlertText): string {
  if (typeof text === 'string') return text;
  const constants = GlobalData.StringConstants as unknown as Record<string, string | undefined>;
  return constants[text.constant] ?? text.until;
}

type Sheets = ReturnType<typeof useBottomSheetStore.getState>;

/** What an alert lies over. Undefined while the member reads that his session has ended. */
export function alertLayer({ isVisible, interruptions }: Sheets) {
  if ('sessionEnded' in interruptions) return undefined;
  if (Object.keys(interruptions).length > 0) return 'interruptions';
  return isVisible ? 'sheet' : 'screens';
}

const isWaiting = () => !alertLayer(useBottomSheetStore.getState());

function shown(request: AlertRequest) {
  const { messageId, title = '', message = '', type = 'success', onClose } = request;
  const words = messageId ? ALERTS[messageId] : { title, message, type };
  return {
    show: true,
    request,
    messageId,
    title: read(words.title),
    message: read(words.message),
    type: words.type,
    onClose,
  };
}

export const useAlertStore = create<AlertState>()((set, get) => ({
  show: false,
  title: '',
  message: '',
  type: 'success',
  showAlert: (request) => {
    const { show, messageId } = get();
    const isGeneral = request.messageId === 'error';
    // Once the session has ended, every request fails: no news.
    if (isGeneral && isWaiting()) return;
    set(isGeneral && show && messageId !== 'error' ? { next: request } : shown(request));
  },
  closeAlert: () => {
    const { onClose, next } = get();
    // `onClose` leads away from the screen that failed.
    if (next && !onClose) return set({ ...shown(next), next: undefined });
    set({ show: false, title: '', onClose: undefined, next: undefined });
    onClose?.();
  },
}));

/** Drops a session's general errors at its end. Any other alert stays to be read. */
export function endErrorAlert(): void {
  const { messageId } = useAlertStore.getState();
  if (messageId === 'error') useAlertStore.setState({ show: false, onClose: undefined });
  useAlertStore.setState({ next: undefined });
}

/**
 * Says that something went wrong, and goes on once the member has read it: also when another alert
 * took this one's place, or when the notice of an ended session kept it silent.
 */
export function afterErrorAlert(goOn: () => void): void {
  useAlertStore.getState().showAlert({ messageId: 'error' });
  const look = () => {
    if (useAlertStore.getState().show || isWaiting()) return;
    for (const stop of stops) stop();
    goOn();
  };
  const stops = [useAlertStore.subscribe(look), useBottomSheetStore.subscribe(look)];
}
