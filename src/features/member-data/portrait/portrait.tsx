import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Avatar } from '@/kit/avatar/avatar';
import { useTheme } from '@/kit/context/quorvane-context';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import type { IconSizes } from '@/kit/theme/theme';
import { CargarArchivo } from '@/shell/file-picker/cargar-archivo';
import { Permisos } from '@/shell/file-picker/permisos';
import { usePhotoUser } from '@/shell/header/photo-user';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { runTask } from '@/shell/screen/run-task';
import { enviarFoto, type NewPortrait, noPortrait } from './portrait-change';

interface PersonProps {
  name: string;
  kinship?: string;
  photo?: string;
  /** What the photograph shows, for who can't see it. */
  alt?: string;
  icon?: ReactElement<{ size?: IconSizes }>;
}

/** Whose data a screen shows. */
export function Person({ name, kinship, photo, alt = '', icon }: PersonProps) {
  const { main } = useTheme().colors.primaryColors;
  const uri = photo || GlobalData.StringConstants.IMAGEN_PERFIL_DEFAULT;
  return (
    <View style={styles.person}>
      <Avatar src={{ uri }} alt={alt} icon={icon} />
      <Text variant="h3" bold align="center" caseType="Title Case" style={{ color: main }}>
        {name}
      </Text>
      {kinship && <Text caseType="Title Case">{kinship}</Text>}
    </View>
  );
}

/** Who the member is, and his portrait, which he can change or remove. */
export function Portrait({ name, kinship }: Pick<PersonProps, 'name' | 'kinship'>) {
  const photo = usePhotoUser();
  const [opened, setOpened] = useState<'picker' | 'permissions'>();
  const close = () => setOpened(undefined);

  function send(picture: NewPortrait) {
    close();
    runTask(() => enviarFoto(picture));
  }

  function getError(failure: unknown) {
    if (failure === 'permission') return setOpened('permissions');
    close();
    LayoutActions.notifyModal(ModalFactories.envioIncidencia);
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
            onPress={() => setOpened('picker')}
          />
        }
      />
      <CargarArchivo
        visibleCargarArchivo={opened === 'picker'}
        title="Foto de perfil"
        getData={send}
        getError={getError}
        selectOpcionPhoto={(visible) => setOpened(visible ? 'picker' : undefined)}
        deleteImage={() => send(noPortrait())}
        dismiss={close}
      />
      <Permisos
        visiblePermisos={opened === 'permissions'}
        title="PERMITIR A BRIMORA EL ACCESO A TUS FOTOS"
        dismiss={close}
      />
    </>
  );
}

const styles = StyleSheet.create({ person: { alignItems: 'center', gap: 12 } });
