import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Text } from '@/kit/text/text';
import { LayoutActions } from '@/shell/layout-actions';
import type { PropsModal } from '@/shell/notice-types';
import { withLineBreaks } from '@/shell/notices/info';
import { closes, makeNotice, staysOpen } from '@/shell/notices/make-notice';
import { marks } from '@/shell/notices/marks';
import { FormatBoldText } from '@/shell/rich-text';

const texts = () => GlobalData.StringConstants;

/** The insurer names the countries in one sentence. */
export function formatearLista(countries = ''): string[] {
  return countries
    .replace(/\s+y\s+(?=[A-Z])/g, ', ')
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean)
    .sort((one, other) => one.localeCompare(other, 'es'))
    .map((name) => `. ${name}`);
}

function RestrictedCountries({ countries }: { countries?: string }) {
  return (
    <View style={styles.text}>
      <FormatBoldText text={withLineBreaks(texts().NEW_MSG_SEGURO_PAISES_FUERA_COBERTURA)} />
      {formatearLista(countries).map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </View>
  );
}

const NUMBER_FOLLOWS = 'Recibirás el número de confirmación en tu correo electrónico registrado.';

function Confirmation({ voucher }: { voucher: string }) {
  const text = withLineBreaks(texts().NEW_MSG_SEGURO_ACTIVACION_EXITOSO);
  const aboutNumber = /^.*\{1\}.*$/m;
  return (
    <View style={styles.text}>
      <FormatBoldText
        text={
          voucher ? text.replace('{1}', () => voucher) : text.replace(aboutNumber, NUMBER_FOLLOWS)
        }
      />
    </View>
  );
}

interface Activated {
  /** Empty while the insurer doesn't tell it. */
  voucher: string;
  countries?: string;
  /** Runs when the member has read everything. */
  onDone: () => void;
}

/** The confirmation, and after it where the insurance doesn't hold. */
export function activated({ voucher, countries, onDone }: Activated): PropsModal {
  const restrictions = () => ({
    ...makeNotice(
      'MSG_TITLE_PAISES_FUERA_COBERTURA',
      <RestrictedCountries countries={countries} />,
      [closes('Aceptar')],
      marks.information,
    ),
    onPressAction: onDone,
  });
  return {
    ...makeNotice(
      'MSG_TRANSACTION_SUCCESS_TITLE_ACTIVATE_INSURANCE',
      <Confirmation voucher={voucher} />,
      [staysOpen('Aceptar')],
      marks.secured,
    ),
    onPressAction: () => LayoutActions.notifyModal(restrictions),
  };
}

export const alreadyActivated = () =>
  makeNotice(
    'MSG_TITLE_INVALID_ACTIVATION',
    'MSG_BODY_INVALID_ACTIVATION',
    [closes('Aceptar')],
    marks.warning,
  );

const styles = StyleSheet.create({ text: { gap: 8, marginBottom: 24 } });
