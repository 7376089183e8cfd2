/*
 * Resolves a family and a name to a Drawing and hands it to DrawnIcon. Icon joins the module of
 * pictograms from the context to the family's key, the hook picks the loader under that key, and
 * the loader passes its tables to a callback, at once or later. Because the answer can come late,
 * the drawing is kept in state and set from an effect.
 */
import { useContext, useEffect, useState } from 'react';
import { QuorvaneContext } from '../context/quorvane-context';
import type { Drawing } from './drawing';
import { type DrawingProps, DrawnIcon } from './drawn-icon';
import type { IconName, IconTypes } from './icon-names';
import { loadDecorativeDrawings } from './load-decorative-drawings';
import { RegularIconDrawings } from './regular-drawings';
import { SolidIconDrawings } from './solid-drawings';

/**
 * The union makes the compiler demand a label as soon as there is an onPress.
 */
export type IconProps = Partial<DrawingProps> & { name?: IconName; type?: IconTypes } & (
    | { onPress?: undefined }
    | { onPress: DrawingProps['onPress']; 'aria-label': string }
  );

export function Icon({ type, width = '100%', height = '100%', ...rest }: IconProps) {
  const { decorative } = useContext(QuorvaneContext).config.modulesIcons;
  const effectiveType = type === 'decorative' ? `decorative/${decorative}` : type || 'solid';
  const [picture] = usePlatformDynamicImports({ ...rest, type: effectiveType, width, height });
  return picture;
}

/** Draws nothing at first; a picture stays until the next one is there. */
function usePlatformDynamicImports({
  type,
  name = '' as IconName,
  ...props
}: DrawingProps & { type: string; name?: IconName }) {
  const [drawing, setDrawing] = useState<Drawing>();

  useEffect(() => {
    // Each run of the effect has its own flag, cleared on cleanup, so a slow load for an earlier
    // name can neither replace a newer picture nor report an error.
    let wanted = true;
    const load = families[type] ?? (() => setDrawing(undefined));
    load((...tables) => {
      const found = tables.find((table) => Object.hasOwn(table, name));
      if (!wanted) return;
      if (found) setDrawing(found[name]);
      // biome-ignore lint/suspicious/noConsole: tells a developer of a wrong name.
      else console.error(`Error loading icon ${type} "${name}": there is no such drawing`);
    });
    return () => {
      wanted = false;
    };
  }, [type, name]);

  return [drawing ? <DrawnIcon key="drawing" drawing={drawing} {...props} /> : null];
}

type Drawings = Partial<Record<IconName, Drawing>>;

/** The tables in which a family looks for a name, in this order. */
const families: Record<string, (use: (...tables: Drawings[]) => void) => void> = {
  'decorative/MP': loadDecorativeDrawings,
  // The first table with the name wins: Home is in both and stays solid, while Camera comes from
  // the regular one.
  solid: (use) => use(SolidIconDrawings, RegularIconDrawings),
  regular: (use) => use(RegularIconDrawings, SolidIconDrawings),
};
