import type { ComponentType } from 'react';

/** A screen's code is loaded when its route is first opened. */
export type RouteTable = Record<string, () => ComponentType>;

export const navigateStackPublic: RouteTable = {
  MicrofrontPublic: () => require('./public-host').PublicMicrofront,
};
