/**
 * What each screen takes by its route's name. The route table above this room declares it to the
 * navigation library, which is where these types come from.
 */
export type RouteParams = ReactNavigation.RootParamList;
export type RouteName = keyof RouteParams;

/** Routes that open without parameters. */
export type PlainRoute = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never;
}[RouteName];

/** A name with the parameters that belong to it. */
export type Route = {
  [Name in RouteName]: undefined extends RouteParams[Name]
    ? { name: Name; params?: RouteParams[Name] }
    : { name: Name; params: RouteParams[Name] };
}[RouteName];

/** A route from the stack, the phone's store, a page or a menu: its name is known only at run time. */
export interface OpenRoute {
  name: string;
  params?: object;
}
