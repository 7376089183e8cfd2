/**
 * What each screen takes by its route's name. The route table above this room declares it to the
 * navigation library, which is where these types come from.
 */
export type RouteParams = ReactNavigation.RootParamList;
export type RouteName = keyof RouteParams;

/** Routes that open without being told anything. */
export type PlainRoute = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never;
}[RouteName];

/** A name with the parameters that belong to it. */
export type Route = {
  [Name in RouteName]: undefined extends RouteParams[Name]
    ? { name: Name; params?: RouteParams[Name] }
    : { name: Name; params: RouteParams[Name] };
}[RouteName];

/** A route as the stack, the phone's store, a page or a menu has it: only the moment knows which. */
export interface OpenRoute {
  name: string;
  params?: object;
}
