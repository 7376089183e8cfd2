/*
 * Shows the agreement and the payment reference that the member needs to pay for his vouchers in
 * cash at a banking correspondent. Both come as route parameters and are only displayed; nothing
 * is requested or paid here. The header's action forgets the stored choice and resets the stack to
 * the vouchers' start, the final button goes to the same start by reloading its stack, and the
 * link passes the same parameters on to a web view.
 */
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Fact } from '@/kit/fact/fact';
import { Icon } from '@/kit/icon/icon';
import { Image } from '@/kit/image/image';
import { Text } from '@/kit/text/text';
import { Container } from '@/shell/container/container';
import { navigationRef, reloadHoldingStack, resetStackAndNavigate } from '@/shell/navigation';
import { forgetChoice } from '@/shell/payments/payment-entries';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { withParams } from '@/shell/screen/with-params';
import { ItemDetail } from '../item-detail';

/**
 * Whoever opens the screen passes both values, and the link hands the whole object on to
 * 'DetallesWebView', so a field added or renamed here reaches that route as well.
 */
export interface CashParams {
  convenio: string;
  /**
   * Kept as text, so leading zeros survive. It is shown large and selectable, for the member to
   * read out or copy.
   */
  numReferenciaPago: string;
}

/**
 * The header's action, the final button and the `withParams` wrapper share this route, so changing
 * it moves all three together.
 */
const HOME = 'InicioVales';

/** What the member says at the counter where he pays for his vouchers. */
function CounterNumbers(params: CashParams) {
  const texts = GlobalData.StringConstants;
  const { primaryColors, tonalitys } = useTheme().colors;

  // The choice kept under 'DatosPagadorPse' is forgotten before the stack is reset, so that no
  // screen opened by the reset can run ahead of it.
  function close() {
    forgetChoice('DatosPagadorPse');
    resetStackAndNavigate(HOME);
  }

  return (
    <Container
      subHeader={<PaymentTitle of="vouchers" at="result" title={texts.LABEL_TITLE_COMPRAR_VALES} />}
      isButtom
      onPress={close}
    >
      <View style={styles.content}>
        <View style={styles.heading}>
          <Icon
            type="solid"
            name="Circlecheck"
            width={64}
            height={64}
            fill={primaryColors.supplementary}
          />
          <Text
            variant="h3"
            bold
            align="center"
            role="heading"
            style={{ color: tonalitys.supplementary[700] }}
          >
            {texts.MSG_CORRESPONSAL_TITULO}
          </Text>
        </View>
        <Text>{texts.MSG_CORRESPONSAL_TEXT1_ALTERNO}</Text>
        <ItemDetail title="Convenio" value={params.convenio} />
        <Fact
          boldLabel
          label={texts.MSG_CORRESPONSAL_TEXT2}
          value={params.numReferenciaPago}
          variant="h1"
          bold
          selectable
        />
        <Text bold>{texts.MSG_CORRESPONSAL_TEXT4}</Text>
        <View style={styles.logos}>
          <Image
            source={require('@/assets/images/pagos/corresponsales.png')}
            alt="Corresponsales bancarios"
            style={styles.correspondents}
          />
          <Image
            source={require('@/assets/images/pagos/logo-supergiros-vertical.png')}
            alt="Supergiros"
            style={styles.supergiros}
          />
        </View>
        <Text>
          {texts.MSG_CORRESPONSAL_TEXT5}
          <Text bold>{texts.MSG_CORRESPONSAL_TEXT6}</Text>
          {texts.MSG_CORRESPONSAL_TEXT7}
        </Text>
        <Text
          role="link"
          decorationLine
          style={styles.link}
          onPress={() => navigationRef.navigate('DetallesWebView', params)}
        >
          {texts.MSG_CORRESPONSAL_TEXT8}
        </Text>
        <Button text="Finalizar" onPress={() => reloadHoldingStack(HOME)} />
      </View>
    </Container>
  );
}

/**
 * The reference is the parameter named to the wrapper; `convenio` travels beside it and is not
 * named here.
 */
export const DetallesCorresponsal = withParams<'DetallesCorresponsal'>(
  'numReferenciaPago',
  HOME,
  CounterNumbers,
);

/**
 * The logos take 120 + 16 + 180 = 316 in width, and the content's padding adds 40, so on a screen
 * narrower than 356 the second logo wraps below the first. The link has a minimum height and
 * padding to make its press area taller than its text, and `alignSelf` keeps that area from
 * spanning the whole row.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  heading: { alignItems: 'center', gap: 12 },
  logos: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  correspondents: { width: 120, height: 40 },
  supergiros: { width: 180, height: 54 },
  link: { alignSelf: 'flex-start', minHeight: 44, paddingVertical: 10 },
});
