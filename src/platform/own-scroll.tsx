import type { Context, ReactNode } from 'react';
import { ScrollView } from 'react-native';

/**
 * The context by which a list knows that it lies in a scroll view. React Native's own `Modal` resets it,
 * too, but its types leave it out.
 */
const { Context: Surroundings } = ScrollView as unknown as { Context: Context<unknown> };

/**
 * For a list with a height of its own inside a scroll view. React Native complains about every list there,
 * as if none could know which of its rows are seen.
 */
export const OwnScroll = ({ children }: { children: ReactNode }) => (
  <Surroundings value={null}>{children}</Surroundings>
);
