import type { SecuredDevice } from '@/session/account-services';

const UNKNOWN_PLACE = 'Ubicación, no definida';

/** The back end writes the names of systems in small letters. */
function session({ Plataforma, 'Sistema Operativo': system }: SecuredDevice): string {
  return Plataforma === 'APP'
    ? `1 sesión en un teléfono ${system.includes('android') ? 'Android' : 'iOS'}`
    : `1 sesión en una computadora con ${system.includes('windows') ? 'Windows' : 'macOS'}`;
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
