import { navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { readPasswordRules } from './password-checks';
import { PasswordForm } from './password-form';

const leave = () => navigationRef.navigate('MisDatos');

export function EditarPassword() {
  const rules = useScreenData({ load: readPasswordRules, leave });
  return (
    <DataScreen
      from={rules}
      subHeader={<ScreenTitle title="Cambiar contraseña" />}
      isButtom
      onPress={navigationRef.goBack}
    >
      {(found) => <PasswordForm rules={found} onCancel={leave} />}
    </DataScreen>
  );
}
