/*
 * Takes the member through the first part of an authorisation request: its type, the service,
 * where he was attended, the town and the papers. The chosen type and service decide which inputs
 * are shown and which are checked. The text fields live in useFields, while the papers and the
 * choices have their own state. Continuing is possible once at least one slot holds a file; the
 * checked values then leave as one draft through onContinue.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { Button } from '@/kit/button/button';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { Text } from '@/kit/text/text';
import { ErrorText } from '@/kit/text-input/error-text';
import { Input } from '@/kit/text-input/text-input';
import { ObserverContracts } from '@/session/observer-contracts';
import { PickedField } from '@/shell/forms/picked-field';
import { byRules, ofName, useFields } from '@/shell/forms/use-fields';
import { usePhotoUser } from '@/shell/header/photo-user';
import { CardUser } from '@/shell/lists/card-user';
import { useRadioList } from '@/shell/pickers/use-radio-list';
import { patientName, type UserSel } from '../patient';
import { AttachmentPanel } from './attachment-panel';
import { type Attachments, attachmentsIn, SLOTS } from './attachments';
import type { AuthorizationRequestDraft, AutorizationType } from './request-draft';
import type { RequestOptions } from './request-options';
import { needsAuthorization, ServiceQuestion } from './service-question';

interface RequestFormProps {
  options: RequestOptions;
  /** The member isn't asked which service he needs. This may become known while the form is open. */
  isDirect: boolean;
  patient: UserSel;
  /**
   * Only the starting value of the type; a later change of this prop doesn't move the radio
   * buttons.
   */
  initialType: AutorizationType;
  /** What the member had said before. */
  saved: Partial<AuthorizationRequestDraft>;
  onContinue: (draft: AuthorizationRequestDraft) => void;
}

/**
 * Rules for every field, whichever type is chosen. Whether a field can hold the member back
 * depends on the two lists below.
 */
const CHECKS = {
  medicoA: ofName(byRules({ required: true })),
  medicoB: ofName(byRules({})),
  direccion: byRules({ required: true, maxlength: 120 }),
  ciudad: byRules({ required: true }),
};

/**
 * medicoB is in neither list because it is optional, and direccion counts only where its input is
 * shown.
 */
const FOR_SERVICES = ['medicoA', 'ciudad'] as const;
const FOR_MEDICINES = ['medicoA', 'direccion', 'ciudad'] as const;

export function RequestForm({ options, isDirect, patient, saved, ...props }: RequestFormProps) {
  // The state starts from what was saved, so a member who comes back finds his answers. The
  // service is not part of the draft and has to be chosen again.
  const [autorizationType, setType] = useState(props.initialType);
  const [service, setService] = useState('');
  // Becomes true when the member continues in spite of the notice, and is not reset: choosing
  // another service afterwards leaves the fields open.
  const [isInsisting, setInsisting] = useState(false);
  const [attachments, setAttachments] = useState<Attachments>(() => attachmentsIn(saved));
  const { medicoA = '', medicoB = '', ciudad = '', direccion = '' } = saved;
  const fields = useFields({ medicoA, medicoB, ciudad, direccion }, CHECKS);
  const photo = usePhotoUser();

  const isForMedicines = autorizationType === 'medicamentos';
  // Worked out on each render, so the question disappears as soon as isDirect turns true, even if
  // a service has been chosen.
  const asksService = !isForMedicines && !isDirect;
  const needed = isForMedicines ? FOR_MEDICINES : FOR_SERVICES;
  // Medicines and direct plans open the fields at once. Otherwise it depends on the service: with
  // none chosen they stay closed, "Otros servicios" opens them, and "Ecografías" opens them only
  // after the member insists.
  const isOpen = !asksService || needsAuthorization(service) || isInsisting;

  // The address input goes away with this change, so its field is cleared in the hook. Going to
  // medicines clears nothing; continueRequest leaves medicoB out instead.
  function chooseServices() {
    setType('servicios');
    fields.clear('direccion');
  }

  const openRadioList = useRadioList();
  const chooseTown = () =>
    openRadioList({
      header: 'Selecciona la ciudad',
      headerSubtitle: 'Elige la ciudad donde quieres ser atendido',
      items: options.towns,
      label: 'TownName',
      value: 'TownCode',
      nameButton: 'Aplicar',
      // The field takes the name of the town, not its code, and it is this name that travels in
      // the draft.
      onSelect: ({ TownName }) => {
        fields.change('ciudad', TownName);
        // A provider's page in the medical directory names the town that was chosen last, here or there.
        const { KEY_NAME_CIUDAD } = GlobalData.StringConstants;
        // Not awaited, and a failure is swallowed: the form already has its town, and the request
        // doesn't depend on the stored copy.
        setValueFromAsyncStorage(KEY_NAME_CIUDAD, TownName).catch(() => {});
      },
    });

  function continueRequest() {
    // Checks only the fields of the present type, so a missing address can't block a request for
    // services.
    if (!fields.areRight(needed)) return;
    reportFirebaseEvent(FIREBASE_EVENTS.REQUEST_DATA_BASIC_REQUEST_AUTORIZATION);
    // The order matters: medicoB and direccion come after the spread of the values and override
    // them. A provider typed under services is therefore sent as an empty text for medicines. The
    // contract is the one selected at the moment of pressing.
    props.onContinue({
      ...fields.values,
      ...attachments,
      // The member may have filled in a field that a change of type has hidden since.
      medicoB: isForMedicines ? '' : fields.values.medicoB,
      direccion: isForMedicines ? fields.values.direccion : '',
      autorizationType,
      infoUser: patient,
      contrato_seleccionado: ObserverContracts.contractSelected,
    });
  }

  return (
    <View style={styles.form}>
      <CardUser
        photoUser={{ uri: patient.userProfile ?? photo }}
        NameUser={patientName(patient)}
        typoDocument={patient.documentType}
        numDocument={patient.documentNumber}
        typeBeneficiario={patient.userRelation}
      />
      <Text>{GlobalData.StringConstants.MSG_SELECCIONA_TIPO_AUTORIZACION}</Text>
      <View>
        <RadioGroup value={autorizationType}>
          <Radio label="Servicios" value="servicios" onPress={chooseServices} />
          <Radio
            label="Medicamentos"
            value="medicamentos"
            onPress={() => setType('medicamentos')}
          />
        </RadioGroup>
      </View>
      {asksService && (
        <ServiceQuestion
          service={service}
          services={options.services}
          onSelect={setService}
          onContinue={() => setInsisting(true)}
        />
      )}
      {isOpen && (
        <>
          <Input
            {...fields.typed('medicoA', isForMedicines ? 'direccion' : 'medicoB')}
            required
            label="¿Dónde fuiste atendido?"
            placeholder="Ingresa el prestador o institución"
          />
          {!isForMedicines && (
            <Input
              {...fields.typed('medicoB')}
              label="¿Dónde deseas ser atendido?"
              placeholder="Ingresa el médico o institución"
            />
          )}
          <PickedField
            {...fields.picked('ciudad')}
            required
            label="¿En que ciudad se prestará el servicio?"
            placeholder="Ingresa la ciudad"
            onPress={chooseTown}
          />
          {isForMedicines && (
            <Input
              {...fields.typed('direccion')}
              required
              label="Dirección"
              autoComplete="street-address"
              placeholder="Ingresa tu Dirección de correspondencia"
            />
          )}
          <AttachmentPanel
            attachments={attachments}
            owner={`${patientName(patient)}_${patient.documentNumber}`}
            onChange={setAttachments}
          />
          {fields.hasErrors(needed) && (
            <ErrorText align="center">Revisa los campos marcados.</ErrorText>
          )}
          <Button
            text="CONTINUAR"
            disabled={!SLOTS.some((slot) => attachments[slot])}
            onPress={continueRequest}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, paddingHorizontal: 20, paddingVertical: 24 },
});
