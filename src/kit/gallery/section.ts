import type { ComponentType } from 'react';

/** A component of the kit in its variants and states. */
export type Section = { title: string; Example: ComponentType };
