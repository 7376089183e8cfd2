import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { capitalizeWithException } from '@/core/text';
import { Validator } from '@/core/validator';
import { getCitiesForDepartament, getDeptosAndCities, getTypesOfServices } from '@/services/places';
import { goTo, goToHome } from '@/shell/navigation';
import { ObserverConnection } from '@/shell/observer-connection';
import { openRadioList } from '@/shell/pickers/open-radio-list';
import { initalInputState, type PickerInputState } from '@/shell/pickers/place-presets';
import { press } from '@/shell/screen/press';
import { reportOfficeEvent } from './office-events';
import { keepSearch } from './offices';

type Field = 'departamento' | 'ciudad' | 'servicio';

interface Option {
  label: string;
  value: string;
}

const place = (name: string) => capitalizeWithException(name, ['d.c', 'd.c.']);

async function readDepartments(): Promise<Option[]> {
  const { deptos } = await getDeptosAndCities('office');
  return deptos.map(({ dptoName, dptoCode }) => ({ label: place(dptoName), value: dptoCode }));
}

async function readCities(departmentCode = ''): Promise<Option[]> {
  const { cities } = await getDeptosAndCities('office');
  const near = getCitiesForDepartament(departmentCode, cities) ?? [];
  return near.map(({ townName, townCode }) => ({ label: place(townName), value: townCode }));
}

async function readServices(townCode = ''): Promise<Option[]> {
  const services = await getTypesOfServices(townCode);
  return services.map((one) => ({ label: one.nombreServicio, value: one.codigoServicio }));
}

const chosen = ({ label, value }: Option): PickerInputState => ({
  value: label,
  errorText: '',
  additionalData: { value },
});

/** What there is no choice about. */
const onlyOne = (options: Option[]) =>
  options.length === 1 ? chosen(options[0]) : initalInputState;

const required = (value?: string) =>
  Validator.validate(value, { required: true }).errorMessage ?? '';

/** Where the member looks for an office, and for what. */
export function useInicioDirectorio() {
  const [fields, setFields] = useState<Record<Field, PickerInputState>>({
    departamento: initalInputState,
    ciudad: initalInputState,
    servicio: initalInputState,
  });
  const { departamento, ciudad, servicio } = fields;
  const change = (changed: Partial<typeof fields>) =>
    setFields((held) => ({ ...held, ...changed }));

  const choose = (header: string, field: Field, readOptions: () => Promise<Option[]>) =>
    press(
      async () =>
        openRadioList({
          header,
          headerSubtitle: '',
          items: await readOptions(),
          label: 'label',
          value: 'value',
          nameButton: 'Aplicar',
          onSelect: (option) => onSelect(option, field),
        }),
      goToHome,
    );

  async function onSelect(option: Option, field: Field) {
    if (field === 'servicio') return change({ servicio: chosen(option) });
    if (field === 'ciudad') return change({ ciudad: chosen(option), servicio: initalInputState });
    const onlyCity = onlyOne(await readCities(option.value));
    change({ departamento: chosen(option), ciudad: onlyCity, servicio: initalInputState });
    if (!onlyCity.value) return;
    // The type of service is a help, no condition: without an answer the member chooses it himself.
    const services = await readServices(onlyCity.additionalData.value).catch(() => []);
    setFields((held) =>
      held.ciudad === onlyCity ? { ...held, servicio: onlyOne(services) } : held,
    );
  }

  function onPressSearch() {
    if (!ObserverConnection.check()) return;
    const errors = [departamento, ciudad].map(({ value }) => required(value));
    change({
      departamento: { ...departamento, errorText: errors[0] },
      ciudad: { ...ciudad, errorText: errors[1] },
    });
    if (errors.some(Boolean)) return;
    const search = {
      municipality: ciudad.additionalData.value ?? '',
      codeService: servicio.additionalData.value,
    };
    keepSearch(search);
    reportOfficeEvent(FIREBASE_EVENTS.SEARCH_DIRECTORY_OFFICES, {
      descripcion: 'Búsqueda ejecutada en directorio de oficinas',
      filtros: {
        departamento: departamento.value,
        ciudad: ciudad.value,
        servicio: servicio.value,
      },
    });
    goTo('listadoOficinas', search);
  }

  return {
    departamento,
    ciudad,
    servicio,
    onPressContainerDeptos: choose('Departamentos', 'departamento', readDepartments),
    onPressContainerCities: (event: GestureResponderEvent) =>
      departamento.value &&
      choose('Ciudades', 'ciudad', () => readCities(departamento.additionalData.value))(event),
    onPressContainerServices: (event: GestureResponderEvent) =>
      ciudad.value &&
      choose('Servicios', 'servicio', () => readServices(ciudad.additionalData.value))(event),
    onPressSearch,
  };
}
