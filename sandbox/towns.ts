/** Code, name, department. The first two digits of a code are the department's. */
const TOWNS = [
  ['05001', 'MEDELLIN', 'ANTIOQUIA'],
  ['05042', 'SANTA FE DE ANTIOQUIA', 'ANTIOQUIA'],
  ['05615', 'RIONEGRO', 'ANTIOQUIA'],
  ['11001', 'BOGOTA D.C.', 'BOGOTA D.C.'],
  ['25754', 'SOACHA', 'CUNDINAMARCA'],
  ['68001', 'BUCARAMANGA', 'SANTANDER'],
  // A namesake: only the code tells the two apart.
  ['68615', 'RIONEGRO', 'SANTANDER'],
  ['76001', 'CALI', 'VALLE DEL CAUCA'],
  ['91001', 'LETICIA', 'AMAZONAS'],
] as const;

export const towns = TOWNS.map(([code, name, department]) => ({
  code,
  name,
  department,
  departmentCode: code.slice(0, 2),
  /** Plans are valid there. */
  isCovered: department !== 'AMAZONAS',
}));

export const findTown = (code: string) => towns.find((town) => town.code === code);
