import type { InputProps } from '@/kit/text-input/text-input';
import type { HeaderSubtitle } from './list-parts';
import type { RadioKeys } from './radio-options';

/* What the forms that ask for a place have in common. */

/** A field that a list fills. */
export interface PickerInputState {
  /** The label that shows. */
  value?: string;
  errorText: string;
  /** The chosen entry's code. */
  additionalData: { value?: string };
}

export const initalInputState: PickerInputState = {
  value: undefined,
  errorText: '',
  additionalData: { value: undefined },
};

const picker = (label: string, placeholder?: string) =>
  ({ required: true, editable: false, label, placeholder }) satisfies InputProps;

export const defaultDeptoInputDataProps = picker('Departamento', 'Seleccione el departamento');
export const defaultCitiesInputDataProps = picker('Ciudad', 'Seleccione la ciudad');
export const defaultServicesInputDataProps = picker('Tipo de servicio');

interface PlaceList {
  /** Which field the list fills. */
  key: string;
  headerTitle: string;
  headerSubtitle: HeaderSubtitle & { searchableInputProps?: { helperText: string } };
  customRadioKeys?: RadioKeys;
}

export const modalDeptosProps: PlaceList = {
  key: 'departament',
  headerTitle: 'Selecciona el departamento',
  headerSubtitle: {
    title: 'Elige el departamento donde quieres ser atendido',
    searchable: true,
    searchableInputProps: { helperText: 'Ingrese un departamento' },
  },
  customRadioKeys: { label: 'dptoName', value: 'dptoCode' },
};

export const modalCitiesProps: PlaceList = {
  key: 'citie',
  headerTitle: 'Seleccione la ciudad',
  headerSubtitle: {
    title: 'Selecciona la ciudad',
    searchable: true,
    searchableInputProps: { helperText: 'Ingrese una ciudad' },
  },
  customRadioKeys: { label: 'townName', value: 'townCode' },
};

export const modalServicesProps: PlaceList = {
  key: 'service',
  headerTitle: 'Selecciona el tipo de servicio',
  headerSubtitle: { title: 'Selecciona el tipo de servicio', searchable: true },
};
