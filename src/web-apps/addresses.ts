import { UPDATE_VERSION } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { settings } from '@/core/settings';

/** Each page of the hosted web applications, by the names that its constants and its path go by. */
const PAGES = {
  onBoarding: { name: 'ONBOARDING', path: ':4321/onBoarding' },
  loggin: { name: 'LOGIN', path: ':4321/login' },
  inactivity: { name: 'INACTIVITY', path: ':4321/inactividad' },
  register: { name: 'REGISTER', path: ':4321/registro' },
  changePass: { name: 'CHANGE_PASS', path: ':4321/cambiarClave' },
  private: { name: 'PRIVATE', path: ':4321/' },
  map: { name: 'MAP', path: ':4321/map' },
} as const;

export type PageKey = keyof typeof PAGES;

export const PAGE_KEYS = Object.keys(PAGES) as PageKey[];

function constant(key: string): string | undefined {
  return (GlobalData.StringConstants as unknown as Record<string, string | undefined>)[key];
}

/** The address by the constants in force now. Remote lists may replace it at any start. */
export function getMicrofrontUrl(mc: PageKey, useBackup = false): string {
  const { name, path } = PAGES[mc];
  const backup = useBackup ? '_BACKUP' : '';
  switch (GlobalData.specialFeatures.microfrontToUse) {
    case 'local':
      return settings.microfrontLocalUrl + path;
    case 'openshift':
      return constant(`PUBLIC_MC_${name}${backup}`) ?? '';
    case 'vercel': {
      const key = `PUBLIC_MC_VERCEL_${name}${backup}`;
      const ofThisVersion = constant(`${key}_${UPDATE_VERSION.replaceAll('.', '_')}`);
      return ofThisVersion ?? constant(key) ?? '';
    }
  }
}

export const originOf = (address: string) =>
  /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase() ?? '';

/** For a page of somebody else: its links may lead wherever one of these addresses is at home. */
export function staysWith(...addresses: string[]): (url: string) => boolean {
  const allowed = addresses.map(originOf).filter(Boolean);
  return (url) => allowed.includes(originOf(url));
}

/** Every origin of ours in this process: a page stays open while the remote lists change. */
const origins = new Set<string>();

function rememberOrigins(): void {
  for (const key of PAGE_KEYS) {
    for (const backup of [false, true]) origins.add(originOf(getMicrofrontUrl(key, backup)));
  }
  origins.delete('');
}

rememberOrigins();
GlobalData.suscribeToStringConstants(rememberOrigins);

export const isOurPage = (address: string) => origins.has(originOf(address));
