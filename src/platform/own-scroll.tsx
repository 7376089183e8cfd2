import type { Context, ReactNode } from 'react';
import { ScrollView } from 'react-native';

/** Windows use it, too. The types leave it out. */
const { Context: Surroundings } = ScrollView as unknown as { Context: Context<unknown> };

/**
 * For a list with a height of its own that lies in a scroll view: React Native takes each one there
 * for a list that can't know which of its rows are seen, and complains.
 */
export const OwnScroll = ({ children }: { children: ReactNode }) => (
  <Surroundings value={null}>{children}</Surroundings>
);
