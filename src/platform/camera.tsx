import { Camera as CameraAccess, CameraView } from 'expo-camera';
import { CameraType, launchCameraAsync } from 'expo-image-picker';
import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { toAccess } from './permission';
import { onceGone, pictureOf } from './pickers';
import { loadPicture, PICTURE_QUALITY } from './pictures';
import type { CameraProps, Picture } from './types';

/** Shows the system's question if it may still be asked. */
export const requestCameraAccess = async () =>
  toAccess(await CameraAccess.requestCameraPermissionsAsync());

/** The system's own camera, to be used in place of `Camera` where there is one. */
export const takeSystemPicture =
  Platform.OS === 'ios'
    ? async (facing: 'front' | 'back'): Promise<Picture | null> =>
        pictureOf(
          await onceGone(
            launchCameraAsync({ quality: PICTURE_QUALITY, cameraType: CameraType[facing] }),
          ),
        )
    : null;

/** The picture that the camera at the device's back sees. It fills what it stands in. */
export function Camera({ ref, onReady, onUnavailable }: CameraProps) {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    async takePicture() {
      if (!camera.current) throw new Error('The camera is closed');
      const { uri, width, height } = await camera.current.takePictureAsync({
        quality: PICTURE_QUALITY,
      });
      return loadPicture({ uri, width, height, name: null, type: 'image/jpeg' });
    },
  }));
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing="back"
      onCameraReady={onReady}
      onMountError={onUnavailable}
    />
  );
}
