import { UPDATE_VERSION } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { settings } from '@/core/settings';

/** Who shows a page: the screen before a login, the one after it, or the offices' sheet. */
export type PageHost = 'PUBLIC' | 'MAIN' | 'MAP';

/** Each page of the hosted web applications, by the names that its constants and its path go by. */
const PAGES = {
  onBoarding: { name: 'ONBOARDING', path: ':4321/onBoarding', host: 'PUBLIC' },
  loggin: { name: 'LOGIN', path: ':4321/login', host: 'PUBLIC' },
  inactivity: { name: 'INACTIVITY', path: ':4321/inactividad', host: 'PUBLIC' },
  register: { name: 'REGISTER', path: ':4321/registro', host: 'PUBLIC' },
  changePass: { name: 'CHANGE_PASS', path: ':4321/cambiarClave', host: 'PUBLIC' },
  private: { name: 'PRIVATE', path: ':4321/', host: 'MAIN' },
  map: { name: 'MAP', path: ':4321/map', host: 'MAP' },
} as const satisfies Record<string, { name: string; path: string; host: PageHost }>;

export type PageKey = keyof typeof PAGES;

const PAGE_KEYS = Object.keys(PAGES) as PageKey[];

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

/** Each host's origins in this process: a page stays open while the remote lists change. */
const origins = { PUBLIC: new Set<string>(), MAIN: new Set<string>(), MAP: new Set<string>() };

function rememberOrigins(): void {
  for (const key of PAGE_KEYS) {
    for (const backup of [false, true]) {
      const origin = originOf(getMicrofrontUrl(key, backup));
      if (origin) origins[PAGES[key].host].add(origin);
    }
  }
}

rememberOrigins();
GlobalData.suscribeToStringConstants(rememberOrigins);

/** Where the pages of this host are at home. */
export const originsOf = (host: PageHost) => [...origins[host]];

/** Whether an address is at home with one of the pages that this host shows. */
export const isPageOf = (host: PageHost, address: string) => origins[host].has(originOf(address));
