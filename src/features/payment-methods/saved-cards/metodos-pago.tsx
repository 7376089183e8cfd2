import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Divider } from '@/kit/divider/divider';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { RadioContext } from '@/kit/radio/radio-group';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';
import { navigationRef, resetStackAndNavigate } from '@/shell/navigation';
import { withLineBreaks } from '@/shell/notices/info';
import { FormatBoldText } from '@/shell/rich-text';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { metodosPagoAccess } from '../access';
import { firstAccess, reachableMember } from '../reachable-member';
import { consultarTarjetas } from '../read-cards';
import { addCard } from './card-actions';
import { CardBlock } from './card-block';
import { isPrincipal } from './card-changes';
import {
  type CardsAndPlans,
  esUsuarioTitularEnAlgunContrato,
  puedeVerSeccionPagoAutomatico,
} from './card-rules';
import { readPlans } from './plans';

const HOME = 'InicioMisDatos';

async function open(): Promise<CardsAndPlans> {
  await reachableMember(({ mail, celular }) => mail !== '' && celular !== '', firstAccess(HOME));
  const [cards, plans] = await Promise.all([consultarTarjetas(), readPlans()]);
  return { cards, plans };
}

/** The member's saved cards, and the plans that they pay by themselves. */
export function MetodosPago() {
  const saved = useScreenData({
    checks: metodosPagoAccess,
    read: open,
    leave: () => resetStackAndNavigate(HOME),
  });
  const texts = GlobalData.StringConstants;
  return (
    <DataScreen
      from={saved}
      empty={texts.MSG_FIRST_ACCESS_BODY_UPDATE}
      subHeader={
        <ScreenTitle title={texts.MSG_TITLE_METODOS_PAGO}>
          <FormatBoldText
            text={texts.SUBTITLE_METODOS_PAGO}
            colorDefault={roles.onColour}
            colorCustom={roles.onColour}
          />
        </ScreenTitle>
      }
      isButtom
      onPress={navigationRef.goBack}
    >
      {(found) => (
        <View style={styles.content}>
          {puedeVerSeccionPagoAutomatico() && (
            <>
              <Explanation icon="Creditcard" title={texts.MSG_WHAT_IS_IT_METODOS_PAGO}>
                {texts.MSG_BODY_WHAT_IS_IT_METODOS_PAGO}
              </Explanation>
              <Divider />
            </>
          )}
          <Explanation icon="Tags" title={texts.MSG_WHAT_IS_IT_DEFAULT_CARD}>
            {texts.MSG_BODY_WHAT_IS_IT_DEFAULT_CARD}
          </Explanation>
          <Text variant="h3" bold role="heading">
            {texts.MSG_CARDS}
          </Text>
          {found.cards.length === 0 && <NoCards found={found} />}
          {/* The services say which card is marked: after a press the member may still change his mind. */}
          <RadioContext value={[found.cards.find(isPrincipal)?.idMetodoPago, () => {}]}>
            {found.cards.map((card) => (
              <CardBlock key={card.idMetodoPago} card={card} found={found} reload={saved.refetch} />
            ))}
          </RadioContext>
          <Button
            text={texts.BTN_ADD_CARD}
            caseType="noChange"
            endIcon={<Icon type="regular" name="Plus" width={16} height={16} />}
            onPress={addCard}
          />
        </View>
      )}
    </DataScreen>
  );
}

interface ExplanationProps {
  icon: RegularIcons;
  title: string;
  children: string;
}

const Explanation = ({ icon, title, children }: ExplanationProps) => (
  <View style={styles.explanation}>
    <View style={styles.question}>
      <Icon type="regular" name={icon} width={24} height={24} />
      <FormatBoldText text={title} variant="h4" />
    </View>
    <FormatBoldText text={children} />
  </View>
);

function NoCards({ found }: { found: CardsAndPlans }) {
  const { MSG_INFO_NO_METHODS_PAYMENTS, MSG_INFO_NO_METHODS_PAYMENTS_2 } =
    GlobalData.StringConstants;
  return (
    <View style={styles.nothing}>
      <Icon type="regular" name="Circleinfo" width={32} height={32} />
      <Text align="center">
        {esUsuarioTitularEnAlgunContrato(found.plans)
          ? withLineBreaks(MSG_INFO_NO_METHODS_PAYMENTS)
          : MSG_INFO_NO_METHODS_PAYMENTS_2}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  explanation: { gap: 8 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  nothing: { alignItems: 'center', gap: 12, paddingVertical: 16 },
});
