import type { World } from './World';

/** One checked request of a signed-in supplier. */
export interface Call {
  world: World;
  supplierId: number;
  /** The platform's origin as the phone sees it, for absolute addresses. */
  origin: string;
  /** The sent fields; lists inside a signed body arrive as JSON text (see `list`). */
  // biome-ignore lint/suspicious/noExplicitAny: each handler knows the fields of its own call
  body: Record<string, any>;
}

/** Answers one path: gives the envelope's `data`, or throws a `Refusal`. */
export type Handler = (call: Call) => unknown;
export type Handlers = Record<string, Handler>;

/** Thrown by a handler to refuse a request. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 500,
  ) {
    super(message);
  }
}

/** A list that was sent as JSON text, or as ids joined by commas. */
export function list<T = string>(value: unknown): T[] {
  if (Array.isArray(value)) return value;
  const text = String(value ?? '');
  if (text.startsWith('[')) return JSON.parse(text);
  return text === '' ? [] : (text.split(',') as T[]);
}

/** One page of rows. The calls use different names for the page number. */
export function page<T>(rows: T[], body: Call['body']): { rows: T[]; total: number } {
  const size = Number(body.pageSize) || 20;
  const start = ((Number(body.page ?? body.pageNum ?? body.pageNumber) || 1) - 1) * size;
  return { rows: rows.slice(start, start + size), total: rows.length };
}
