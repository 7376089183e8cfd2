import { useState } from 'react';
import { CargarArchivo } from '@/shell/file-picker/cargar-archivo';
import type { PickedFile } from '@/shell/file-picker/picked-file';
import { Permisos } from './permisos';

interface FilePickerProps {
  title: string;
  isOpen: boolean;
  /** The picker itself goes and comes back while the camera is open. */
  onToggle: (isOpen: boolean) => void;
  onPick: (file: PickedFile) => void;
  onFail: () => void;
  /** Offers to remove the photograph in place of the documents. */
  onRemove?: () => void;
}

/** Lets the member choose a file, and tells how to allow it when the phone refuses. */
export function FilePicker({ title, isOpen, onToggle, onPick, onFail, onRemove }: FilePickerProps) {
  const [isRefused, setRefused] = useState(false);

  function getError(failure: unknown) {
    onToggle(false);
    if (failure === 'permission') setRefused(true);
    else onFail();
  }

  return (
    <>
      <CargarArchivo
        visibleCargarArchivo={isOpen}
        title={title}
        getData={(file) => {
          onToggle(false);
          onPick(file);
        }}
        getError={getError}
        selectOpcionPhoto={onToggle}
        deleteImage={onRemove}
        dismiss={() => onToggle(false)}
      />
      <Permisos
        visiblePermisos={isRefused}
        title="PERMITIR A BRIMORA EL ACCESO A TUS FOTOS"
        dismiss={() => setRefused(false)}
      />
    </>
  );
}
