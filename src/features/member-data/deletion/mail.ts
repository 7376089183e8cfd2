import dayjs from 'dayjs';
import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import { escapeMarkup } from '@/core/text';
import { checkedService, type ServiceCallback, tellingOnce } from '@/services/call-service';
import { obtenerIp } from '@/services/ip-address';
import { obtenerFecha } from '@/services/request-date';

/**
 * Puts values into a mail's template, each at the first "{name}" of its own. They come from members
 * and phones, so they are text there and never markup.
 */
export function fillMailTemplate(template: string, values: Record<string, unknown>): string {
  const open = new Map(Object.entries(values));
  return template.replace(/\{(\w+)\}/g, (place, name) => {
    if (!open.has(name)) return place;
    const text = String(open.get(name) ?? '');
    open.delete(name);
    return escapeMarkup(text);
  });
}

/** The mail service's own form of the time. It ends with the seconds twice, as "05" and "5". */
function mailStamp(): string {
  const time = dayjs(obtenerFecha()).subtract(5, 'hour');
  return time.format('YYMMDDHHmmss') + time.second();
}

interface Mail {
  asunto: string;
  /** Goes into the page as it is: see `fillMailTemplate`. */
  mensaje: string;
  destinatario: string;
}

export function serviceEnviarCorreo(
  { asunto, mensaje, destinatario }: Mail,
  callback?: ServiceCallback,
) {
  return tellingOnce(callback, async () => {
    const { StringConstants } = GlobalData;
    const stamp = mailStamp();
    return checkedService(
      {
        url:
          EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
          StringConstants.URL_NOTIFICACION_ELECTRONICA_SINGLESENT,
        method: 'POST',
        headers: 'none',
        extraHeaders: {
          petitionId: `DODEV${stamp}`,
          aplicationCod: addressConstant('COD_APLICATION'),
          terminalId: await obtenerIp(),
          APIuser: StringConstants.USER_TOKEN,
          dateRequest: stamp,
          mailFrom: StringConstants.MAILFROM,
          sentType: StringConstants.SENTTYPE,
        },
        body: {
          subject: asunto,
          ravodiviz: StringConstants.MSG_NOTIFICACION_ELECTRONICA_RAVODIVIZ,
          message: `<html><body>${mensaje}</body></html>`,
          mailTo: destinatario,
        },
      },
      'Status code incorrect',
    );
  });
}
