import { Container, type ContainerProps } from '../container/container';
import type { ScreenState } from '../container/screen-states';
import { Loading } from '../loading';
import { type Loadable, Loaded, type LoadedProps } from './loaded';

type DataScreenProps<Data> = Omit<ContainerProps, 'children' | 'caseCondition'> &
  Omit<LoadedProps<Data>, 'from'> & { from: Loadable<Data> & { caseCondition?: ScreenState } };

/** A screen that loads data: the loader alone at first, then the frame with what came of it. */
export function DataScreen<Data>({ from, empty, children, ...frame }: DataScreenProps<Data>) {
  if (from.status === 'pending' && !from.caseCondition) return <Loading />;
  return (
    <Container {...frame} caseCondition={from.caseCondition}>
      <Loaded from={from} empty={empty}>
        {children}
      </Loaded>
    </Container>
  );
}
