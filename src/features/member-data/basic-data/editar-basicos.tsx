/*
 * Shows the basic-data form for the member himself or for a person picked from a list, as the
 * route's parameters decide. What useBasicData loads goes through DataScreen to BasicForm, and the
 * form hands its changes and documents back to save. After a successful request an alert tells the
 * member that the documents will be looked at, and the screen gives way to the one it came from.
 * The contract, the title and the portrait follow from the same parameters.
 */
import { StyleSheet, View } from 'react-native';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import type { CoverPerson } from '@/session/cover-person';
import { hasBankPlan } from '@/session/plan-access';
import { useAlertStore } from '@/shell/alert-store';
import type { PickedFile } from '@/shell/file-picker/picked-file';
import { goToMenuRoute, navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { ordering } from '@/shell/screen/order';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useDrawnEvent } from '@/shell/screen/use-drawn-event';
import { useRouteParams } from '@/shell/screen/with-params';
import { useCurrentContract } from '@/shell/use-current-contract';
import type { ListedPerson } from '../listed-person';
import { Portrait } from '../portrait/portrait';
import { Relative } from '../portrait/relative';
import type { BasicFields } from './basic-data';
import { BasicForm } from './basic-form';
import { fileChanges } from './change-request';
import { useScrollPlace } from './scroll-place';
import { useBasicData } from './use-basic-data';

export interface BasicDataParams {
  back?: string;
  /** The screen that lists the contract's people; the one to show comes in `params`. */
  backView?: string;
  params?: ListedPerson;
  /** The listing screen's own parameters, with the contract that it shows. */
  datos?: { contratoNumber?: string };
}

/** When the member sends the same again, we look for what has arrived, to send only the rest. */
const SAME_AGAIN = {
  text: 'Para terminar tu solicitud de cambio de datos básicos, envía de nuevo los mismos cambios con los mismos documentos.',
};

/**
 * Missing and empty parts are dropped before joining, so "ANA", "", "RUIZ" and null give "ANA
 * RUIZ", without double spaces.
 */
const fullName = ({ primerNombre, segundoNombre, primerApellido, segundoApellido }: BasicFields) =>
  [primerNombre, segundoNombre, primerApellido, segundoApellido].filter(Boolean).join(' ');

/** Asks for a change of what only a document can prove. */
export function EditarBasicos() {
  const { back, backView, params, datos } = useRouteParams<'EditarBasicos'>();
  // A person in params counts only together with backView. Without it the form is about the
  // member, whatever params holds.
  const listed = backView ? params : undefined;
  const data = useBasicData(listed);
  const scroll = useScrollPlace();
  useDrawnEvent(FIREBASE_EVENTS.EDIT_BASIC_DATA);
  const { numContrato } = useCurrentContract();
  // The listing's contract goes before the current one, so the title matches the list that the
  // member came from.
  const contract = datos?.contratoNumber ?? numContrato;

  // An explicit back wins over the listing, and MisDatos is the last resort. Passing datos along
  // gives the listing its own parameters again.
  const leave = () => goToMenuRoute(back ?? backView ?? 'MisDatos', { datos });

  async function save(person: CoverPerson, fields: BasicFields, files: readonly PickedFile[]) {
    // The wait matters: if the request fails, neither the alert nor leave is reached.
    await ordering(SAME_AGAIN, () => fileChanges(person, fields, files));
    useAlertStore.getState().showAlert({
      title: 'Solicitud enviada',
      message:
        'Revisaremos los documentos que adjuntaste antes de cambiar los datos. Puedes ver el estado de la solicitud en Ver histórico.',
    });
    leave();
  }

  // scroll.frame must be on the DataScreen: it supplies the view and the offset that keep and
  // comeBack work with when the picker opens and closes.
  return (
    <DataScreen
      from={data}
      {...scroll.frame}
      subHeader={
        listed ? (
          <ScreenTitle title="Brimora integral" text={`Contrato No ${contract}`} />
        ) : (
          <ScreenTitle title="Información básica" />
        )
      }
      isButtom
      onPress={navigationRef.goBack}
    >
      {({ person, fields, isOwn }) => {
        // Without a listed person the kinship is undefined, but then no portrait is drawn either.
        const shown = { name: fullName(fields), kinship: listed?.relationship };
        return (
          <View style={styles.content}>
            {listed && (isOwn ? <Portrait {...shown} /> : <Relative {...shown} person={listed} />)}
            <BasicForm
              initial={fields}
              isReadOnly={hasBankPlan()}
              onCancel={leave}
              onSave={(changed, files) => save(person, changed, files)}
              onPicking={(isOpen) => (isOpen ? scroll.keep() : scroll.comeBack())}
            />
          </View>
        );
      }}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, padding: 20 } });
