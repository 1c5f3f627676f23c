import type { MessagePanel } from '../../cards/dropMsg/DropMsg';
import { changeable } from '../../common/commonUtils';

type Fields = Record<string, unknown>;

/** A push message, with its fields read. Whatever else came with it is kept. */
export interface PushMessage extends Fields {
  /** A number from some servers and a text from others. */
  global_msg_id?: string | number;
  /** What the card shows. */
  panel?: MessagePanel & Fields;
  /** For the page that the message leads to. */
  params: Fields;
}

/** As it comes from the servers: JSON, wholly or in part, and sometimes in the `extras` of another record. */
export type IncomingMessage = string | Fields;

export interface PageAndMore {
  params: Fields;
  panel?: MessagePanel & Fields;
  /** Empty where the message leads nowhere. */
  route: string;
  extras: PushMessage;
}

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function read(value: unknown): Fields {
  const record: unknown = typeof value === 'string' ? JSON.parse(value) : value;
  if (!isRecord(record)) throw new TypeError('A push message, its panel and its parameters are records');
  return record;
}

const routeOf = ({ jump_url, module, page }: Fields) =>
  String(jump_url || (module && page ? `${module}/${page}` : ''));

/** The message with its fields read in place, unless it is frozen, and where it leads. Throws at what is no message. */
export function getPageAndMore(incoming: IncomingMessage): PageAndMore {
  const outer = read(incoming);
  const extras = changeable(isRecord(outer.extras) ? outer.extras : outer) as PushMessage;
  if (extras.panel) extras.panel = read(extras.panel);
  extras.params = read(extras.params || {});
  return { params: extras.params, panel: extras.panel, route: routeOf(extras), extras };
}
