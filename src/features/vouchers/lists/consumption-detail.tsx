import { Fact } from '@/kit/fact/fact';
import { Skeleton } from '@/kit/skeleton/skeleton';
import { isEmancipated } from '@/session/emancipation';
import { stay, useScreenData } from '@/shell/screen/use-screen-data';
import { type Consumption, getInfoDetalleData } from './voucher-services';

const ROWS: [label: string, name: keyof Consumption][] = [
  ['Usuario que usó el vale', 'nombresConsume'],
  ['Especialidad donde se utilizó', 'nombreEspecialidad'],
  ['Nombre del prestador', 'nombrePrestador'],
  ['Sede prestador', 'sedePrestador'],
];

/** Where an emancipated holder was treated is his own matter. */
async function readConsumption(code: string): Promise<Partial<Consumption>> {
  const [detail, isPrivate] = await Promise.all([getInfoDetalleData(code), isEmancipated()]);
  return isPrivate ? { nombresConsume: detail.nombresConsume } : detail;
}

/** Who used a voucher, and where; asked for each time that it shows. */
export function ConsumptionDetail({ code }: { code: string }) {
  const { status, data } = useScreenData({ load: () => readConsumption(code), leave: stay });
  const rows = ROWS.filter(([, name]) => !data || name in data);
  return rows.map(([label, name]) => (
    <Fact
      key={name}
      label={label}
      value={status === 'pending' ? <Skeleton h={15} /> : data?.[name]}
      variant="h4"
    />
  ));
}
