import { Card, CardContent } from '@/kit/card/card';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import {
  isUserBeneficiaryOfContract,
  moduleAccess,
  validacionAccesoContratoCancelado,
  validacionContratoMora,
} from '@/session/access-by-day';
import { ObserverContracts } from '@/session/observer-contracts';
import { accessManager } from '@/session/server-access';
import { goTo, goToHome } from './navigation';
import { type AccessCheck, menuCheck } from './screen/access';
import { DataScreen } from './screen/data-screen';
import { ScreenTitle } from './screen/screen-title';
import { useScreenData } from './screen/use-screen-data';

const CHECKS: AccessCheck[] = [
  [() => accessManager('miPlan'), 'notAccess'],
  [() => isUserBeneficiaryOfContract(), 'notAccessBeneficiario'],
  menuCheck('miPlan'),
  [() => validacionContratoMora(), 'inMora'],
  [() => validacionAccesoContratoCancelado(), 'inActivo'],
  [() => moduleAccess('Mi_PLAN'), 'notAccess'],
];

export function MisPlanes() {
  const plans = useScreenData({
    checks: CHECKS,
    load: () => ObserverContracts.contracts,
    leave: goToHome,
    everyFocus: true,
  });
  return (
    <DataScreen
      from={plans}
      subHeader={<ScreenTitle title="Mis Planes" text="Selecciona el plan que deseas gestionar." />}
      isButtom
      onPress={() => goTo('InicioMisDatos')}
    >
      {(contracts) =>
        [...contracts, ...contracts, ...contracts].map((contract, i) => (
          <Card key={i} style={{ margin: 20 }} onPress={() => goTo('Beneficiarios')}>
            <CardContent>
              <Text variant="h4" bold>
                {contract.namePlan}
              </Text>
              <Text>
                Número de contrato: {contract.numContrato} - {contract.famUsr}
              </Text>
              <Input label="Nota" />
            </CardContent>
          </Card>
        ))
      }
    </DataScreen>
  );
}
