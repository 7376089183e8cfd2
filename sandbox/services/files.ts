import { pdfBytes } from '../pdf';
import { CREDENTIALS } from '../remote-lists/parameters';
import { answer, FILES, get, post } from '../router';
import { kept } from '../state';
import { WITHOUT_INVOICE } from './vouchers';

type Form = {
  user: keyof typeof CREDENTIALS;
  password: keyof typeof CREDENTIALS;
  /** The form is worth nothing without a file. */
  needsFile?: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: each form has fields of its own
  submit: (fields: any, files: string) => object;
};

const found = (files: string, name: string) => ({
  files: [{ link: `${files}/files/${name}.pdf` }],
});

const invoices = {
  user: 'HEADER_MTF_USER_PAYLOAD_ID_CONSULTAR_FACTURA',
  password: 'HEADER_MTF_PASSWORD_PAYLOAD_ID_CONSULTAR_FACTURA',
} as const;

const FORMS: Record<string, Form> = {
  file_connect: {
    user: 'HEADER_MTF_USER_PAYLOAD_ID',
    password: 'HEADER_MTF_PASSWORD_PAYLOAD_ID',
    needsFile: true,
    submit: () => ({ message: 'ok' }),
  },
  ConsultarFactura: {
    ...invoices,
    submit: ({ requestConsultaFactura: { numTransaccion } }, files) =>
      !numTransaccion || String(numTransaccion) === WITHOUT_INVOICE
        ? { message: 'No se encuentran datos.' }
        : found(files, String(numTransaccion)),
  },
  ConsultarDocumento: {
    ...invoices,
    submit: ({ numeroDocumento }, files) =>
      /^FE\d+$/.test(numeroDocumento)
        ? found(files, numeroDocumento)
        : { message: 'No se encontraron documentos' },
  },
  conector_ulvex_TRAMITE_EN_LINEA_MP: {
    user: 'HEADER_MFT_USER_PAYLOAD_AUTHORIZATION',
    password: 'HEADER_MFT_PASSWORD_PAYLOAD_AUTHORIZATION',
    needsFile: true,
    submit: () => ({ message: '98765;ok' }),
  },
};

/** The forms that somebody has opened and not sent yet. */
const opened = kept(() => ({ last: 0, forms: new Map<string, { form: Form; files: number }>() }));

const trusted = (form: Form | undefined, headers: Record<string, string>) =>
  form !== undefined &&
  headers.authorization?.replace(/=+$/, '') ===
    `Basic ${btoa(`${CREDENTIALS[form.user]}:${CREDENTIALS[form.password]}`)}`.replace(/=+$/, '');

const REFUSED = answer({ message: 'Unauthorized' }, 401);
const LAPSED = answer({ message: 'This link has lapsed' }, 410);

export const fileServer = [
  get(
    `${FILES}/rest/forms/v1/:form/payload`,
    ({ params, headers, origin }) => {
      const form = FORMS[params.form];
      if (!trusted(form, headers)) return REFUSED;
      opened.current.last += 1;
      const payloadId = String(opened.current.last);
      opened.current.forms.set(payloadId, { form, files: 0 });
      const links = `${origin}${FILES}/forms/${payloadId}`;
      return answer({
        data: { payloadId, uploadFileLink: `${links}/upload`, submitFormLink: `${links}/submit` },
      });
    },
    'open',
  ),

  post(
    `${FILES}/forms/:id/upload`,
    ({ params, headers, payload }) => {
      const open = opened.current.forms.get(params.id);
      if (!open) return LAPSED;
      if (!trusted(open.form, headers)) return REFUSED;
      if (!Array.isArray(payload) || payload.length === 0) {
        return answer({ message: 'No file' }, 400);
      }
      open.files += payload.length;
      return answer({ data: { message: 'ok' } });
    },
    'open',
  ),

  post(
    `${FILES}/forms/:id/submit`,
    ({ params, headers, payload, origin }) => {
      const open = opened.current.forms.get(params.id);
      if (!open) return LAPSED;
      if (!trusted(open.form, headers)) return REFUSED;
      if (open.form.needsFile && open.files === 0) return answer({ message: 'No file' }, 400);
      opened.current.forms.delete(params.id);
      return answer({ data: open.form.submit(payload, origin + FILES) });
    },
    'open',
  ),

  get(
    `${FILES}/files/:name`,
    ({ params, headers }) =>
      trusted(FORMS.ConsultarFactura, headers)
        ? answer(pdfBytes('Factura electrónica', params.name.replace('.pdf', '')))
        : REFUSED,
    'open',
  ),
];
