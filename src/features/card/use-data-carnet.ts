import { useState } from 'react';
import { Validator } from '@/core/validator';
import { openRadioList } from '@/shell/pickers/open-radio-list';
import { SHIPPING_RULES, type ShippingData, shippingPlaces } from './shipping';

type Field = keyof ShippingData;

const FIELDS = Object.keys(SHIPPING_RULES) as Field[];
const HEADER_SUBTITLE = 'Elige la ciudad donde quieres ser atendido';

/** The form for where cards are sent: what stands in it, what is wrong with it, and its lists. */
export function useDataCarnet(received: ShippingData) {
  const [values, setValues] = useState(received);
  const [checked, setChecked] = useState<readonly Field[]>([]);

  const errorOf = (name: Field) => Validator.validate(values[name], SHIPPING_RULES[name]);
  const check = (names: readonly Field[]) => setChecked((held) => [...held, ...names]);

  /** What the member has changed is checked at once, the rest when he saves. */
  function change(changed: Partial<ShippingData>) {
    setValues((held) => ({ ...held, ...changed }));
    check(Object.keys(changed) as Field[]);
  }

  async function chooseDepartment() {
    openRadioList({
      header: 'Elige el departamento donde quieres ser atendido',
      headerSubtitle: HEADER_SUBTITLE,
      items: (await shippingPlaces('')).deptos,
      label: 'dptoName',
      value: 'dptoCode',
      onSelect: async ({ dptoName }) => {
        const { cities } = await shippingPlaces(dptoName);
        const descCiudadDir = cities.length === 1 ? cities[0].townName : '';
        change({ descDeptoDir: dptoName, descCiudadDir });
      },
    });
  }

  async function chooseCity() {
    if (!values.descDeptoDir) return check(['descDeptoDir']);
    const { cities } = await shippingPlaces(values.descDeptoDir);
    // A department that the catalogue doesn't know has to be chosen anew.
    if (cities.length === 0) return chooseDepartment();
    openRadioList({
      header: 'Selecciona la ciudad',
      headerSubtitle: HEADER_SUBTITLE,
      items: cities,
      label: 'townName',
      value: 'townCode',
      onSelect: ({ townName }) => change({ descCiudadDir: townName }),
    });
  }

  return {
    values,
    change,
    chooseDepartment,
    chooseCity,
    field: (name: Field) => ({
      variant: 'outlined' as const,
      required: true,
      value: values[name],
      errorText: checked.includes(name) ? errorOf(name).errorMessage : undefined,
    }),
    /** Whether everything is right; what isn't says so from now on. */
    isRight() {
      check(FIELDS);
      return !FIELDS.some((name) => errorOf(name).error);
    },
  };
}
