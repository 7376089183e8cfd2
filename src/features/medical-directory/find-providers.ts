import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { memberDocument } from '@/session/signed-in-person';
import { ModalFactories } from '@/shell/modal-factories';
import { goTo } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { consultarDirectorioPersonalizado, type DirectorySearch } from './directory-service';
import { ordenarPrestadores } from './providers';

export async function findProviders(search: DirectorySearch): Promise<void> {
  const { codigoRespuesta, prestadores } = await consultarDirectorioPersonalizado(search);
  if (codigoRespuesta !== 0 && codigoRespuesta !== 1) {
    throw new Error('The directory gave no answer');
  }
  if (codigoRespuesta === 1 || prestadores.length === 0) {
    throw new Refusal(ModalFactories.noResultForSearch());
  }

  const { documentType, documentNumber } = await memberDocument();
  reportFirebaseEvent(FIREBASE_EVENTS.CONSULT_MEDICAL_DIRECTORY, {
    descripcion: 'El usuario consultó el directorio médico',
    usuario: documentType + documentNumber,
    ...search,
  });
  goTo('listadoPrestadoresServicios', { prestadores: ordenarPrestadores(prestadores) });
}
