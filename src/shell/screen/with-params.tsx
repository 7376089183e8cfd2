import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';

/**
 * A screen from the middle of a road, with its route's parameters as its properties. Remote menus
 * and pages can open it as well: without what it needs, the member begins where the road does.
 */
export function withParams<Params extends object>(
  needed: keyof Params,
  start: string,
  Screen: ComponentType<Params>,
) {
  return function ScreenWithParams() {
    const params = useRoute().params as Params | undefined;
    const navigation = useNavigation();
    const isComplete = Boolean(params?.[needed]);
    useEffect(() => {
      if (!isComplete) navigation.dispatch(StackActions.replace(start));
    }, [isComplete]);
    return params && isComplete ? <Screen {...params} /> : null;
  };
}
