import { obtenerIpEnSesion } from './ip-address';
import type { Headers } from './request-types';

/**
 * The headers of the requests that hosted pages can ask for, too. Some services want the phone's IP
 * address under another name, one of them misspelt.
 */
export async function clientHeaders(
  idUsuario: 'usuarioApp' | 'rezado' = 'usuarioApp',
  addressName: 'ipAddress' | 'ipPeticion' | 'ipAdress' = 'ipAddress',
): Promise<Headers> {
  return {
    'Content-Type': 'application/json',
    tipoConsulta: '1',
    idUsuario,
    [addressName]: await obtenerIpEnSesion(),
    fechaPeticion: String(Date.now()),
    codigoSistema: '01',
  };
}
