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

/** With what a call fails when no usable answer came. */
export interface TransportFailure extends Origin {
  url: string;
  status?: number;
  message: string;
  /** Nobody has said no: the server may have taken what it was sent. */
  isUnanswered: boolean;
  /** The server no longer knows who asks. */
  isStranger: boolean;
  /** As in an envelope: some servers refuse by the status alone. */
  error?: ApiEnvelope['error'];
}

const toastSeconds = 2;

/** Lists travel as JSON text; absent fields stay behind. */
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

/** Why no answer came, for people: the transport's own words are English and speak of codes. */
const reasonFor = (error: AxiosError) => (isTimeout(error) ? '系统超时' : '请求失败');

/** What a failed answer tells people; a server that breaks down speaks English, and a gateway sends a page. */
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
    // Above a page that can be used meanwhile.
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

/** A network or gateway may answer with a page of its own: it is neither the server's word nor a success. */
const isPage = (body: unknown): boolean => typeof body === 'string' && /^\s*</.test(body);

function withoutPages<T>(answer: AxiosResponse<T>): AxiosResponse<T> {
  if (isPage(answer.data)) throw { config: answer.config, response: answer };
  return answer;
}

/** Reads the envelope: the codes that end a session do so whatever `ret` says. */
function readEnvelope<T>(
  envelope: ApiEnvelope<T> | undefined | '',
  page: string,
  endSession: (reason?: string) => void,
): T {
  // An answer without a body is a success with nothing.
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

/** The supplier app API. Succeeds with the envelope's `data`, fails with the envelope or a transport failure. */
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

/** A gateway's page says nothing of the session. */
const isStranger = ({ response }: AxiosError) => response?.status === 403 && !isPage(response.data);

const nodeWords: FailureWords = {
  told: error =>
    isTimeout(error) ? '系统超时' : isStranger(error) ? '需要登陆' : (saidBy(error) ?? '系统错误'),
  message: () => '',
  // Who applies with his passport alone has none to lose.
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

/** The upload server. Hands on the whole answer: judging its body is the caller's work. */
export async function fileRequest<T = unknown>(request: RequestRecord): Promise<FileAnswer<T>> {
  const session = thisSession();
  const page = thisPage();
  try {
    // The transport writes `Content-Type` itself: only it knows the boundary between the form's parts.
    const { data, status, headers } = await session.own(fileClient.request<T>(request));
    return { data, status, headers: { ...headers } };
  } catch (error) {
    throw transportFailure(error as AxiosError, page, reasonFor(error as AxiosError));
  }
}
