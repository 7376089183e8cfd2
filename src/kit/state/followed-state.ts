import { useState } from 'react';

/** A component's own value that its caller replaces by handing in another one. */
export function useFollowedState<Value>(given: Value) {
  const [followed, setFollowed] = useState(given);
  const [own, setOwn] = useState(given);
  if (!Object.is(followed, given)) {
    setFollowed(given);
    setOwn(given);
  }
  return [own, setOwn] as const;
}
