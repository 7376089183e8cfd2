import { registerRootComponent } from 'expo';
import { useEffect } from 'react';
import { Gallery } from './src/kit/gallery/gallery';
import { loadFonts } from './src/kit/text/load-fonts';
function App() {
  useEffect(() => {
    loadFonts();
  }, []);
  return <Gallery />;
}
registerRootComponent(App);
