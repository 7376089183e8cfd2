import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Control } from '@/kit/control/control';
import { Icon } from '@/kit/icon/icon';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';
import { Window } from '@/kit/window/window';
import { Camera } from '@/platform/camera';
import type { CameraHandle, Picture } from '@/platform/types';
import { useCameraStore } from './camera-store';

/** Over everything, the picker that asked for a photograph included. */
export function PersonalyCamera() {
  const isVisible = useCameraStore((state) => state.isVisible);
  const hideCamera = useCameraStore((state) => state.hideCamera);
  return (
    <Window aria-label="Cámara" visible={isVisible} onRequestClose={hideCamera}>
      <Viewfinder />
    </Window>
  );
}

/** A photograph that comes after the camera was closed reaches no screen. */
function capture({ base64, size, uri }: Picture): void {
  const { onCapture, setPhotoUri } = useCameraStore.getState();
  const id = `photo_${Date.now()}.jpg`;
  setPhotoUri(uri);
  onCapture?.({
    base64,
    id,
    uri,
    fileName: id,
    fileSize: size,
    fileSizeFormat: size,
    type: 'image/jpeg',
  });
}

function Viewfinder() {
  const { top, bottom } = useSafeAreaInsets();
  const camera = useRef<CameraHandle>(null);
  const [state, setState] = useState<'opening' | 'ready' | 'missing'>('opening');

  async function takePhoto() {
    setState('opening');
    try {
      const picture = await camera.current?.takePicture();
      if (picture) capture(picture);
    } catch {
      // The camera closes, and the member may try again.
    } finally {
      useCameraStore.getState().hideCamera();
    }
  }

  return (
    <View style={styles.screen}>
      {state === 'missing' ? (
        <Text style={styles.white}>No se encontró la cámara</Text>
      ) : (
        <Camera
          ref={camera}
          onReady={() => setState('ready')}
          onUnavailable={() => setState('missing')}
        />
      )}
      <Control
        aria-label="Volver"
        onPress={useCameraStore.getState().hideCamera}
        style={[styles.back, styles.dimmed, { top: top + 13 }]}
      >
        <Icon type="regular" name="Chevronleft" width={30} height={30} fill={roles.onColour} />
      </Control>
      {state !== 'missing' && (
        <View style={[styles.shutter, { bottom: bottom + 20 }]}>
          <IconButton
            aria-label="Tomar fotografía"
            type="regular"
            name="Camera"
            variant="outlined"
            bgColor="neutral"
            disabled={state !== 'ready'}
            style={styles.dimmed}
            onPress={takePhoto}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000' },
  white: { color: roles.onColour },
  back: {
    position: 'absolute',
    left: 13,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dimmed: { backgroundColor: '#00000066' },
  shutter: { position: 'absolute' },
});
