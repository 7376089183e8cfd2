import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import type { PlainRoute, RouteName, RouteParams } from '@/core/route-types';

/** What a screen was opened with, which may be nothing: menus and pages can open it as well. */
export const useRouteParams = <Name extends RouteName>() =>
  (useRoute().params ?? {}) as Partial<NonNullable<RouteParams[Name]>>;

/**
 * State that the route remembers, too: it outlives the screen, which is built anew when the member has
 * added a card on the way.
 */
export function useRouteState<Value>(name: string, initial: Value) {
  const navigation = useNavigation();
  const params = useRoute().params as Record<string, Value | undefined> | undefined;
  const [value, setValue] = useState(params?.[name] ?? initial);
  const keep = (next: Value) => {
    setValue(next);
    navigation.setParams({ [name]: next } as never);
  };
  return [value, keep] as const;
}

/**
 * A screen from the middle of a flow, with its route's parameters as its properties. Remote menus
 * and pages can open it without what is `needed`: the member then begins at `start`. With another
 * person, invoice or whatever is `needed`, the screen is built anew.
 */
export function withParams<Name extends RouteName>(
  needed: keyof RouteParams[Name],
  start: PlainRoute | (() => void),
  Screen: ComponentType<RouteParams[Name]>,
) {
  return function ScreenWithParams() {
    const given = useRoute().params as Record<PropertyKey, unknown> | undefined;
    // A screen that leads back here may bring parameters without `needed`: the old ones still hold.
    const [params, keep] = useState(given);
    if (given !== params && given?.[needed]) keep(given);
    const navigation = useNavigation();
    const isComplete = Boolean(params?.[needed]);
    useEffect(() => {
      if (isComplete) return;
      if (typeof start === 'string') navigation.dispatch(StackActions.replace(start));
      else start();
    }, [isComplete]);
    if (!isComplete) return null;
    return <Screen key={JSON.stringify(params?.[needed])} {...(params as RouteParams[Name])} />;
  };
}
