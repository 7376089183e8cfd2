import type { DocumentType } from './document-types';
import { portrait } from './portrait';

export const PASSWORD = 'Sandbox.2026';

export type Contract = {
  number: string;
  family: string;
  product: '10' | '20';
  plan: string;
  role: '1' | '2' | '3' | '4' | '5';
  roleName?: string;
  kind: 'FAMILIAR' | 'COLECTIVO' | 'CORTESIA';
  state: 'HABILITADO' | 'SUSPENDIDO' | 'CANCELADO' | 'RETIRADO';
  /** Days from today; a cover without a period has no end. */
  from: number;
  to?: number;
  /** "4" monthly. */
  frequency: string;
  exclusionCause: string;
  arrears: boolean;
  courtesy: boolean;
  /** Menu entries that are switched off. */
  closed: string[];
  /** Known to the cover service only. */
  unlisted: boolean;
  reactivable: boolean;
};

export type Person = {
  type: DocumentType;
  number: string;
  /** First, second, family, second family name. */
  names: [string, string, string, string];
  gender: 'F' | 'M';
  age: number;
  birthday: string;
  mobile: string;
  mail: string;
  /** The last one is in use. */
  landlines: { code: string; value: string }[];
  address: { text: string; town: string };
  /** Without one there is no account. */
  password?: string;
  /** Base64; absent: nobody has taken a picture. */
  portrait?: string;
  /** Minutes ago. */
  lastLogin: number;
  contracts: Contract[];
};

/** `contract('200100/1', { … })`: in force and ordinary, but for what is said. */
const contract = (id: string, different: Partial<Contract> = {}): Contract => ({
  number: id.split('/')[0],
  family: id.split('/')[1],
  product: '10',
  plan: '20',
  role: '1',
  kind: 'FAMILIAR',
  state: 'HABILITADO',
  from: -300,
  to: 400,
  frequency: '4',
  exclusionCause: '',
  arrears: false,
  courtesy: false,
  closed: [],
  unlisted: false,
  reactivable: false,
  ...different,
});

const unaccented = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** `person('CC 10100001', 'Elena Sofía Morales Peña', 'F', 43, '05-10', [contracts])` */
function person(
  document: string,
  name: string,
  gender: Person['gender'],
  age: number,
  birthday: string,
  contracts: Contract[] = [],
  different: Partial<Person> = {},
): Person {
  const [type, number] = document.split(' ');
  const words = name.split(' ');
  const [first, second, family, secondFamily] =
    words.length === 4 ? words : [words[0], '', words[1], words[2]];
  return {
    type: type as DocumentType,
    number,
    names: [first, second, family, secondFamily],
    gender,
    age,
    birthday,
    mobile: `300${number.replace(/\D/g, '').slice(-7).padStart(7, '1')}`,
    mail: `${unaccented(first)}.${unaccented(family)}@correo.test`,
    landlines: [{ code: '1', value: '6012345678' }],
    address: { text: 'CALLE 100 # 15 - 20', town: '11001' },
    password: contracts.length > 0 ? PASSWORD : undefined,
    portrait: portrait(number),
    lastLogin: 0,
    contracts,
    ...different,
  };
}

const CANCELLED = {
  state: 'CANCELADO',
  roleName: 'Cancelado Titular',
  reactivable: true,
} as const;

/** Everybody, as at the start. */
export const people = () => [
  // The ordinary member, with a family, a number that she has in two families, and full lists.
  person(
    'CC 10100001',
    'Elena Sofía Morales Peña',
    'F',
    43,
    '05-10',
    [
      contract('100100/1', { role: '5' }),
      contract('200100/1'),
      contract('200100/2', { role: '3' }),
      contract('200300/1', { product: '20', plan: '30', frequency: '2' }),
      contract('200400/1', { unlisted: true }),
      contract('200500/1', { ...CANCELLED, unlisted: true, to: undefined }),
    ],
    {
      landlines: [
        { code: '3', value: '6013456789' },
        { code: '12', value: '6019876543' },
      ],
    },
  ),
  // Her spouse: sees only himself and may not pay.
  person('CC 10100002', 'Andrés Felipe Vargas Luna', 'M', 45, '09-21', [
    contract('200100/1', { role: '3', closed: ['pagos'] }),
  ]),
  // The rest of her family has no account of its own.
  person('TI 10100003', 'Mateo Vargas Morales', 'M', 10, '02-14'),
  person('TI 10100004', 'Sara Vargas Morales', 'F', 17, '11-30'),
  person('CC 10100005', 'Julián Vargas Morales', 'M', 24, '07-08', [], { portrait: undefined }),
  person('CC 10100006', 'Rosa Peña Cárdenas', 'F', 70, '01-19'),
  // Letters and signs that not everybody thinks of.
  person('CC 10100007', "Ana María Argüello O'Byrne", 'F', 36, '10-17', [contract('200600/1')]),
  // In arrears.
  person('CC 10100010', 'Carlos Ríos Mejía', 'M', 51, '03-03', [
    contract('300100/1', { state: 'SUSPENDIDO', arrears: true }),
  ]),
  // The same, and nobody knows his mobile.
  person(
    'CC 10100023',
    'Fabio Rueda Marín',
    'M',
    64,
    '04-30',
    [contract('300101/1', { state: 'SUSPENDIDO', arrears: true })],
    { mobile: '' },
  ),
  // Cancelled, and still covered today; the next one's cover ended yesterday.
  person('CC 10100011', 'Diana Salazar Ortiz', 'F', 38, '08-17', [
    contract('300200/1', { ...CANCELLED, to: 0 }),
  ]),
  person('CC 10100012', 'Hernán Quintero Gil', 'M', 47, '12-05', [
    contract('300300/1', { ...CANCELLED, to: -1 }),
  ]),
  // Data that cannot be edited, and no invoices, on the first of two contracts.
  person('CC 10100013', 'Gloria Cárdenas Rojas', 'F', 58, '06-24', [
    contract('300400/1', { plan: '55' }),
    contract('300401/1'),
  ]),
  // A plan without travel insurance.
  person('CC 10100014', 'Iván Duarte Silva', 'M', 33, '04-11', [
    contract('300500/1', { plan: '32' }),
  ]),
  // A collective contract: the company pays.
  person('CC 10100015', 'Jorge Acosta Niño', 'M', 40, '10-02', [
    contract('300600/1', { kind: 'COLECTIVO' }),
  ]),
  // Twins of 17; only Samuel may act for himself.
  person('TI 10100016', 'Luisa Castro Vélez', 'F', 17, '01-28', [
    contract('300700/1', { role: '3' }),
  ]),
  person('TI 10100017', 'Samuel Castro Vélez', 'M', 17, '01-28', [
    contract('300700/1', { role: '3' }),
  ]),
  person('CC 10100022', 'Patricia Vélez Soto', 'F', 46, '05-05'),
  // A passport that reads like a number, and no mobile.
  person(
    'PA 12E3456',
    'Mariana Duque Ibáñez',
    'F',
    29,
    '02-09',
    [contract('300800/1', { plan: '10' })],
    { mobile: '' },
  ),
  // A courtesy contract, and a document number with zeros in front.
  person('CE 0045678', 'Nelson Bernal Ospina', 'M', 62, '09-09', [
    contract('300900/1', { kind: 'CORTESIA', courtesy: true }),
  ]),
  // Pays for others and is not covered herself.
  person('CC 10100018', 'Olga Pardo Suárez', 'F', 55, '03-22', [
    contract('301000/1', { role: '4' }),
  ]),
  // Suspended for a journey.
  person('CC 10100019', 'Pablo Giraldo Torres', 'M', 36, '07-15', [
    contract('301100/1', { state: 'SUSPENDIDO', exclusionCause: 'SUSPENSION POR VIAJE' }),
  ]),
  // Nothing there: every list is empty, nobody knows how to reach her.
  person('CC 10100020', 'Raquel Ibarra Núñez', 'F', 27, '08-01', [contract('301200/1')], {
    mobile: '',
    mail: '',
    landlines: [],
    lastLogin: 20,
  }),
  // Has no contract that the application may show.
  person('CC 10100021', 'Tomás Lozano Cruz', 'M', 44, '11-11', [
    contract('301300/1', { role: '5' }),
  ]),
];

export type Relative = {
  document: string;
  kinship: 'T' | 'CO' | 'HI' | 'M';
  state?: string;
  to?: number;
  emancipated?: boolean;
};

// Who is in a contract's family, the holder first. A family that is not here is its holder alone.
export const FAMILIES: Record<string, Relative[]> = {
  '200100/1': [
    { document: '10100001', kinship: 'T' },
    { document: '10100002', kinship: 'CO' },
    { document: '10100003', kinship: 'HI' },
    { document: '10100004', kinship: 'HI', emancipated: true },
    { document: '10100005', kinship: 'HI', state: 'RETIRADO' },
    { document: '10100006', kinship: 'M', to: -10 },
  ],
  '200100/2': [
    { document: '10100006', kinship: 'T' },
    { document: '10100001', kinship: 'HI' },
  ],
  '300700/1': [
    { document: '10100022', kinship: 'T' },
    { document: '10100016', kinship: 'HI' },
    { document: '10100017', kinship: 'HI', emancipated: true },
  ],
};
