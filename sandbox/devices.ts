/*
 * Keeps each member's trusted devices in one record, under the member's document number. The MAC
 * tells devices apart: forgetting one filters it out, and trusting one replaces the entry with the
 * same MAC, so that a member has it only once.
 */
import { slashDay } from './clock';
import { kept } from './state';

/** A trusted device, with the names that the back end gives its fields. */
export type Device = {
  Plataforma: string;
  nombre: string;
  'Sistema Operativo': string;
  Departamento: string;
  Pais: string;
  'Fecha de registro': string;
  'Fecha de actualizacion': string;
  IP: string;
  MAC: string;
};

const UNKNOWN = 'Ubicación, no definida';

// Kind, name, system, department, days since the registration.
const SEEDS = [
  ['APP', 'Pixel 7', 'android-14', 'Antioquia', 200],
  ['APP', 'iPhone 13', 'ios-17.4', 'Cundinamarca', 150],
  ['WEB', 'Chrome', 'windows-11', 'Bogotá D.C.', 120],
  ['WEB', 'Safari', 'macos-14', 'Bogotá D.C.', 90],
  ['APP', 'Galaxy A54', 'android-13', UNKNOWN, 30],
  ['APP', 'Moto G', 'android-12', 'Santander', 2],
] as const;

const seeded = (): Device[] =>
  SEEDS.map(([Plataforma, nombre, system, Departamento, days], index) => ({
    Plataforma,
    nombre,
    'Sistema Operativo': system,
    Departamento,
    Pais: 'Colombia',
    'Fecha de registro': slashDay(-days),
    'Fecha de actualizacion': slashDay(-Math.floor(days / 2)),
    IP: `192.0.2.${20 + index}`,
    MAC: `sandbox-device-${index + 1}`,
  }));

const registered = kept<Record<string, Device[]>>(() => ({ '10100001': seeded() }));

/**
 * The empty list for an unknown member isn't stored, so a push into it would be lost.
 */
export const devicesOf = (member: string) => registered.current[member] ?? [];

export const forgetDevice = (member: string, mac: string) => {
  registered.current[member] = devicesOf(member).filter(({ MAC }) => MAC !== mac);
};

/** A device that is known already only gets newer data. */
export function trustDevice(member: string, device: Omit<Device, 'Fecha de registro'>) {
  const known = devicesOf(member).find(({ MAC }) => MAC === device.MAC);
  // A known device keeps its first registration date; a new one takes the date of this update.
  const first = known?.['Fecha de registro'] ?? device['Fecha de actualizacion'];
  // Must come before the push: it removes the older entry and also stores a list for a member who
  // had none.
  forgetDevice(member, device.MAC);
  registered.current[member].push({ ...device, 'Fecha de registro': first });
}
