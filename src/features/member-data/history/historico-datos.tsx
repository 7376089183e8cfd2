import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { capitalizeFirstLetter } from '@/core/text';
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
import { type ListedPerson, listedIn, personChecks } from '../listed-person';
import { ChangeCard } from './change-card';
import { readChanges, readCode, signedInRecord } from './change-history';

const PER_PAGE = 10;

/** Without a person it is the member's own history. */
export interface HistoryParams extends Partial<ListedPerson> {
  /** The screen that lists the contract's people. */
  backView?: string;
  /** What that screen was opened with. */
  datos?: object;
}

export function HistoricoDatos() {
  const params = useRouteParams<'HistoricoDatos'>();
  const { backView, name, relationship } = params;
  const listed = listedIn(params);

  async function load() {
    const member = await signedInRecord();
    reportFirebaseEvent(FIREBASE_EVENTS.VIEW_DATA_HISTORY, {
      description: 'Usuario ingresó al histórico de datos personales',
      document_type: member.identifier[0].value,
      document_number: member.identifier[1].value,
    });
    const code = listed ? await readCode(listed) : member.id;
    // Without a code the service would answer with everybody's requests.
    if (!code) throw new Error('La persona no tiene código');
    const changes = await readChanges(code);
    if (changes.length > 0) return changes;
    const onPressClose = () => goToMenuRoute(backView ?? 'MisDatos', params);
    throw new Refusal(ModalFactories.noUpdatesPersonalData({ onPressClose }));
  }

  const changes = useScreenData({
    about: listed && listed.tipoId + listed.id,
    checks: [...historicoDatosAccess, ...personChecks(listed)],
    load,
  });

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
            listed ? (
              <View>
                <Text variant="h3" bold role="heading">
                  {name && capitalizeFirstLetter(name)}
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
