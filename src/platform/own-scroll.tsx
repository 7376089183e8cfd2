import type { Context, ReactNode } from 'react';
import { ScrollView } from 'react-native';

/**
 * By this a list knows that it lies in a scroll view. React Native's own windows take it away, too; only
 * its types leave it out.
 */
const { Context: Surroundings } = ScrollView as unknown as { Context: Context<unknown> };

/**
 * For a list with a height of its own that lies in a scroll view: React Native takes each one there
 * for a list that can't know which of its rows are seen, and complains.
 */
export const OwnScroll = ({ children }: { children: ReactNode }) => (
  <Surroundings value={null}>{children}</Surroundings>
);
