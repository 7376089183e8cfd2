import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { Input } from '@/kit/text-input/text-input';
import { PickedField } from '@/shell/forms/picked-field';
import { byRules, ofName, useFields } from '@/shell/forms/use-fields';
import { useRadioList } from '@/shell/pickers/use-radio-list';
import { press } from '@/shell/screen/press';
import {
  consultarEspecialidades,
  consultarServicios,
  type DirectoryOption,
} from './directory-service';
import { findProviders } from './find-providers';
import { keepTown } from './first-town';
import { type SearchMode, SearchModes } from './search-modes';

type Choice = 'ciudad' | 'servicio' | 'especialidad';

const isChosen = byRules({ required: true });
const isName = byRules({ required: true, minlengthText: 3 });

/** These signs would break the service's address, so "Clínica 24/7" is searched by its longest part. */
const searchable = (name: string) =>
  name
    .split(/[/\\?#]/)
    .reduce((longest, part) => (part.length > longest.length ? part : longest))
    .trim();

const CHECKS = { nombrePrestador: ofName((name) => isName(searchable(name))) };
const FINAL_CHECKS = { ...CHECKS, ciudad: isChosen, servicio: isChosen, especialidad: isChosen };

const NEEDED = {
  medico: ['ciudad', 'nombrePrestador'],
  serv_esp: ['ciudad', 'servicio', 'especialidad'],
} as const;

const LISTS = {
  ciudad: ['Selecciona la ciudad', 'Elige la ciudad donde quieres ser atendido', 'Aplicar'],
  servicio: ['Servicio', 'Selecciona el servicio', 'Aceptar'],
  especialidad: ['Especialidad', 'Selecciona una especialidad', 'Aceptar'],
} as const;

interface SearchFormProps {
  towns: readonly DirectoryOption[];
  firstTown: DirectoryOption;
}

/** Whom the member looks for, and where. */
export function SearchForm({ towns, firstTown }: SearchFormProps) {
  const [mode, setMode] = useState<SearchMode>('medico');
  const [codes, setCodes] = useState({ ciudad: firstTown.cod, servicio: '', especialidad: '' });
  const fields = useFields(
    { ciudad: firstTown.nombre, servicio: '', especialidad: '', nombrePrestador: '' },
    CHECKS,
    FINAL_CHECKS,
  );
  const openRadioList = useRadioList();
  const { values, clear } = fields;

  /** `codes` still has the code of a field that was emptied since. */
  const code = (name: Choice) => (values[name] && codes[name]) || null;
  const codCiudad = code('ciudad');
  const codServicio = code('servicio');

  function openList(name: Choice, items: readonly DirectoryOption[]) {
    const [header, headerSubtitle, nameButton] = LISTS[name];
    return openRadioList({
      header,
      headerSubtitle,
      nameButton,
      items,
      label: 'nombre',
      value: 'cod',
      selected: code(name) ?? undefined,
      onSelect: ({ cod, nombre }) => {
        setCodes((held) => ({ ...held, [name]: cod }));
        fields.change(name, nombre);
        // What the member has chosen in the fields below may not exist there, and would find nobody.
        if (name !== 'especialidad') clear('especialidad');
        if (name !== 'ciudad') return;
        clear('servicio');
        keepTown({ cod, nombre });
      },
    });
  }

  const chooseTown = () => openList('ciudad', towns);

  async function chooseService() {
    if (!fields.areRight(['ciudad'])) return;
    await openList('servicio', await consultarServicios({ codCiudad }));
  }

  async function chooseSpeciality() {
    if (!fields.areRight(['servicio'])) return;
    await openList('especialidad', await consultarEspecialidades({ codCiudad, codServicio }));
  }

  function changeMode(next: SearchMode) {
    if (next === 'medico') clear('servicio', 'especialidad');
    else {
      clear('nombrePrestador');
      fields.change('ciudad', values.ciudad);
    }
    setMode(next);
  }

  async function search() {
    if (!fields.areRight(NEEDED[mode])) return;
    await findProviders({
      codCiudad,
      codServicio,
      codEspecialidad: code('especialidad'),
      nombrePrestador: searchable(values.nombrePrestador) || null,
    });
  }

  return (
    <View style={styles.form}>
      <PickedField
        {...fields.picked('ciudad')}
        required
        label="Ciudad"
        onPress={press(chooseTown)}
      />
      <SearchModes current={mode} onSelect={changeMode} />
      {mode === 'medico' ? (
        <Input
          {...fields.typed('nombrePrestador')}
          label="Médico o institución"
          placeholder="Ingresa el médico o institución"
          startIcon={<Icon type="regular" name="HospitalUser" width={18} height={18} />}
        />
      ) : (
        <>
          <PickedField
            {...fields.picked('servicio')}
            required
            label="Servicio"
            placeholder="Elige el servicio"
            onPress={press(chooseService)}
          />
          <PickedField
            {...fields.picked('especialidad')}
            required
            label="Especialidad"
            placeholder="Elige la especialidad"
            onPress={press(chooseSpeciality)}
          />
        </>
      )}
      <Button text="Buscar" onPress={press(search)} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, paddingHorizontal: 20, paddingVertical: 24 },
});
