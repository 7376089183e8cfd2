import { menu } from '../menu';
import { answer, DOCUMENTS, get } from '../router';
import { settings } from '../switches';

/** A value in the document store's typed form. */
function typed(value: unknown): object {
  if (Array.isArray(value)) return { arrayValue: { values: value.map(typed) } };
  if (typeof value === 'boolean') return { booleanValue: value };
  if (value && typeof value === 'object') return { mapValue: { fields: fields(value) } };
  return { stringValue: String(value) };
}

const fields = (record: object) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, typed(value)]));

const document = (path: string, content: (origin: string) => object) =>
  get(
    `${DOCUMENTS}${path}`,
    ({ origin }) => answer({ name: path, fields: fields(content(origin)) }),
    'open',
  );

const ADDRESS = '192.0.2.10';

export const documents = [
  document('home/ssl', () => ({ data: '{}' })),
  document('app_mp_content_pro/ssl', () => ({ data: '{}' })),
  document('enable_countries/countries', (origin) => ({
    validateCountry: settings.checkCountry,
    enable: [{ CO: 'Colombia' }],
    modal_title: 'Aplicación no disponible',
    modal_message: 'La aplicación no está disponible en {{country_name}}.\\nConsulta los países.',
    api_for_use: `${origin}/outside/country`,
  })),
  document('home/menu', () => menu),
  get('/outside/country', () => answer({ ip: ADDRESS, country: settings.country }), 'open'),
  get('/outside/ip', () => answer({ ip: ADDRESS }), 'open'),
];
