/*
 * The company's codes for contracts: `codTipoContrato`, `idStateContract` and `idRol`. Likely names for them
 * stand in `sandbox/records.ts`. A state changes nothing here, and the login drops contracts of role 5.
 */
const ALL_TYPES = ['1', '2', '3'];
const PERSONAL_TYPES = ['1', '2'];
const STATES = ['1', '2', '3', '4'];
const ROLES = ['1', '2', '3', '4', '5'];

/** The contract types that may use a feature, by role; a role left out may not use it. */
type Rule = Partial<Record<string, string[]>>;

const MEMBERS: Rule = { 1: ALL_TYPES, 2: ALL_TYPES, 3: ALL_TYPES };
const EVERYONE: Rule = { ...MEMBERS, 4: ALL_TYPES };
const PAYERS: Rule = { 1: PERSONAL_TYPES, 2: PERSONAL_TYPES };
const ALL_PAYERS: Rule = { ...PAYERS, 4: PERSONAL_TYPES };

const RULES = {
  AUTORIZACIONES: MEMBERS,
  RESULTADOS_MEDICOS: MEMBERS,
  VALES: MEMBERS,
  DISPONIBLE_VALES: MEMBERS,
  CONSUMIDOS_VALES: MEMBERS,
  CORRESPONDENCIA: MEMBERS,
  EDITAR_BASICOS: MEMBERS,
  PAGO_DUPLICADO: MEMBERS,
  SEGUROS: MEMBERS,
  MICARNE: MEMBERS,
  ORIENTACION_SALUD: MEMBERS,
  PAGOS: EVERYONE,
  METODOS_PAGO: EVERYONE,
  HISTORICO_PAGOS: ALL_PAYERS,
  PAGOS_AUTOMATICOS: ALL_PAYERS,
  PAGAR_FACTURA: PAYERS,
  PAGAR_NUEVO: PAYERS,
  PAGO_ANTICIPADO: PAYERS,
  PAGO_INCLUSION: PAYERS,
  Mi_PLAN: { 1: ALL_TYPES, 2: ALL_TYPES },
  PAGO_CONTRATO_NUEVO: { ...PAYERS, 3: ['1'] },
  CERTIFICADOS: { 1: ALL_TYPES, 2: ALL_TYPES, 4: ['1', '3'] },
} satisfies Record<string, Rule>;

export type ModuleKey = keyof typeof RULES;

/** By role, type and state of the contract, all three as texts of digits. */
type ModuleAccess = Readonly<Record<string, Record<string, Record<string, boolean>>>>;

function table<Value>(keys: string[], value: (key: string) => Value): Record<string, Value> {
  return Object.fromEntries(keys.map((key) => [key, value(key)]));
}

function expand(rule: Rule): ModuleAccess {
  return table(ROLES, (role) =>
    table(ALL_TYPES, (type) => table(STATES, () => rule[role]?.includes(type) ?? false)),
  );
}

export const MODULES_ACCESS = Object.fromEntries(
  Object.entries(RULES).map(([key, rule]) => [key, expand(rule)]),
) as Readonly<Record<ModuleKey, ModuleAccess>>;
