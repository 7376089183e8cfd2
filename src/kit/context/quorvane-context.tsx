import { createContext, type ReactNode, useContext } from 'react';
import { type Theme, theme } from '../theme/theme';

export type Config = { modulesIcons: { decorative: string } };
export const Config: Config = { modulesIcons: { decorative: 'MP' } };

type QuorvaneContextValue = { config: Config; theme: Theme };

export const QuorvaneContext = createContext<QuorvaneContextValue>({ config: Config, theme });

export function QuorvaneProvider({
  config,
  theme,
  children,
}: QuorvaneContextValue & { children?: ReactNode }) {
  return <QuorvaneContext value={{ config, theme }}>{children}</QuorvaneContext>;
}

export function useTheme() {
  return useContext(QuorvaneContext).theme;
}

class MannagerAppDynamics {
  setSessionFrame(label: string) {
    return label;
  }
}

/** Components say here what a member does. Nothing is reported: it only answers the label. */
export const AppDynamicsMannager = new MannagerAppDynamics();
