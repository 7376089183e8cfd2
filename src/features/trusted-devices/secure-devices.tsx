import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Text } from '@/kit/text/text';
import { Pager } from '@/shell/lists/pager';
import { ModalsData } from '@/shell/modals-data';
import { navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { SecureDeviceCard } from './secure-device-card';
import { useSecureDevices } from './use-secure-devices';

const PER_PAGE = 5;

/** The phones and computers that need no code to enter the member's account. */
export function SecureDevices() {
  const { loaded, data, alreadyRegisterDevice, deleteSecureDeviceMac } = useSecureDevices();
  const { openNotice } = useScreenSheets();

  function registerThisPhone() {
    const onPressAction = (_: unknown, key: string | number) =>
      key === 1 && openNotice(ModalsData('Info', 'codeSecure'), false);
    openNotice(ModalsData('Info', 'registerDeviceSecure', { onPressAction }));
  }

  return (
    <DataScreen
      from={loaded}
      subHeader={
        <ScreenTitle title="Mis dispositivos seguros" text="Dispositivos con acceso a tu cuenta" />
      }
      isButtom
      onPress={navigationRef.goBack}
    >
      {() => (
        <Pager
          data={data}
          // After a deletion the list begins at its first page.
          choice={String(data.length)}
          numItems={PER_PAGE}
          keyExtractor={({ macId }) => macId}
          renderItem={({ item }) => <SecureDeviceCard {...item} onDelete={deleteSecureDeviceMac} />}
          ListEmptyComponent={
            <Text variant="h4" align="center">
              Sin dispositivos registrados
            </Text>
          }
          beforePager={
            <View style={styles.register}>
              <Button
                text={GlobalData.StringConstants.MSG_ADD_DEVICE_SECURE}
                caseType="Capitalize"
                disabled={alreadyRegisterDevice}
                onPress={registerThisPhone}
              />
            </View>
          }
          contentContainerStyle={styles.list}
          renderPagination={data.length > PER_PAGE}
        />
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 20, paddingHorizontal: 20 },
  register: { marginBottom: 16 },
});
