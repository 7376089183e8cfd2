import { StyleSheet, View } from 'react-native';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { Button } from '@/kit/button/button';
import { Container } from '@/shell/container/container';
import { PickedField } from '@/shell/forms/picked-field';
import { goToHome } from '@/shell/navigation';
import { PlaceFields, type PlaceForm } from '@/shell/pickers/place-fields';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { readOfficePlaces, useInicioDirectorio } from './use-inicio-directorio';

const PLACES: PlaceForm = {
  departamento: {
    label: 'Departamento',
    placeholder: 'Selecciona el departamento',
    header: 'Departamentos',
    headerSubtitle: '',
  },
  ciudad: { label: 'Ciudad', placeholder: 'Selecciona la ciudad', header: 'Ciudades' },
  nameButton: 'Aplicar',
  inOrder: true,
  leave: goToHome,
};

/** Asks where the member looks for an office. */
export function InicioDirectorioOficinas() {
  const { departamento, ciudad, servicio, errors, onSelect, chooseService, search } =
    useInicioDirectorio();
  return (
    <Container
      subHeader={
        <ScreenTitle
          title="Directorio de oficinas"
          // In a single line, the last word would run into the back button.
          text={'Consulta nuestro directorio de oficinas a nivel\nnacional.'}
        />
      }
      isButtom
      onPress={goToHome}
    >
      <View style={styles.form}>
        <PlaceFields
          form={PLACES}
          value={{
            departamento,
            ciudad: { ...ciudad, name: convertFirstUpperAndLowerCase(ciudad.name) },
          }}
          errors={errors}
          readPlaces={readOfficePlaces}
          onChange={onSelect}
        />
        <PickedField
          required
          label="Tipo de servicio"
          placeholder="Selecciona el tipo de servicio"
          value={convertFirstUpperAndLowerCase(servicio?.nombreServicio)}
          disabled={!ciudad.name}
          onPress={press(chooseService, goToHome)}
        />
        <Button text="Buscar" onPress={press(search)} />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, paddingHorizontal: 20, paddingVertical: 24 },
});
