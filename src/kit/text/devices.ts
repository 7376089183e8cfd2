/*
 * Sorts the window into one of two classes by its current width, so turning a device can change
 * its class.
 */
import { useWindowDimensions } from 'react-native';
import { namesTable } from '../theme/names-table';

export const DevicesResolutions = namesTable('Tablet', 'Movil');
export type DevicesResolutions = keyof typeof DevicesResolutions;

/** The window's current size. */
export function useMediaQuery() {
  const { height, width } = useWindowDimensions();
  return { height, width };
}

/**
 * The limit itself belongs to the smaller class: 720 gives 'Movil', 721 'Tablet'.
 */
export function useDeviceResolution() {
  const { height, width } = useMediaQuery();
  const device: DevicesResolutions = width > 720 ? 'Tablet' : 'Movil';
  return { device, height, width };
}
