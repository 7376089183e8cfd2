import { useState } from 'react';
import { IconButton } from '@/kit/icon-button/icon-button';
import { FilePicker } from '@/shell/file-picker/file-picker';
import { usePhotoUser } from '@/shell/header/photo-user';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { run } from '@/shell/screen/press';
import { Person } from './person';
import { enviarFoto, type NewPortrait, noPortrait } from './portrait-change';

/** Who the member is, and his portrait, which he can change or remove. */
export function Portrait({ name, kinship }: { name: string; kinship?: string }) {
  const photo = usePhotoUser();
  const [isChoosing, setChoosing] = useState(false);
  const send = (picture: NewPortrait) => run(() => enviarFoto(picture));

  function remove() {
    setChoosing(false);
    send(noPortrait());
  }

  return (
    <>
      <Person
        name={name}
        kinship={kinship}
        photo={photo}
        alt="Tu foto"
        icon={
          <IconButton
            aria-label="Cambiar tu foto"
            type="regular"
            name="Pen"
            onPress={() => setChoosing(true)}
          />
        }
      />
      <FilePicker
        title="Foto de perfil"
        isOpen={isChoosing}
        onToggle={setChoosing}
        onPick={send}
        onFail={() => LayoutActions.notifyModal(ModalFactories.envioIncidencia)}
        onRemove={remove}
      />
    </>
  );
}
