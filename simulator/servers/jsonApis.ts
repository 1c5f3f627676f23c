import type { IncomingMessage, ServerResponse } from 'node:http';
import { settingsFile } from '../../settings/check.cjs';
import { type Call, type Handlers, Refusal } from './call';
import { readBody, sendJson } from './http';
import { isSigned } from './signature';
import type { World } from './World';

const { SALTS } = settingsFile('simulator').settings.production;

const originOf = ({ headers }: IncomingMessage) => `http://${headers.host}`;

const expired = () => new Refusal('登录已过期，请重新登录', 8014);

async function signedBody(request: IncomingMessage): Promise<Call['body']> {
  const text = (await readBody(request)).toString();
  const body = text ? JSON.parse(text) : {};
  if (!isSigned(body, SALTS)) throw new Refusal('签名错误', 8001);
  return body;
}

function sessionOf(world: World, token: unknown) {
  const session = world.sessions.get(String(token));
  if (!session) throw expired();
  return session;
}

type MessageField = 'msg' | 'message';

/** Sends the result in the envelope. A refusal has HTTP status 200 too. */
async function answer(response: ServerResponse, field: MessageField, work: () => Promise<unknown>) {
  try {
    sendJson(response, { ret: 1, data: (await work()) ?? null });
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    sendJson(response, { ret: 0, error: { code: error.code, [field]: error.message } });
  }
}

/** Also logs the call, so that the developer sees that its handler is missing. */
function sendUnknown(response: ServerResponse, call: string) {
  console.warn(`No such call: ${call}`);
  sendJson(response, { message: `No such call: ${call}` }, 404);
}

/** Paths that a passport may call before it has chosen a supplier account. */
export type OpenHandlers = Record<string, (world: World, body: Call['body']) => unknown>;

export function supplierApi(open: OpenHandlers, handlers: Handlers) {
  return async (world: World, path: string, request: IncomingMessage, response: ServerResponse) => {
    const free = open[path];
    const handler = handlers[path];
    if (!free && !handler) return sendUnknown(response, path);
    await answer(response, 'msg', async () => {
      const body = await signedBody(request);
      if (free) return free(world, body);
      return handler!({
        world,
        body,
        supplierId: sessionOf(world, body.token).supplierId,
        origin: originOf(request),
      });
    });
  };
}

/** Calls of the second server for which a passport is enough, by method and path. */
export type PassportHandlers = Partial<Record<string, (call: Pick<Call, 'world' | 'body'>) => unknown>>;

/**
 * The second server reads the session from the headers. Without a valid one, it answers with HTTP status 403.
 */
export function secondApi(forPassports: PassportHandlers, handlers: Handlers) {
  return async (world: World, path: string, request: IncomingMessage, response: ServerResponse) => {
    const url = new URL(path, 'http://localhost');
    const line = `${request.method} ${url.pathname}`;
    const free = forPassports[line];
    const found = findHandler(handlers, line);
    if (!free && !found) return sendUnknown(response, line);
    const session = world.sessions.get(String(request.headers.token));
    const isWelcome = session !== undefined || (free && world.tickets.has(String(request.headers.ticket)));
    if (!isWelcome) return sendJson(response, { message: '需要登陆' }, 403);
    await answer(response, 'message', async () => {
      const sent =
        request.method === 'GET' ? Object.fromEntries(url.searchParams) : await signedBody(request);
      if (free) return free({ world, body: sent });
      return found!.handler({
        world,
        body: { ...sent, ...found!.fields },
        supplierId: session!.supplierId,
        origin: originOf(request),
      });
    });
  };
}

/** Handlers may name parts of the path: "GET /orders/:id/comments". */
function findHandler(handlers: Handlers, line: string) {
  for (const [pattern, handler] of Object.entries(handlers)) {
    const match = new RegExp(`^${pattern.replace(/:(\w+)/g, '(?<$1>[^/]+)')}$`).exec(line);
    if (match) {
      const fields = Object.entries(match.groups ?? {}).map(([name, value]) => [
        name,
        decodeURIComponent(value),
      ]);
      return { handler, fields: Object.fromEntries(fields) as Record<string, string> };
    }
  }
  return undefined;
}
