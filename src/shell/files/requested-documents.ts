import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import { type AddressPart, pathValue } from '@/services/address';
import { readService, type ServiceCallback, tellingOnce } from '@/services/call-service';
import { useFileStore } from './file-store';

const { PREPRODUCCION_URL_BRIMORA, PREPRODUCCION_URL_LIFERAY } = EnvironmentConfig;

/** Documents that the services answer inside their JSON, as Base64. */
async function save(document: unknown, fileName: string, failure: string): Promise<void> {
  const file = readText(document);
  if (!file) throw new Error(failure);
  const { saveAndPreviewFiles } = useFileStore.getState();
  const saved = await saveAndPreviewFiles([{ file, fileName, type: 'Base64' }]);
  if (!saved) throw new Error('PERMISO NEGADO');
  if (saved[0].status === 'Error') throw saved[0].error;
}

interface InvoiceQuery {
  numContrato: AddressPart;
  codigoProducto: AddressPart;
  codigoPlan: AddressPart;
  fechaInicio: AddressPart;
  fechaFin: AddressPart;
}

/** The support of a contract's invoice. Fails with "no_results" when there is none. */
export async function respuestaGetFile(query: InvoiceQuery): Promise<void> {
  const { numContrato, codigoProducto, codigoPlan, fechaInicio, fechaFin } = query;
  const answer = await readService(
    {
      url: `${PREPRODUCCION_URL_BRIMORA}afiliado/mp/v1.0.0/factura/`,
      tail: [
        `producto/${pathValue(codigoProducto)}/codigoplan/${pathValue(codigoPlan)}`,
        `numcontrato/${pathValue(numContrato)}/numfactura/null`,
        `fechainiperiodofactura/${pathValue(fechaInicio)}`,
        `fechafinperiodofactura/${pathValue(fechaFin)}`,
      ].join('/'),
      headers: 'none',
      direct: true,
    },
    ({ status }) => (status === 400 ? 'no_results' : 'internal_error'),
  );
  await save(
    readAt(answer, 'factura', 'archivo'),
    `soporte_factura_${numContrato}_${codigoProducto}.pdf`,
    'internal_error',
  );
}

export const respuestaGetFileLaboratorios = (
  { numOrden, modulo }: { numOrden: AddressPart; modulo: AddressPart },
  callback?: ServiceCallback,
): Promise<void> =>
  tellingOnce(callback, async () => {
    const texts = GlobalData.StringConstants;
    const answer = await readService(
      {
        url: PREPRODUCCION_URL_LIFERAY + texts.GET_RESULTADO_LABORATORIO_BASE64,
        tail: `${pathValue(numOrden)}/modulo/${pathValue(modulo)}/usuario/${texts.KEY_USUARIO_RESULTADOS_LABORATORIO}`,
        headers: 'none',
        extraHeaders: { tipoUsuario: 'usuarioApp' },
      },
      'internal_error',
    );
    await save(
      readAt(answer, 'data', 0, 'laboratoryResultDocument'),
      `resultado_laboratorio_${numOrden}.pdf`,
      'internal_error',
    );
  });

export async function generatePdfMedicalOrders(
  { body }: { body: { period: { end: string } } },
  fileName: string,
): Promise<void> {
  const answer = await readService(
    {
      url: `${PREPRODUCCION_URL_LIFERAY}medical-orders-eps-rest/medical-orders/generate-pdf`,
      method: 'POST',
      headers: 'none',
      extraHeaders: {
        idPeticion: '1',
        codAplicacion: addressConstant('COD_APLICATION'),
        fechaPeticion: body.period.end,
        funcionNegocio: 'carpetasalud',
        sistemaFacturador: 'APP',
      },
      body,
    },
    'Unknown status',
  );
  await save(readAt(answer, 'data', 0, 'medicalOrderPdf'), fileName, 'Unknown status');
}
