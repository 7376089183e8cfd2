import { useEffect, useImperativeHandle, useRef } from 'react';
import { loadPicture, PICTURE_QUALITY } from './pictures';
import type { Access, CameraProps, Picture } from './types';

const openCamera = () =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });

const close = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop();
};

/** A browser without any camera has nothing to refuse: `Camera` then says that there is none. */
export async function requestCameraAccess(): Promise<Access> {
  try {
    close(await openCamera());
    return 'granted';
  } catch (error) {
    return (error as Error).name === 'NotAllowedError' ? 'denied' : 'granted';
  }
}

export const takeSystemPicture: ((facing: 'front' | 'back') => Promise<Picture | null>) | null =
  null;

function photograph(video: HTMLVideoElement): Promise<Picture> {
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const uri = canvas.toDataURL('image/jpeg', PICTURE_QUALITY);
  const { width, height } = canvas;
  return loadPicture({ uri, width, height, name: null, type: 'image/jpeg' });
}

export function Camera({ ref, onReady, onUnavailable }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({
    async takePicture() {
      if (!video.current) throw new Error('The camera is closed');
      return photograph(video.current);
    },
  }));
  useEffect(() => {
    const opened = openCamera();
    opened.then((stream) => {
      if (video.current) video.current.srcObject = stream;
    }, onUnavailable);
    return () => {
      opened.then(close, () => {});
    };
  }, []);
  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      onLoadedData={onReady}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
