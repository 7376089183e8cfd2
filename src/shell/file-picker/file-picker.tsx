import { CargarArchivo } from './cargar-archivo';
import type { PickedFile } from './picked-file';

interface FilePickerProps {
  title: string;
  isOpen: boolean;
  /** The picker calls this, too: it hides while the camera is open, and comes back afterwards. */
  onToggle: (isOpen: boolean) => void;
  onPick: (file: PickedFile) => void;
  onFail: (failure: unknown) => void;
  /** Offers to remove the photograph in place of the documents. */
  onRemove?: () => void;
}

/** Lets the member choose a file. */
export function FilePicker({ title, isOpen, onToggle, onPick, onFail, onRemove }: FilePickerProps) {
  function getError(failure: unknown) {
    onToggle(false);
    // The picker itself tells how to allow the camera.
    if (failure !== 'permission') onFail(failure);
  }

  return (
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
  );
}
