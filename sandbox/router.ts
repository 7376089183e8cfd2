import type { Person } from './members';

// Where the services live. {S}/ulvex/api/ is one tree: several bases of the application lead there.
export const API = '/ulvex/api/';
export const PORTAL = '/ulvex/api/portalservicedxp/v1.0.0/';
export const PORTALES = '/ulvex/api/portales/1.0.0/';
export const CONNECTOR = '/conector/';
export const FILES = '/mft';
export const BOOKING = '/brimora/';
export const DOCUMENTS = '/v1/projects/:project/databases/(default)/documents/';

/**
 * Who may ask. "session": a valid bearer, and a valid service ticket when the call came through the
 * middleware. "early": a valid bearer alone, for what a cold start or a login needs. "open":
 * anybody; the handler looks at the credentials itself, if there are any.
 */
export type Access = 'session' | 'early' | 'open';

type Call<Param extends string = string> = {
  params: Record<Param, string>;
  query: Record<string, string>;
  /** Names in small letters. */
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: each handler knows what its callers send
  payload: any;
  /** The person whom the request names, else who is signed in. */
  member?: Person;
  /** Where the request was sent to, for whole addresses in answers. */
  origin: string;
};

/** A body of text or bytes goes out as it is, anything else as JSON. */
export type Answer = { status: number; body: unknown };

type Handler<Param extends string> = (call: Call<Param>) => Answer | Promise<Answer>;

export type Route = { method: string; path: string[]; access: Access; handle: Handler<string> };

type Params<Path extends string> = Path extends `${string}/:${infer Name}/${infer Rest}`
  ? Name | Params<`/${Rest}`>
  : Path extends `${string}/:${infer Name}`
    ? Name
    : never;

const declare =
  (method: string) =>
  <const Path extends string>(
    path: Path,
    handle: Handler<Params<Path>>,
    access: Access = 'session',
  ): Route => ({ method, path: segments(path), access, handle: handle as Handler<string> });

/** `get(`${API}transacciones/producto/:product`, ({ params }) => ok([…]))` */
export const get = declare('GET');
export const post = declare('POST');
export const put = declare('PUT');

/** A plain answer. */
export const answer = (body: unknown, status = 200): Answer => ({ status, body });

/** The usual envelope. */
export const ok = (data: unknown[] = [], responseCode: number | string = 200) =>
  answer({
    response: { responseCode, responseDescription: Number(responseCode) === 200 ? 'OK' : 'ERROR' },
    data,
  });

const segments = (path: string) => path.replace(/\/$/, '').split('/');

const fits = (route: Route, path: string[]) =>
  route.path.length === path.length &&
  route.path.every((part, index) => part.startsWith(':') || part === path[index]);

/** The route of a path, whose segments are unescaped already, and the values in it. */
export function findRoute(routes: Route[], method: string, path: string[]) {
  // A final slash may be one too many, or follow an empty last value: tries both.
  const forms = path.at(-1) === '' ? [path.slice(0, -1), path] : [path];
  for (const form of forms) {
    const route = routes.find((one) => one.method === method && fits(one, form));
    if (route) {
      const values = route.path.flatMap((part, index) =>
        part.startsWith(':') ? [[part.slice(1), form[index]]] : [],
      );
      return { route, params: Object.fromEntries(values) as Record<string, string> };
    }
  }
}
