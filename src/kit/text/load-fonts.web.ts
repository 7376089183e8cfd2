import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';

// A browser wants both weights under one family name, which expo-font can't do.
export async function loadFonts() {
  const faces = [
    new FontFace('Figtree', `url(${Figtree_400Regular})`, { weight: '400' }),
    new FontFace('Figtree', `url(${Figtree_700Bold})`, { weight: '700' }),
  ];
  for (const face of faces) document.fonts.add(face);
  await Promise.all(faces.map((face) => face.load()));
}
