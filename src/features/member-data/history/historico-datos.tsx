import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { Text } from '@/kit/text/text';
import { Pager } from '@/shell/lists/pager';
import { ModalFactories } from '@/shell/modal-factories';
import { goToMenuRoute, navigationRef } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { useRouteParams } from '@/shell/screen/with-params';
import { historicoDatosAccess } from '../access';
import { ChangeCard } from './change-card';
import { readChanges, signedInRecord } from './change-history';

const PER_PAGE = 10;

/** Somebody else's history comes with his code and the screen that it was opened from. */
export interface HistoryParams {
  backView?: string;
  codigo?: string;
  name?: string;
  relationship?: string;
  /** That screen's own. */
  datos?: object;
}

export function HistoricoDatos() {
  const params = useRouteParams<'HistoricoDatos'>();
  const { backView, codigo, name, relationship } = params;

  async function load() {
    const { id, identifier } = await signedInRecord();
    reportFirebaseEvent(FIREBASE_EVENTS.VIEW_DATA_HISTORY, {
      description: 'Usuario ingresó al histórico de datos personales',
      document_type: identifier[0].value,
      document_number: identifier[1].value,
    });
    const code = backView ? codigo : id;
    if (!code) throw new Error('La persona no tiene código');
    const changes = await readChanges(code);
    if (changes.length > 0) return changes;
    const onPressClose = () => goToMenuRoute(backView ?? 'MisDatos', params);
    throw new Refusal(ModalFactories.noUpdatesPersonalData({ onPressClose }));
  }

  const changes = useScreenData({ about: codigo, checks: historicoDatosAccess, load });

  return (
    <DataScreen
      from={changes}
      empty={GlobalData.StringConstants.MSG_NO_SERVICIOS_BODY}
      subHeader={<ScreenTitle title="Histórico" />}
      isButtom
      onPress={navigationRef.goBack}
    >
      {(found) => (
        <Pager
          data={found}
          numItems={PER_PAGE}
          renderPagination={found.length > PER_PAGE}
          ListHeaderComponent={
            backView ? (
              <View>
                <Text variant="h3" bold role="heading" caseType="Title Case">
                  {name}
                </Text>
                <Text>{relationship}</Text>
              </View>
            ) : undefined
          }
          renderItem={({ item }) => <ChangeCard request={item} />}
          contentContainerStyle={styles.list}
        />
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ list: { gap: 16, padding: 20 } });
