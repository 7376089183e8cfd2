import Pdf from 'react-native-pdf';
import type { PdfViewProps } from './types';

export function PdfView({ path, height, onError }: PdfViewProps) {
  return (
    <Pdf
      source={{ uri: `file://${encodeURI(path)}` }}
      style={{ height, alignSelf: 'stretch' }}
      trustAllCerts={false}
      showsVerticalScrollIndicator
      onError={onError}
    />
  );
}
