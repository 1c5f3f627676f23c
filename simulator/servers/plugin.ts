/*
 * Answers the requests of a simulated phone within the Vite server. serve finds the world for the
 * id in the browser's cookie, picks a server by the start of the address and hands it the rest of
 * the path. Addresses that match no prefix go on to the next middleware, and errors go there too.
 * The servers share state through the world, such as its tickets and sessions.
 */
import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Connect, Plugin } from 'vite';
import { sendDocument } from './documents';
import { openCalls, passportCalls, secondCalls, supplierCalls } from './features';
import { backButton, readBody, sendJson, sendPage } from './http';
import { secondApi, supplierApi } from './jsonApis';
import { firstAccountOf } from './passports';
import { sendPersonalData } from './personalData';
import { cardPicture, sampleBanner, samplePicture } from './pictures';
import { streamTexts } from './textMessages';
import { keepPhoto, receiveUpload, sendPicture } from './uploads';
import { type World, worldOf } from './World';

/**
 * path is what follows the prefix, with its query: /sapp/login/login arrives as /login/login. It
 * may be empty or start with a question mark.
 */
type Server = (world: World, path: string, request: IncomingMessage, response: ServerResponse) => unknown;

/** The platform's servers, by the beginning of their addresses. */
const servers: Record<string, Server> = {
  // The browser opens this address without a signature, so the key alone gives access.
  '/sapp/supplierAccountManage/downloadSupplierInfo': (world, path, _request, response) =>
    sendPersonalData(world, new URLSearchParams(path.slice(1)).get('key'), response),
  '/sapp': supplierApi(openCalls, supplierCalls),
  '/node/api': secondApi(passportCalls, secondCalls),
  '/oss/api/oss/uploadFile': (world, _path, request, response) => receiveUpload(world, request, response),
  '/images': (_world, path, _request, response) => {
    const name = decodeURIComponent(path.slice(1));
    // Drawn samples come first. A name that none of the three knows is left to sendPicture, and if
    // that fails too, the answer is 404.
    const sample = samplePicture(name) ?? sampleBanner(name) ?? cardPicture(name);
    if (sample) response.setHeader('Content-Type', 'image/svg+xml').end(sample);
    else if (!sendPicture(name, response)) sendJson(response, {}, 404);
  },
  '/collector/encryptLog': async (_world, _path, request, response) => {
    const isEvents = request.headers['content-type'] === 'application/x-protobuf';
    sendJson(response, {}, isEvents && (await readBody(request)).length > 0 ? 200 : 400);
  },
  '/richText': (_world, path, _request, response) =>
    sendPage(response, '平台协议', `这里是平台网页 ${path.slice(1)} 的内容。`),
  '/mapp/main/index': (_world, _path, _request, response) =>
    sendPage(response, '平台指南', '这里是平台网页的内容。', backButton),
  '/user-research/h5': (_world, _path, _request, response) =>
    sendPage(response, '供应商调研', '感谢您抽出两分钟，告诉我们哪里可以做得更好。', backButton),
  '/documents': (_world, path, _request, response) => sendDocument(path, response),
  '/sup/index': (world, path, _request, response) => {
    const isKnown = world.tickets.has(new URLSearchParams(path.slice(1)).get('ticket') ?? '');
    sendPage(response, '收银台', isKnown ? '账户余额 ￥12,860.50' : '登录已过期，请重新登录', backButton);
  },
  /**
   * Calls that belong to the host and not to the app: its own login, and a way to let all sessions expire.
   */
  '/host/login': async (world, _path, request, response) => {
    const { phone } = JSON.parse((await readBody(request)).toString());
    sendJson(response, { ...world.login(String(phone)), supplierId: firstAccountOf(String(phone)) });
  },
  '/host/photos': async (_world, path, request, response) => {
    const name = `photos${decodeURIComponent(path)}`;
    if (request.method === 'POST') await keepPhoto(name, request, response);
    else if (!sendPicture(name, response)) sendJson(response, {}, 404);
  },
  '/host/texts': (world, _path, request, response) => streamTexts(world, request, response),
  '/host/endSessions': (world, _path, _request, response) => {
    // This leaves the tickets alone, and /login/login needs just a known ticket to open a new
    // session.
    world.sessions.clear();
    sendJson(response, {});
  },
};

/**
 * The start of the header or a semicolon must precede the name, so that a cookie called telephone
 * does not match.
 */
const phoneCookie = /(?:^|;\s*)phone=([\w-]+)/;

function phoneOf(request: IncomingMessage, response: ServerResponse): string {
  const known = phoneCookie.exec(request.headers.cookie ?? '')?.[1];
  if (known) return known;
  const phone = randomUUID();
  response.setHeader('Set-Cookie', `phone=${phone}; Path=/; SameSite=Lax`);
  return phone;
}

const serve: Connect.NextHandleFunction = async (request, response, next) => {
  // Runs before the prefix check, so even a request for the page itself sets the cookie, and later
  // calls carry the same id.
  const world = worldOf(phoneOf(request, response));
  const url = request.url ?? '/';
  // The first match wins, so a longer address must stand above its own beginning, as
  // downloadSupplierInfo does above /sapp. The sign after the prefix must be a slash or a question
  // mark: /sappx does not match /sapp.
  const prefix = Object.keys(servers).find(
    start => url === start || (/^[/?]/.test(url.slice(start.length)) && url.startsWith(start)),
  );
  if (!prefix) return next();
  try {
    // Without await, the rejection of an asynchronous server would bypass the catch and the
    // request would stay unanswered.
    await servers[prefix]!(world, url.slice(prefix.length), request, response);
  } catch (error) {
    next(error);
  }
};

/** Runs the platform's servers in the process that serves the simulated phone. */
export const platformServers = (): Plugin => ({
  name: 'platform-servers',
  // void matters: use returns the middleware app, which is itself a function, and Vite calls a
  // function returned from this hook once its own middlewares are installed.
  configureServer: ({ middlewares }) => void middlewares.use(serve),
  configurePreviewServer: ({ middlewares }) => void middlewares.use(serve),
});
