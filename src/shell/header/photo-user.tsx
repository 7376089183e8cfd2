import { useEffect } from 'react';
import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { Avatar } from '@/kit/avatar/avatar';
import { Control } from '@/kit/control/control';
import { TouchArea } from '@/kit/touch-area/touch-area';
import { usePhotoUserStore } from '../photo-user-store';

/** The portrait as it lies on the phone, until the member changes it. */
export function usePhotoUser(): string {
  useEffect(() => {
    getValueFromAsyncStorage<string>(GlobalData.StringConstants.KEY_FOTO_USER)
      .then((photo) => photo && usePhotoUserStore.getState().setPhoto(photo))
      .catch(() => {});
  }, []);
  return usePhotoUserStore((state) => state.photo);
}

export function PhotoUser({ onPress }: { onPress: () => void }) {
  const uri = usePhotoUser() || GlobalData.StringConstants.IMAGEN_PERFIL_DEFAULT;
  return (
    <Control aria-label="Tu perfil" onPress={onPress}>
      <TouchArea />
      <Avatar size="extraSmall" src={{ uri }} />
    </Control>
  );
}
