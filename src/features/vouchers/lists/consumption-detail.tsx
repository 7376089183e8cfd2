import { Skeleton } from '@/kit/skeleton/skeleton';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { VoucherField } from './voucher-field';
import { type Consumption, getInfoDetalleData } from './voucher-services';

const ROWS: [label: string, name: keyof Consumption][] = [
  ['Usuario que usó el vale', 'nombresConsume'],
  ['Especialidad donde se utilizó', 'nombreEspecialidad'],
  ['Nombre del prestador', 'nombrePrestador'],
  ['Sede prestador', 'sedePrestador'],
];

/** Who used a voucher, and where; asked for each time that it shows. */
export function ConsumptionDetail({ code }: { code: string }) {
  const { status, data } = useScreenData({ load: () => getInfoDetalleData(code) });
  return ROWS.map(([label, name]) => (
    <VoucherField key={name} label={label}>
      {status === 'pending' ? <Skeleton h={15} /> : data?.[name]}
    </VoucherField>
  ));
}
