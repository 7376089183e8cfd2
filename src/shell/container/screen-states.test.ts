import { GlobalData } from '@/core/global-data';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { containerCases, keys } from './screen-states';

const selectRole = (nameRol: string) => {
  ObserverContracts.contractSelected = { nameRol } as ContractRecord;
};

test('no access reads otherwise for a beneficiary, who can do nothing about the plan', () => {
  selectRole('Beneficiario');
  expect(keys.notAccess().title).toBe('Sin Permisos');
  expect(keys.notAccess().subtitle).toBeUndefined();

  selectRole('Titular');
  expect(keys.notAccess()).toEqual({
    title: 'Este plan no tiene habilitada la funcionalidad seleccionada.',
    subtitle: 'Verifica el plan elegido e inténtalo nuevamente.',
    body: 'Si tienes dudas comunícate con nuestras líneas de atención: \nLínea en Bogotá 601 0123456 \no línea nacional 01 8000 000321',
  });
});

test('only the first short number of an inactive contract gives way to the whole one', () => {
  const { DEFAULT_TELEFONO_EMERGENCIA: short, NUMERO_LLAMADA_EMERGENCIA: whole } =
    GlobalData.StringConstants;
  GlobalData.addStringConstants({ NEW_MSG_NO_ACTIVE_CONTRACT_BODY: `${short}, ${short}` });
  expect(keys.inActivo().body).toBe(`${whole}, ${short}`);
});

test('each of the nine states has its texts', () => {
  const states = Object.values(containerCases);
  expect(states).toHaveLength(9);
  for (const state of states) expect(Object.values(keys[state]())).not.toContain(undefined);
});
