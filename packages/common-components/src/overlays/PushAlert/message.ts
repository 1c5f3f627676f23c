import type { MessagePanel } from '../../cards/dropMsg/DropMsg';
import { changeable } from '../../common/commonUtils';

type Fields = Record<string, unknown>;

/** A push message with parsed fields. Unknown fields are kept. */
export interface PushMessage extends Fields {
  /** A number from some servers and a text from others. */
  global_msg_id?: string | number;
  /** What the card shows. */
  panel?: MessagePanel & Fields;
  /** The params of the page that the message opens. */
  params: Fields;
}

/**
 * A message as servers send it: JSON as a whole or in single fields, and sometimes in the `extras` of another
 * record.
 */
export type IncomingMessage = string | Fields;

export interface PageAndMore {
  params: Fields;
  panel?: MessagePanel & Fields;
  /** Empty if the message opens no page. */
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

/**
 * Parses the fields in the message itself, unless it is frozen, and finds its route. Throws if it isn't a
 * message.
 */
export function getPageAndMore(incoming: IncomingMessage): PageAndMore {
  const outer = read(incoming);
  const extras = changeable(isRecord(outer.extras) ? outer.extras : outer) as PushMessage;
  if (extras.panel) extras.panel = read(extras.panel);
  extras.params = read(extras.params || {});
  return { params: extras.params, panel: extras.panel, route: routeOf(extras), extras };
}
