/** Letters, the back office's number, and what people read. */
const TYPES = [
  ['CC', 1, 'Cédula de ciudadanía'],
  ['CE', 2, 'Cédula de extranjería'],
  ['MS', 3, 'Menor sin identificación'],
  ['NI', 4, 'NIT'],
  ['NU', 5, 'Número único de identificación'],
  ['PA', 6, 'Pasaporte'],
  ['RC', 7, 'Registro civil'],
  ['TI', 8, 'Tarjeta de identidad'],
  ['CD', 9, 'Carné diplomático'],
  ['CN', 10, 'Certificado de nacido vivo'],
  ['SC', 11, 'Salvoconducto'],
  ['PD', 12, 'Permiso de permanencia'],
  ['PE', 13, 'Permiso especial de permanencia'],
  ['AS', 14, 'Adulto sin identificación'],
  ['PT', 15, 'Permiso por protección temporal'],
] as const;

export type DocumentType = (typeof TYPES)[number][0];

export const documentTypes = TYPES.map(([code, idSM, label]) => ({ code, idSM, label }));

/** The entry of a type written as "CC", 1, "1" or "01". */
export const documentType = (value: unknown) =>
  documentTypes.find(({ code, idSM }) => code === value || idSM === Number(value));
