import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { followSession, untilSessionEnds } from '@/core/current-session';
import { addressConstant, GlobalData } from '@/core/global-data';
import { settings } from '@/core/settings';
import { Text } from '@/kit/text/text';
import { WebView } from '@/platform/web-view';
import { Unanswered } from '@/services/call-service';
import { useAlertStore } from '@/shell/alert-store';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { areScreensCovered, untilUncovered } from '@/shell/covering';
import { withLoader } from '@/shell/loader';
import { PAGE_COVER } from '@/shell/loading';
import { goBackAndReload, navigationRef } from '@/shell/navigation';
import type { PropsModal } from '@/shell/notice-types';
import { ObserverConnection } from '@/shell/observer-connection';
import { FormatBoldText } from '@/shell/rich-text';
import { useCoupledScroll } from '@/shell/screen/coupled-scroll';
import { DataScreen } from '@/shell/screen/data-screen';
import { type OrderTrace, ordering } from '@/shell/screen/order';
import { run } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { useIsHere, useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { useRouteParams } from '@/shell/screen/with-params';
import { showServiceError } from '@/shell/service-error';
import { staysWith } from '@/web-apps/addresses';
import { openCardForm, saveCard } from './card-form';
import { type FormMessage, readMessage, refusalNotice } from './form-answers';

export interface CardFormParams {
  headerTitle?: string;
  subTitle?: string;
}

const IN_THE_LIST: OrderTrace = {
  text: 'Es posible que tu tarjeta haya quedado guardada. Búscala en Métodos de pago antes de inscribirla de nuevo.',
  open: goBackAndReload,
};

/** Ends once there is a line, or with the session. The loader keeps the member on the screen meanwhile. */
const untilOnline = () =>
  withLoader(() =>
    untilSessionEnds(
      new Promise((resolve) => {
        ObserverConnection.goOnWithLine(resolve).then((isCut) => isCut || resolve());
      }),
    ),
  );

/** The card gateway's form: the application itself never sees a card's number. */
export function AgregarMetodoPago() {
  const { headerTitle = 'Métodos de pago', subTitle = '' } = useRouteParams<'AgregarMetodoPago'>();
  const { MSG_TITLE_BANCARIZACION_INFO, MSG_BANCARIZACION_INFO } = GlobalData.StringConstants;
  const form = useScreenData({ load: openCardForm, leave: navigationRef.goBack });
  const scroll = useCoupledScroll();

  const { openNotice } = useScreenSheets();
  const isHere = useIsHere();
  const isSaving = useRef(false);
  /** Why his card was refused, until the member has read it. */
  const refusal = useRef<PropsModal>(undefined);

  /** The form may say the same twice. */
  async function hear(text: string, sender: string) {
    const address = addressConstant('URL_FORM_ADD_PAY');
    if (isSaving.current || !staysWith(address, settings.companySiteUrl)(sender)) return;
    const { event, data } = readMessage(text);
    if (event === 'success') {
      isSaving.current = true;
      // A refusal that came before holds no more.
      refusal.current = undefined;
      useBottomSheetStore.getState().closeBottomSheet();
      await saveWithLine(data);
      isSaving.current = false;
      return;
    }
    // Once he has read it, the notice leads back by itself.
    if (refusal.current) return;
    const notice = refusalNotice(event);
    if (event === 'close') navigationRef.goBack();
    else if (notice) await tell(notice);
  }

  /** The menu or the list of contracts may lie over the form: then he is told when he comes back to it. */
  async function tell(notice: PropsModal) {
    refusal.current = notice;
    if (areScreensCovered()) await untilUncovered();
    if (refusal.current === notice && isHere()) {
      await run(() => openNotice(notice));
      // Until he has read it.
      await untilUncovered();
    }
    if (refusal.current === notice) refusal.current = undefined;
  }

  /** The gateway has the card already: a missing line only delays its saving. */
  async function saveWithLine(card: FormMessage['data'], goesOn = followSession()) {
    await untilOnline();
    if (!goesOn()) return;
    await run(async () => {
      try {
        await save(card);
      } catch (error) {
        // What has left the phone may have arrived.
        if (error instanceof Unanswered || !(await ObserverConnection.isLost())) throw error;
        await saveWithLine(card, goesOn);
      }
    }, goBackAndReload);
  }

  async function save({ bin, number }: FormMessage['data'] = {}) {
    const persona = form.data?.persona;
    if (!persona || !bin || !number) throw new Error('Falta la tarjeta');
    await ordering(IN_THE_LIST, () => saveCard(persona, { bin, number }));
    goBackAndReload();
    useAlertStore.getState().showAlert({ messageId: 'nuevaTarjeta' });
  }

  return (
    <DataScreen
      from={form}
      empty={GlobalData.StringConstants.MSG_FIRST_ACCESS_BODY_UPDATE}
      subHeader={
        <ScreenTitle title={headerTitle}>
          <FormatBoldText text={subTitle} colorDefault="#FFFFFF" colorCustom="#FFFFFF" />
        </ScreenTitle>
      }
      isButtom
      onPress={navigationRef.goBack}
      {...scroll.ofScreen}
    >
      {({ script }) => (
        <>
          <View style={styles.introduction}>
            <Text variant="h3" bold role="heading">
              {MSG_TITLE_BANCARIZACION_INFO}
            </Text>
            <Text>{MSG_BANCARIZACION_INFO}</Text>
          </View>
          <WebView
            label={MSG_TITLE_BANCARIZACION_INFO}
            source={{ uri: addressConstant('URL_FORM_ADD_PAY') }}
            scriptBeforeLoad={script}
            style={scroll.pageSize}
            loading={PAGE_COVER}
            onMessage={hear}
            onFail={() => ObserverConnection.check() && showServiceError(navigationRef.goBack)}
            phone={scroll.ofPage}
          />
        </>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ introduction: { gap: 8, padding: 20 } });
