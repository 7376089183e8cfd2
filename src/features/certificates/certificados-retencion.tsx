import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { MODULES_ACCESS } from '@/core/constants/access-table';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import { isUserBeneficiaryOfContract } from '@/session/access-by-day';
import { ObserverContracts } from '@/session/observer-contracts';
import { accessManager } from '@/session/server-access';
import { signedInDocument, storedPerson } from '@/session/signed-in-person';
import { ModalFactories } from '@/shell/modal-factories';
import { ModalsData } from '@/shell/modals-data';
import { goTo, resetStackAndNavigate } from '@/shell/navigation';
import { openRadioList } from '@/shell/pickers/open-radio-list';
import { type AccessCheck, failingWith, Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { runTask } from '@/shell/screen/run-task';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { CertificateCard } from './certificate-card';
import { downloadCertificate } from './certificate-download';
import { type CertificateContractRow, consultarContratosCertificados } from './tax-certificates';
import { getYearsRetentionCertificate } from './tax-years';

/** Who paid has a certificate, also for a contract that is over by now. */
function mayHaveCertificates(): boolean {
  const { idRol, codTipoContrato, idStateContract } = ObserverContracts.contractSelected;
  return MODULES_ACCESS.CERTIFICADOS[idRol][codTipoContrato][idStateContract];
}

const access = (): AccessCheck[] => [
  [() => accessManager(GlobalData.StringConstants.MODULE_CERTIFICACION_RETENCION), 'notAccess'],
  [isUserBeneficiaryOfContract, 'notAccessBeneficiario'],
  [mayHaveCertificates, 'notAccess'],
];

const leave = () => resetStackAndNavigate('indexMyInsurance');

async function search(year: string): Promise<CertificateContractRow[]> {
  const member = await signedInDocument();
  reportFirebaseEvent(FIREBASE_EVENTS.SEARCH_RETENTION_CERTIFICATES, {
    descripcion: 'Búsqueda de certificados iniciada',
    document_type: member.tipoIdentificacion,
    document_number: member.numIdentificacion,
    anio: year,
  });
  const rows = await consultarContratosCertificados(member, year);
  if (rows.length === 0) throw new Refusal(ModalFactories.certificadoTributario());
  return rows;
}

/** The certificates with which members declare what they paid to the company. */
export function CertificadosRetencion() {
  const opening = useScreenData({ checks: access(), leave });
  const [year, setYear] = useState('');
  const [isYearMissing, setYearMissing] = useState(false);
  const [rows, setRows] = useState<CertificateContractRow[]>([]);
  const texts = GlobalData.StringConstants;

  const chooseYear = () =>
    openRadioList({
      header: texts.MSG_CERTIFICADO_TRIBUTARIO_SELECCIONA_ANIO,
      items: getYearsRetentionCertificate(),
      label: 'label',
      value: 'value',
      nameButton: 'Aplicar',
      onSelect: ({ value }) => {
        setYear(value);
        setYearMissing(false);
      },
    });

  function find() {
    setYearMissing(!year);
    if (!year) return;
    runTask(async () => {
      setRows([]);
      setRows(
        await failingWith(
          () => ModalsData('Errors', 'errorService'),
          () => search(year),
        ),
      );
    });
  }

  const open = (row: CertificateContractRow) =>
    runTask(async () => {
      if (!row.hasException) return downloadCertificate(row, year);
      const { numContrato, planName: tipoContrato } = row;
      goTo('SolicitarCertificado', {
        persona: await storedPerson(),
        contratoSeleccionado: { numContrato, tipoContrato },
      });
    });

  return (
    <DataScreen
      from={opening}
      subHeader={
        <ScreenTitle
          title={texts.TITLE_CERTIFICADO_TRIBUTARIO}
          text={texts.SUBTITLE_CERTIFICADO_TRIBUTARIO}
        />
      }
      isButtom
      onPress={leave}
    >
      {() => (
        <View style={styles.content}>
          <Text>
            Los certificados anteriores al año 2014 pueden ser solicitados en nuestra red de
            oficinas
          </Text>
          <Input
            variant="outlined"
            required
            editable={false}
            label="Año"
            placeholder="Seleccione un año"
            value={year}
            errorText={isYearMissing && 'Campo requerido'}
            endIcon={<Icon type="regular" name="ChevronDown" width={16} height={16} />}
            onPressContainer={chooseYear}
          />
          <Button text="BUSCAR" onPress={find} />
          {rows.map((row) => (
            <CertificateCard
              key={`${row.numContrato} ${row.holderFamily?.numberFamily}`}
              row={row}
              onPress={() => open(row)}
            />
          ))}
        </View>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, padding: 20 } });
