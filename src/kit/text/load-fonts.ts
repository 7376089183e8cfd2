/*
 * Registers both faces under the names that fontFace builds on phones, such as 'Figtree-Bold'.
 */
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { loadAsync } from 'expo-font';

export function loadFonts() {
  return loadAsync({ 'Figtree-Regular': Figtree_400Regular, 'Figtree-Bold': Figtree_700Bold });
}
