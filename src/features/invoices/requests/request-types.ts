import { getDynamicListSolicitud } from '@/session/account-services';

export interface RequestType {
  idPlan: string;
  name: string;
}

/** What the company can be asked for with a product; each plan has a request of its own. */
export async function readRequestTypes(idProducto: string): Promise<RequestType[]> {
  const { data } = await getDynamicListSolicitud({ idProducto, typePay: '2' });
  return data.map(({ idTipoSolicitud, nombreTipoSolicitud }) => ({
    idPlan: idTipoSolicitud,
    name: nombreTipoSolicitud,
  }));
}
