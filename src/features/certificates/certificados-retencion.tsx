import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Text } from '@/kit/text/text';
import { PickedField } from '@/shell/forms/picked-field';
import { ModalsData } from '@/shell/modals-data';
import { goTo, resetStackAndNavigate } from '@/shell/navigation';
import { useRadioList } from '@/shell/pickers/use-radio-list';
import { failingWith } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { CertificateCard } from './certificate-card';
import { downloadCertificate } from './certificate-download';
import { contractOf } from './certificate-request';
import { certificatesAccess, searchCertificates } from './certificate-search';
import type { CertificateContractRow } from './tax-certificates';
import { getYearsRetentionCertificate } from './tax-years';

const leave = () => resetStackAndNavigate('indexMyInsurance');

/** The certificates with which members declare what they paid to the company. */
export function CertificadosRetencion() {
  const opening = useScreenData({ checks: certificatesAccess(), leave });
  const [year, setYear] = useState('');
  const [isYearMissing, setYearMissing] = useState(false);
  const [rows, setRows] = useState<CertificateContractRow[]>([]);
  const openRadioList = useRadioList();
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

  async function find() {
    setYearMissing(!year);
    if (!year) return;
    setRows([]);
    setRows(
      await failingWith(
        () => ModalsData('Errors', 'errorService'),
        () => searchCertificates(year),
      ),
    );
  }

  async function open(row: CertificateContractRow) {
    if (row.hasException) goTo('SolicitarCertificado', { contratoSeleccionado: contractOf(row) });
    else await downloadCertificate(row);
  }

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
          <PickedField
            required
            label="Año"
            placeholder="Seleccione un año"
            value={year}
            errorText={isYearMissing && 'Campo requerido'}
            onPress={press(chooseYear)}
          />
          <Button text="BUSCAR" onPress={press(find)} />
          {rows.length > 0 && (
            // The member may have chosen another year in the field since he searched.
            <Text variant="h3" bold role="heading">
              {`Certificados del año ${rows[0].year}`}
            </Text>
          )}
          {rows.map((row) => (
            <CertificateCard
              key={`${row.numContrato} ${row.famUsr}`}
              row={row}
              onPress={press(() => open(row))}
            />
          ))}
        </View>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, padding: 20 } });
