import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { CheckboxGroup } from '@/kit/checkbox/checkbox-group';
import { Text } from '@/kit/text/text';
import type { ContractBeneficiary } from '@/session/records';
import { memberDocument } from '@/session/signed-in-person';
import { useFileStore } from '@/shell/files/file-store';
import { PersonCard } from '@/shell/lists/person-card';
import { usePortraits } from '@/shell/lists/use-portraits';
import { ModalFactories } from '@/shell/modal-factories';
import { goTo, goToHome } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { certificateAccess } from './access';
import { LANGUAGES, makeCertificates } from './certificate-files';
import { keyOf, readTravellers } from './travellers';
import { useChosen } from './use-chosen';

/** Proof of the travel insurance that comes with the contract, for embassies and borders. */
export function CertificateTravelInsurance() {
  const travellers = useScreenData({
    checks: certificateAccess(),
    load: readTravellers,
    leave: goToHome,
  });
  const { TITLE_CERTIFICADO_SEGURO_VIAJE, SUBTITLE_CERTIFICADO_SEGURO_VIAJE } =
    GlobalData.StringConstants;
  return (
    <DataScreen
      from={travellers}
      empty={null}
      subHeader={
        <ScreenTitle
          title={TITLE_CERTIFICADO_SEGURO_VIAJE}
          text={SUBTITLE_CERTIFICADO_SEGURO_VIAJE}
        />
      }
      isButtom
      onPress={() => goTo('indexMyInsurance')}
    >
      {(people) => <CertificateForm people={people} />}
    </DataScreen>
  );
}

const SPANISH_ONLY: string[] = [LANGUAGES[0]];

function CertificateForm({ people }: { people: readonly ContractBeneficiary[] }) {
  const shown = usePortraits(people);
  const { chosen, isChosen, toggle, clear } = useChosen(people);
  const [ticked, setTicked] = useState<string[] | undefined>(SPANISH_ONLY);
  const languages = LANGUAGES.filter((language) => ticked?.includes(language));

  async function generate() {
    if (chosen.length === 0) {
      throw new Refusal(ModalFactories.selectAtLeastOneUserInsuranceTravel());
    }
    if (languages.length === 0) throw new Refusal(ModalFactories.selectLanguageCertificate());
    const files = await makeCertificates(chosen, languages);
    const { documentType, documentNumber } = await memberDocument();
    reportFirebaseEvent(FIREBASE_EVENTS.SUCCESS_TRAVEL_CERTIFICATES, {
      description: 'Certificados generados exitosamente',
      document_type: documentType,
      document_number: documentNumber,
    });
    clear();
    setTicked(SPANISH_ONLY);
    await useFileStore.getState().saveAndPreviewFiles(files);
  }

  return (
    <View style={styles.form}>
      <Text>
        Recuerda, el seguro de viaje incluye gastos por emergencia médica fuera del país y
        asistencia internacional.
      </Text>
      <Text variant="h4" bold role="heading">
        Selecciona las personas que van a viajar:
      </Text>
      {people.length === 0 ? (
        <Text align="center">Sin datos</Text>
      ) : (
        <>
          {shown.map((person) => (
            <PersonCard
              key={keyOf(person)}
              person={person}
              withCheckBox
              checked={isChosen(person)}
              onPressCheckbox={() => toggle(person)}
            />
          ))}
          <Text>
            Selecciona el <Text bold>idioma</Text> del certificado
          </Text>
          <CheckboxGroup value={ticked} onChange={setTicked}>
            <Checkbox label="Español" value={LANGUAGES[0]} />
            <Checkbox label="Inglés" value={LANGUAGES[1]} />
          </CheckboxGroup>
          <Button text="Generar" onPress={press(generate)} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16, padding: 20 } });
