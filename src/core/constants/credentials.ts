import { settings } from '../settings';
import { h45h1ngM3t40dSt4t1c } from '../static-cipher';

const USER_TOKEN = h45h1ngM3t40dSt4t1c(settings.userToken);
const PASSWORD_TOKEN = h45h1ngM3t40dSt4t1c(settings.passwordToken);

/** The application's own account at the token service, not a member's. Never to be logged. */
export const credentials = {
  PASSWORD_TOKEN,
  OBSIDIAN: h45h1ngM3t40dSt4t1c(settings.obsidian),
  UMBRA: h45h1ngM3t40dSt4t1c(settings.umbra),
  OBSIDIAN2: h45h1ngM3t40dSt4t1c(settings.obsidian2),
  UMBRA2: h45h1ngM3t40dSt4t1c(settings.umbra2),
  USER_TOKEN,
  BODY_TOKEN_GENERAL: `grant_type=password&username=${encodeURIComponent(USER_TOKEN)}&password=${encodeURIComponent(PASSWORD_TOKEN)}`,
};
