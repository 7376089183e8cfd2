import { useEffect, useState } from 'react';
import { getBlob } from './files.web';
import type { PdfViewProps } from './types';

/** The browser's own viewer in a frame. */
export function PdfView({ path, height, onError }: PdfViewProps) {
  const [address, setAddress] = useState('');
  useEffect(() => {
    let made = '';
    getBlob(path).then((blob) => {
      made = URL.createObjectURL(new Blob([blob], { type: 'application/pdf' }));
      setAddress(made);
    }, onError);
    return () => URL.revokeObjectURL(made);
  }, [path]);
  return (
    <iframe title="PDF" src={address || undefined} style={{ border: 0, width: '100%', height }} />
  );
}
