import { Camera as CameraAccess, CameraView } from 'expo-camera';
import { CameraType, launchCameraAsync } from 'expo-image-picker';
import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { onceGone, pictureOf } from './pickers';
import { loadPicture, PICTURE_QUALITY } from './pictures';
import type { CameraProps, Picture } from './types';

export const requestCameraAccess = async (): Promise<boolean> =>
  (await CameraAccess.requestCameraPermissionsAsync()).granted;

/** The system's own camera, to be used in place of `Camera` where there is one. */
export const takeSystemPicture =
  Platform.OS === 'ios'
    ? async (): Promise<Picture | null> =>
        pictureOf(
          await onceGone(
            launchCameraAsync({ quality: PICTURE_QUALITY, cameraType: CameraType.front }),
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
