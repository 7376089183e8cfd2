import { GlobalData } from '@/core/global-data';
import { filterAndOrder, sortByKey } from '@/core/lists';
import {
  functionalKeysForOffices,
  getListOffices,
  type Office,
  type OfficeService,
} from './office-services';

export interface OfficeWithServices extends Office {
  services: OfficeService[];
}

/** Where offices are looked for, and what they must offer. */
export interface OfficeSearch {
  municipality: string;
  codeService?: string;
}

const SEARCH_KEY = 'listOfice';

/** Kept for the way back from an office to its list. */
export const keepSearch = (search: OfficeSearch) => GlobalData.setItem(SEARCH_KEY, search);
export const lastSearch = () => GlobalData.getItem(SEARCH_KEY) as OfficeSearch | undefined;

export async function readOffices(search: OfficeSearch): Promise<OfficeWithServices[]> {
  const rows = await getListOffices(search);
  const offices = filterAndOrder(
    rows,
    functionalKeysForOffices,
    'codigoOficina',
    sortByKey('nombreOficina'),
  );
  return offices.map((office) => ({
    ...office,
    services: rows
      .filter(({ codigoOficina }) => codigoOficina === office.codigoOficina)
      .map(({ codigoServicio, nombreServicio }) => ({ codigoServicio, nombreServicio })),
  }));
}
