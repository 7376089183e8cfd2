import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readNeededList, readTexts } from '@/core/read';
import { type AddressPart, pathValue } from '@/services/address';
import { readService, unexpectedStatus } from '@/services/call-service';

/** What a member can ask for with a product. */
async function getDynamicListSolicitud(values: { idProducto: AddressPart; typePay: AddressPart }) {
  const answer = await readService(
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_LIFERAY +
        GlobalData.StringConstants.URL_SERVICE_LIFERAY_DYNAMIC_LIST_PRODUCTS,
      tail: `${pathValue(values.idProducto)}/typePay/${pathValue(values.typePay)}`,
      headers: 'none',
      extraHeaders: { tipoUsuario: GlobalData.StringConstants.HEADER_ID_USUARIO },
    },
    unexpectedStatus,
  );
  const types = readNeededList(readAt(answer, 'data'));
  return { data: types.map((type) => readTexts(type, 'idTipoSolicitud', 'nombreTipoSolicitud')) };
}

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
