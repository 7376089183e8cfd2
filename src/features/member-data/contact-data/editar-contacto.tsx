/*
 * Loads the member's contact data, shows them in the form and sends what he saves. The route's
 * back parameter matters twice: it is told to the access checks, and it decides where the screen
 * leads afterwards. Cancelling, going back and a successful save share the same way out.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import type { RouteName } from '@/core/route-types';
import type { CoverPerson } from '@/session/cover-person';
import { hasBankPlan } from '@/session/plan-access';
import { useAlertStore } from '@/shell/alert-store';
import { goTo, navigationRef } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useDrawnEvent } from '@/shell/screen/use-drawn-event';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { useRouteParams } from '@/shell/screen/with-params';
import { editarContactoAccess } from '../access';
import { type ContactFields, readContactData } from './contact-data';
import { ContactForm } from './contact-form';
import { updateContactData } from './contact-update';

/**
 * Moves to MisDatos and then throws, so a member of the bank's plan never gets as far as reading
 * contact data here.
 */
async function open() {
  if (!hasBankPlan()) return readContactData();
  goTo('MisDatos');
  throw new Refusal('notAccessBcoRepublica');
}

export interface ReturnParams {
  back?: RouteName;
  /** The parameters that the screen in `back` is opened with again. */
  [more: string]: unknown;
}

/** Also where payments and orders send a member whose mobile or mail is missing. */
export function EditarContacto() {
  const params = useRouteParams<'EditarContacto'>();
  const navigation = useNavigation();
  const contact = useScreenData({
    checks: editarContactoAccess(Boolean(params.back)),
    load: open,
    leave: () => navigationRef.navigate('Microfront'),
  });
  useDrawnEvent(FIREBASE_EVENTS.EDIT_DATA_CONTA, {
    description: 'Usuario entra a editar contacto',
  });

  // All of params goes back, not just the name: with back "InicioPago" and total 1200, InicioPago
  // is opened with both. Without back it is a plain step back.
  function backView() {
    // The way back from there must not lead here again.
    if (params.back) navigation.dispatch(StackActions.popTo(params.back, params));
    else navigationRef.goBack();
  }

  // A refused or failed update throws here, so the success alert and the way back are skipped.
  async function save(person: CoverPerson, fields: ContactFields) {
    await updateContactData(person, fields);
    useAlertStore.getState().showAlert({ messageId: 'actualizacionExito' });
    backView();
  }

  return (
    <DataScreen
      from={contact}
      subHeader={<ScreenTitle title="Información de contacto" />}
      isButtom
      onPress={backView}
    >
      {(found) => (
        <ContactForm
          contact={found}
          onCancel={backView}
          onSave={(fields) => save(found.person, fields)}
        />
      )}
    </DataScreen>
  );
}
