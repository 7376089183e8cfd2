import { useState } from 'react';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { capitalizeWithException } from '@/core/text';
import { Validator } from '@/core/validator';
import { getDeptosAndCities, type PlaceCatalogue } from '@/services/places';
import { goTo } from '@/shell/navigation';
import { NOWHERE, type Residence } from '@/shell/pickers/place-fields';
import { useRadioList } from '@/shell/pickers/use-radio-list';
import { reportOfficeEvent } from './office-events';
import { getTypesOfServices, type OfficeService } from './office-services';
import { keepSearch } from './offices';

interface Wishes extends Residence {
  servicio?: OfficeService;
}

const readable = (name: string) => capitalizeWithException(name, ['d.c', 'd.c.']);

/** The places that have an office, with names to be read. */
export async function readOfficePlaces(): Promise<PlaceCatalogue> {
  const { deptos, cities } = await getDeptosAndCities('office');
  return {
    deptos: deptos.map((one) => ({ ...one, dptoName: readable(one.dptoName) })),
    cities: cities.map((one) => ({ ...one, townName: readable(one.townName) })),
  };
}

const missing = (value: string) => Validator.validate(value, { required: true }).errorMessage;

/** Where the member looks for an office, and for what. */
export function useInicioDirectorio() {
  const [wishes, setWishes] = useState<Wishes>({ departamento: NOWHERE, ciudad: NOWHERE });
  const [isChecked, setChecked] = useState(false);
  const openRadioList = useRadioList();
  const { departamento, ciudad, servicio } = wishes;

  async function onSelect(places: Residence) {
    setWishes(places);
    setChecked(false);
    if (!places.ciudad.code || places.departamento === departamento) return;
    // A new department has brought its town along. If that town has only one service, this is chosen, too.
    // Without an answer the member chooses it himself.
    const services = await getTypesOfServices(places.ciudad.code).catch(() => []);
    if (services.length !== 1) return;
    setWishes((held) => (held === places ? { ...places, servicio: services[0] } : held));
  }

  async function chooseService() {
    if (!ciudad.code) return;
    await openRadioList({
      header: 'Servicios',
      items: await getTypesOfServices(ciudad.code),
      label: 'nombreServicio',
      value: 'codigoServicio',
      selected: servicio?.codigoServicio,
      nameButton: 'Aplicar',
      onSelect: (chosen) => setWishes((held) => ({ ...held, servicio: chosen })),
    });
  }

  function search() {
    setChecked(true);
    if (missing(departamento.name) || missing(ciudad.name)) return;
    const found = { municipality: ciudad.code, codeService: servicio?.codigoServicio };
    keepSearch(found);
    reportOfficeEvent(FIREBASE_EVENTS.SEARCH_DIRECTORY_OFFICES, {
      descripcion: 'Búsqueda ejecutada en directorio de oficinas',
      filtros: {
        departamento: departamento.name,
        ciudad: ciudad.name,
        servicio: servicio?.nombreServicio ?? '',
      },
    });
    goTo('listadoOficinas', found);
  }

  return {
    ...wishes,
    errors: isChecked
      ? { departamento: missing(departamento.name), ciudad: missing(ciudad.name) }
      : undefined,
    onSelect,
    chooseService,
    search,
  };
}
