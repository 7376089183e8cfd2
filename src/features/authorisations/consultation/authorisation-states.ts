/** What the member reads, and the back office's states that it stands for, letter by letter. */
const SHOWN_STATES: Array<[shown: string, states: string[]]> = [
  // A denied request, too, reads as one in progress: no refusal is shown here.
  ['En trámite', ['Pendiente', 'PENDIENTE', 'Aprobado', 'APROBADO', 'Negada', 'NEGADA']],
  [
    'Autorizada',
    ['Impresa Aprobada', 'IMPRESA APROBADA', 'Cobrada', 'COBRADA', 'AUTORIZADO', 'Autorizado'],
  ],
  ['Radicada', ['RADICADO', 'RADICACION BASICA']],
  [
    'No es necesaria Autorización',
    [
      'No requiere autorización',
      'NO REQUIERE AUTORIZACION',
      'NO REQUERIERE AUTORIZACION POR PRESTADOR Y LUGAR',
    ],
  ],
  [
    'Pendiente por asignar medico y/o la institución que va realizar el servicio',
    ['No tiene asignado prestador', 'NO TIENE ASIGNADO PRESTADOR'],
  ],
  [
    'Señor usuario, se debe remitir a una de nuestras oficinas para el trámite de su autorización',
    ['Impresa Negada', 'IMPRESA NEGADA'],
  ],
];

export function StateAuth(state: string): string | undefined {
  return SHOWN_STATES.find(([, states]) => states.includes(state))?.[0];
}
