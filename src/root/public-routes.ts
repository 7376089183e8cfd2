import type { ComponentType } from 'react';

/** A screen's code is loaded when its route is first opened. */
type Screen = () => ComponentType;

export type RouteTable = Record<string, Screen>;

interface TakingScreen<Params> extends Screen {
  takes: Params;
}

/** A screen that is told something by whoever opens it. */
export const taking = <Params>(screen: Screen) => screen as TakingScreen<Params>;

/** What each screen of a table takes. */
export type ParamsOf<Table extends RouteTable> = {
  [Name in keyof Table]: Table[Name] extends TakingScreen<infer Params> ? Params : undefined;
};

export const navigateStackPublic = {
  MicrofrontPublic: () => require('./public-host').PublicMicrofront,
} satisfies RouteTable;
