import { StyleSheet, View } from 'react-native';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { Input } from '@/kit/text-input/text-input';
import { Container } from '@/shell/container/container';
import { goToHome } from '@/shell/navigation';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useInicioDirectorio } from './use-inicio-directorio';

const PICKER = {
  variant: 'outlined',
  required: true,
  editable: false,
  endIcon: <Icon type="regular" name="ChevronDown" width={16} height={16} />,
} as const;

/** Asks where the member looks for an office. */
export function InicioDirectorioOficinas() {
  const { departamento, ciudad, servicio, ...form } = useInicioDirectorio();
  return (
    <Container
      subHeader={
        <ScreenTitle
          title="Directorio de oficinas"
          text="Consulta nuestro directorio de oficinas a nivel nacional."
        />
      }
      isButtom
      onPress={goToHome}
    >
      <View style={styles.form}>
        <Input
          {...PICKER}
          label="Departamento"
          placeholder="Selecciona el departamento"
          value={departamento.value}
          errorText={departamento.errorText}
          onPressContainer={form.onPressContainerDeptos}
        />
        <Input
          {...PICKER}
          label="Ciudad"
          placeholder="Selecciona la ciudad"
          value={convertFirstUpperAndLowerCase(ciudad.value)}
          errorText={ciudad.errorText}
          disabled={!departamento.value}
          onPressContainer={form.onPressContainerCities}
        />
        <Input
          {...PICKER}
          label="Tipo de servicio"
          placeholder="Selecciona el tipo de servicio"
          value={convertFirstUpperAndLowerCase(servicio.value)}
          disabled={!ciudad.value}
          onPressContainer={form.onPressContainerServices}
        />
        <Button text="Buscar" onPress={form.onPressSearch} />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, paddingHorizontal: 20, paddingVertical: 32 },
});
