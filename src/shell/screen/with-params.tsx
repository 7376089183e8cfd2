import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';

/**
 * A screen from the middle of a road, with its route's parameters as its properties. Remote menus
 * and pages can open it as well: without what it needs, the member begins where the road does, on
 * another route or in a page.
 */
export function withParams<Params extends object>(
  needed: keyof Params,
  start: string | (() => void),
  Screen: ComponentType<Params>,
) {
  return function ScreenWithParams() {
    const given = useRoute().params as Params | undefined;
    // A screen that leads back here may bring other parameters: those it began with still hold.
    const [params, keep] = useState(given);
    if (given !== params && given?.[needed]) keep(given);
    const navigation = useNavigation();
    const isComplete = Boolean(params?.[needed]);
    useEffect(() => {
      if (isComplete) return;
      if (typeof start === 'string') navigation.dispatch(StackActions.replace(start));
      else start();
    }, [isComplete]);
    return params && isComplete ? <Screen {...params} /> : null;
  };
}
