import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { useTheme } from '@/kit/context/quorvane-context';
import { Control } from '@/kit/control/control';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Modal } from '@/kit/modal/modal';
import { Text } from '@/kit/text/text';
import { useWindowTitle } from '@/kit/window/window-title';
import { requestCameraAccess, takeSystemPicture } from '@/platform/camera';
import { pickDocument, pickPicture } from '@/platform/pickers';
import { type CapturedPhoto, useCameraStore } from './camera-store';
import { Permisos } from './permisos';
import { type PickedFile, toPickedFile } from './picked-file';

/** The same picture format goes by two names. */
const DOCUMENT_TYPES = [
  'image/jpeg',
  'image/gif',
  'image/tiff',
  'image/png',
  'image/bmp',
  'image/x-ms-bmp',
  'application/pdf',
];

const HAND_OVER_MS = 100;

export interface CargarArchivoProps {
  visibleCargarArchivo: boolean;
  title?: string;
  getData: (file: PickedFile) => void;
  /** "permission", "errorMaxSize", "Foto inválida o cancelada", or the failure itself. */
  getError: (failure: unknown) => void;
  dismiss: (visible?: boolean, loading?: boolean, permissions?: boolean) => void;
  /** For the member's portrait: offers to remove it in place of the documents. */
  deleteImage?: () => void;
  /** Hide and show the picker around the camera. With both given, only the second is called. */
  selectOpcionPhoto?: (visible: boolean) => void;
  selectOpcionPhotoUser?: (visible: boolean) => void;
}

/** Lets the member choose or photograph one file. The screen opens and closes it. */
export function CargarArchivo(props: CargarArchivoProps) {
  const { title = 'Cargar Archivo', getData, getError, dismiss, deleteImage } = props;
  const { primaryColors } = useTheme().colors;
  const [isCameraBlocked, setCameraBlocked] = useState(false);
  const show = props.selectOpcionPhotoUser ?? props.selectOpcionPhoto;

  const handOver = (file: PickedFile) => setTimeout(() => getData(file), HAND_OVER_MS);

  function receive({ fileName, fileSize, ...photo }: CapturedPhoto) {
    if (!photo.base64) return getError('Foto inválida o cancelada');
    show?.(true);
    handOver(toPickedFile({ ...photo, name: fileName, size: fileSize }));
  }

  async function takePhoto() {
    if (!takeSystemPicture) show?.(false);
    const access = await requestCameraAccess();
    if (access !== 'granted') {
      setCameraBlocked(access === 'blocked');
      return getError('permission');
    }
    if (!takeSystemPicture) return useCameraStore.getState().showCamera(receive);
    const picture = await takeSystemPicture(deleteImage ? 'front' : 'back');
    if (picture) handOver(toPickedFile(picture));
  }

  async function importPicture() {
    const picture = await pickPicture();
    if (picture) handOver(toPickedFile(picture));
  }

  async function importDocument() {
    const mostBytes = Number(GlobalData.StringConstants.MAX_SIZE_FILE);
    const document = await pickDocument(DOCUMENT_TYPES, mostBytes);
    if (!document) return dismiss();
    if (document.size > mostBytes) return getError('errorMaxSize');
    if (!document.base64) throw new Error('El documento no se puede leer');
    getData(toPickedFile({ ...document, name: document.name.replace(/\s/g, '') }));
  }

  const option = (icon: RegularIcons, text: string, choose: () => unknown) => (
    <Control
      key={text}
      style={styles.option}
      onPress={async () => {
        try {
          await choose();
        } catch (error) {
          getError(error);
        }
      }}
    >
      <Icon type="regular" name={icon} width={24} height={24} fill={primaryColors.main} />
      <Text style={styles.text}>{text}</Text>
    </Control>
  );

  return (
    <>
      <Modal
        open={props.visibleCargarArchivo}
        closeLabel="Cerrar"
        onRequestClose={() => dismiss(false, false, false)}
      >
        <Title>{title}</Title>
        {!deleteImage && option('Fileimport', 'Importar desde mis documentos', importDocument)}
        {option('Fileimport', 'Importar desde mi galería', importPicture)}
        {option('Camera', 'Tomar fotografía', takePhoto)}
        {deleteImage && option('Trash', 'Eliminar fotografía', deleteImage)}
      </Modal>
      <Permisos
        visiblePermisos={isCameraBlocked}
        title="PERMITIR A BRIMORA EL ACCESO A TUS FOTOS"
        dismiss={() => setCameraBlocked(false)}
      />
    </>
  );
}

/** Read first, though the way out comes before it. */
function Title({ children }: { children: string }) {
  const { main } = useTheme().colors.primaryColors;
  const heading = useWindowTitle();
  return (
    <Text {...heading} variant="h1" bold role="heading" style={{ color: main }}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingVertical: 6,
  },
  text: { flex: 1 },
});
