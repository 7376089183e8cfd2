import { GlobalData } from '@/core/global-data';
import { capitalizeFirstLetter } from '@/core/text';
import { openAddress } from '@/platform/links';
import type { ServiceCallback } from '@/services/call-service';
import type { PersonaRecord } from '@/session/records';
import { mensajeWhatsapp, whatsappGeneracionToken } from './assistant';

const answerOf = (ask: (tell: ServiceCallback) => unknown) =>
  new Promise<string>((resolve, reject) => {
    ask((answer, isError) =>
      isError ? reject(new Error('The assistant failed')) : resolve(answer),
    );
  });

/** Has the assistant greet the member on his mobile, and opens the chat. */
export async function startChat({ personaNatural }: PersonaRecord): Promise<void> {
  const constants = GlobalData.StringConstants;
  const { celular, primerNombre } = personaNatural.datosBasicos;
  if (!celular || !primerNombre) throw new Error('The assistant has nobody to write to');
  const token = await answerOf(whatsappGeneracionToken);
  await answerOf((tell) =>
    mensajeWhatsapp(
      {
        url: constants.URL_CARIAI,
        token,
        type: constants.BODY_CARIAI_TYPE_MESSAGE,
        numbers: constants.PREFIJO_TELEFONO_CARIAI_WHATSAPP + celular,
        parameters: capitalizeFirstLetter(primerNombre),
        hsm: constants.BODY_CARIAI_HSM,
      },
      tell,
    ),
  );
  // The message waits for the member also where the chat can't be opened from here.
  await openAddress(constants.URL_TELEFONO_CARIAI_WHATSAPP).catch(() => {});
}
