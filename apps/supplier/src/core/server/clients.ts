import { Toast } from '@zv/legacy-kit';
import axios, {
  type AxiosError,
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { envConfig, settings } from '../config/environment';
import { deviceFields, deviceToken, passportTicket, sessionToken } from './commonFields';
import type { ApiEnvelope } from './envelope';
import { type Body, RequestSigner } from './RequestSigner';
import { withoutNulls } from './records';
import { saysExpired } from './refusals';
import { type Origin, thisPage } from './telling';
import { thisSession } from './thisSession';

export interface RequestRecord {
  url: string;
  method?: 'GET' | 'POST' | 'PUT' | 'get' | 'post' | 'put';
  /** Query fields of a GET. */
  params?: Body;
  data?: Body | FormData;
  headers?: Record<string, string>;
}

/** What a call rejects with when no usable answer came. */
export interface TransportFailure extends Origin {
  url: string;
  status?: number;
  message: string;
  /** The server has not refused, so it may have processed the request. */
  isUnanswered: boolean;
  /** The server says that the user is not logged in. */
  isStranger: boolean;
  /** The reason, as in an envelope. Some servers refuse with an HTTP status only. */
  error?: ApiEnvelope['error'];
}

const toastSeconds = 2;

/** Sends lists as JSON text and leaves out missing fields. */
function normalise(body: Body): Body {
  const present = Object.entries(body).filter(([, value]) => value !== undefined && value !== null);
  return Object.fromEntries(
    present.map(([name, value]) => [name, Array.isArray(value) ? JSON.stringify(value) : value]),
  );
}

const signed = (body: Body) => new RequestSigner(normalise(body)).getSign();

type Prepare = (request: InternalAxiosRequestConfig) => void;
type Words = (error: AxiosError) => string;

const isTimeout = (error: AxiosError) => error.code === 'ECONNABORTED' || error.code === 'ETIMEDOUT';

/** Why no answer came, in the user's language: the HTTP client's own messages are English. */
const reasonFor = (error: AxiosError) => (isTimeout(error) ? '系统超时' : '请求失败');

/**
 * The server's own message, if it is Chinese. A crashed server answers in English, and a gateway with an HTML
 * page.
 */
function saidBy({ response }: AxiosError): string | undefined {
  const data = response?.data;
  const said = String(
    (typeof data === 'object' ? (data as { message?: string } | null)?.message : data) ?? '',
  );
  return /[\u4e00-\u9fff]/.test(said) && !isPage(said) ? said : undefined;
}

function transportFailure(error: AxiosError, page: string, words: string, message = words): TransportFailure {
  const { baseURL = '', url = '' } = error.config ?? {};
  const status = error.response?.status;
  const isRefused = status !== undefined && status >= 400 && (status < 500 || saidBy(error) !== undefined);
  return {
    url: `${baseURL}/${url.replace(/^\//, '')}`,
    status,
    message,
    isUnanswered: !isRefused,
    isStranger: isStranger(error),
    page,
    // The last argument keeps the page below usable.
    tell: () => void Toast.fail(words, toastSeconds, null, false),
    ...(isRefused && { error: { message: saidBy(error) ?? words } }),
  };
}

function makeClient(baseURL: string, timeout: number, prepare?: Prepare): AxiosInstance {
  const client = axios.create({ baseURL, timeout, headers: { Accept: 'application/json' } });
  client.interceptors.request.use(request => {
    prepare?.(request);
    return request;
  });
  return client;
}

/** A network or gateway may answer with an HTML page of its own. That counts as a failure. */
const isPage = (body: unknown): boolean => typeof body === 'string' && /^\s*</.test(body);

function withoutPages<T>(answer: AxiosResponse<T>): AxiosResponse<T> {
  if (isPage(answer.data)) throw { config: answer.config, response: answer };
  return answer;
}

/** Reads the envelope. Error codes that end a session do so even if `ret` says success. */
function readEnvelope<T>(
  envelope: ApiEnvelope<T> | undefined | '',
  page: string,
  endSession: (reason?: string) => void,
): T {
  // An answer without a body counts as a success without data.
  const { ret, data, error } = (envelope || {}) as ApiEnvelope<T>;
  if (saysExpired(error) && sessionToken()) endSession(error?.message ?? error?.msg);
  if (ret < 1) throw { ...(envelope as ApiEnvelope), page };
  return withoutNulls(data as T);
}

interface FailureWords {
  /** What the user reads. */
  told: Words;
  /** What the caller gets, if not the same. */
  message?: Words;
  /** Whether the failure says that the session has ended. */
  endsSession?: (error: AxiosError) => boolean;
}

function jsonClient(client: AxiosInstance, { told, message, endsSession }: FailureWords) {
  return async <T>(request: RequestRecord): Promise<T> => {
    const session = thisSession();
    const page = thisPage();
    const answer = await session
      .own(client.request<ApiEnvelope<T>>(request))
      .then(withoutPages)
      .catch((error: AxiosError) => {
        if (endsSession?.(error)) session.end(told(error));
        throw transportFailure(error, page, told(error), message?.(error));
      });
    return readEnvelope(answer.data, page, session.end);
  };
}

const hasBody = (request: InternalAxiosRequestConfig) => /^(post|put)$/i.test(request.method ?? 'get');

/**
 * The supplier API. Resolves with the envelope's `data`, rejects with the envelope or a transport failure.
 */
export const apiRequest = jsonClient(
  makeClient(envConfig.BASE_URL, 6000, request => {
    request.headers.set('Device-Token', deviceToken());
    if (hasBody(request))
      request.data = signed({ ...request.data, token: sessionToken(), ...deviceFields() });
  }),
  { told: reasonFor },
);

const prepareForNode: Prepare = request => {
  const token = sessionToken();
  request.headers.set('Device-Token', deviceToken());
  if (token) request.headers.set('token', token);
  else request.headers.set('ticket', passportTicket() ?? '');
  if (hasBody(request)) request.data = signed({ ...request.data, ...deviceFields() });
};

/** A 403 with an HTML page comes from a gateway and doesn't mean that the session has ended. */
const isStranger = ({ response }: AxiosError) => response?.status === 403 && !isPage(response.data);

const nodeWords: FailureWords = {
  told: error =>
    isTimeout(error) ? '系统超时' : isStranger(error) ? '需要登陆' : (saidBy(error) ?? '系统错误'),
  message: () => '',
  // A user who is still applying to become a supplier has no session that could end.
  endsSession: error => isStranger(error) && Boolean(sessionToken()),
};

const nodeClient = (baseURL: string) => jsonClient(makeClient(baseURL, 6000, prepareForNode), nodeWords);

/** The second API server. */
export const nodeRequest = nodeClient(`${envConfig.NODE_SERVER}/api`);
/** A development instance of it. */
export const devNodeRequest = nodeClient(`${settings.devNodeServer}/api`);

const fileClient = makeClient(envConfig.BASE_OSS_URL, 10000);

export interface FileAnswer<T = unknown> {
  data: T;
  status: number;
  headers: Record<string, unknown>;
}

/** The upload server. Returns the whole answer: the caller must check its body. */
export async function fileRequest<T = unknown>(request: RequestRecord): Promise<FileAnswer<T>> {
  const session = thisSession();
  const page = thisPage();
  try {
    // The HTTP client adds `Content-Type` itself: only it knows the boundary between the form's parts.
    const { data, status, headers } = await session.own(fileClient.request<T>(request));
    return { data, status, headers: { ...headers } };
  } catch (error) {
    throw transportFailure(error as AxiosError, page, reasonFor(error as AxiosError));
  }
}
