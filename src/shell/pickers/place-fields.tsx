import type { ReactElement } from 'react';
import { Icon } from '@/kit/icon/icon';
import { Input, type InputProps } from '@/kit/text-input/text-input';
import { type City, getCitiesForDepartament, type PlaceCatalogue } from '@/services/places';
import { press } from '../screen/press';
import { useRadioList } from './use-radio-list';

/** Records that aren't from the catalogue may know a place by its name alone. */
export interface Place {
  code: string;
  name: string;
}

export const NOWHERE: Place = { code: '', name: '' };

export interface Residence {
  departamento: Place;
  ciudad: Place;
}

interface FieldTexts extends Pick<InputProps, 'label' | 'placeholder'> {
  /** The title of its list. */
  header: string;
  /** Stands above the list's search box; a list without it has none. */
  headerSubtitle?: string;
}

/** What one form says and asks otherwise than another. */
export interface PlaceForm {
  departamento: FieldTexts;
  ciudad: FieldTexts;
  /** "Aceptar" without it. */
  nameButton?: string;
  startIcon?: ReactElement;
  /** No town can be chosen before its department. */
  inOrder?: boolean;
  /** Where closing the alert leads when the places can't be had; without it the member stays. */
  leave?: () => void;
}

interface PlaceFieldsProps {
  form: PlaceForm;
  value: Residence;
  errors?: { [Field in keyof Residence]?: string | null };
  isReadOnly?: boolean;
  readPlaces: () => Promise<PlaceCatalogue>;
  onChange: (residence: Residence) => void;
  /** Hears which field the member has come to, or has left out. */
  onTouch?: (field: keyof Residence) => void;
}

const ARROW = <Icon type="regular" name="ChevronDown" width={16} height={16} />;

/** A code that a service has sent as a number has lost the zero at its head. */
const isSameCode = (a: string, b: string) => a === b || Number(a) === Number(b);

const isSame = (place: Place, code: string, name: string) =>
  place.code ? isSameCode(place.code, code) : place.name.toUpperCase() === name.toUpperCase();

const toPlace = ({ townCode, townName }: City): Place => ({ code: townCode, name: townName });

/** Where somebody lives or looks for something: a department, and a town of it. */
export function PlaceFields({
  form,
  value,
  errors,
  isReadOnly,
  readPlaces,
  ...on
}: PlaceFieldsProps) {
  const openRadioList = useRadioList();
  const { departamento, ciudad } = value;
  const { nameButton, startIcon, inOrder, leave } = form;
  const isWaiting = inOrder && !departamento.name;

  const findDepartment = ({ deptos }: PlaceCatalogue) =>
    deptos.find(({ dptoCode, dptoName }) => isSame(departamento, dptoCode, dptoName));

  async function chooseDepartment() {
    on.onTouch?.('departamento');
    const places = await readPlaces();
    const current = findDepartment(places);
    await openRadioList({
      header: form.departamento.header,
      headerSubtitle: form.departamento.headerSubtitle,
      items: places.deptos,
      label: 'dptoName',
      value: 'dptoCode',
      selected: current?.dptoCode,
      nameButton,
      onSelect: (chosen) => {
        if (chosen === current) return;
        const towns = getCitiesForDepartament(chosen.dptoCode, places.cities) ?? [];
        on.onChange({
          departamento: { code: chosen.dptoCode, name: chosen.dptoName },
          // A town of another department would make an address that doesn't exist.
          ciudad: towns.length === 1 ? toPlace(towns[0]) : NOWHERE,
        });
      },
    });
  }

  async function chooseTown() {
    on.onTouch?.(isWaiting ? 'departamento' : 'ciudad');
    if (isWaiting) return;
    const places = await readPlaces();
    const current = findDepartment(places);
    // If the list lacks the department, all towns show: each brings its own.
    const near = current && getCitiesForDepartament(current.dptoCode, places.cities);
    const towns = near?.length ? near : places.cities;
    await openRadioList({
      header: form.ciudad.header,
      headerSubtitle: form.ciudad.headerSubtitle,
      items: towns,
      label: 'townName',
      value: 'townCode',
      selected: towns.find(({ townCode, townName }) => isSame(ciudad, townCode, townName))
        ?.townCode,
      nameButton,
      onSelect: (town) => {
        const own = places.deptos.find(({ dptoCode }) => dptoCode === town.dptoCode);
        on.onChange({
          departamento:
            own && own !== current ? { code: own.dptoCode, name: own.dptoName } : departamento,
          ciudad: toPlace(town),
        });
      },
    });
  }

  const field = (name: keyof Residence, choose: () => Promise<void>) =>
    ({
      variant: 'outlined',
      required: true,
      editable: false,
      label: form[name].label,
      placeholder: form[name].placeholder,
      value: value[name].name,
      errorText: errors?.[name],
      startIcon,
      endIcon: isReadOnly ? undefined : ARROW,
      onPressContainer: isReadOnly ? undefined : press(choose, leave),
    }) as const;

  return (
    <>
      <Input {...field('departamento', chooseDepartment)} />
      <Input {...field('ciudad', chooseTown)} disabled={isWaiting} />
    </>
  );
}
