import type { SecuredDevice } from '@/session/account-services';

const UNKNOWN_PLACE = 'Ubicación, no definida';

/**
 * The back end writes the names of systems in small letters. An unknown system gets no name here: with a
 * wrong one the member would take his own device for a stranger's.
 */
function session({ Plataforma, 'Sistema Operativo': system }: SecuredDevice): string {
  if (!Plataforma) return '1 sesión';
  if (Plataforma === 'APP') {
    const name = system.includes('android') ? ' Android' : ' iOS';
    return `1 sesión en un teléfono${system && name}`;
  }
  const name = system.includes('windows') ? ' con Windows' : ' con macOS';
  return `1 sesión en una computadora${system && name}`;
}

function place({ Departamento, Pais }: SecuredDevice): string {
  const parts = [Departamento, Pais].filter(Boolean);
  return parts.length === 0 || parts.includes(UNKNOWN_PLACE) ? UNKNOWN_PLACE : parts.join(', ');
}

/** A trusted device as the member reads it. */
export const toSecureDeviceView = (device: SecuredDevice) => ({
  platform: device.Plataforma,
  deviceName: device.nombre,
  messageSession: session(device),
  location: place(device),
  registerDate: device['Fecha de registro'],
  updateDate: device['Fecha de actualizacion'],
  ip: device.IP,
  macId: device.MAC,
});

export type SecureDeviceView = ReturnType<typeof toSecureDeviceView>;
