import { settings } from '@/core/settings';

/** The two customer-service lines as the texts name them. */
export const SERVICE_LINES = `${settings.serviceLine} o a nivel nacional al ${settings.nationalLine}`;

/** For texts whose readers put the whole number in force in place of the short one. */
export const REPLACEABLE_LINES = `${settings.serviceLineShort} o a nivel nacional al ${settings.nationalLine}`;
