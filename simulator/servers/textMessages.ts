import type { IncomingMessage, ServerResponse } from 'node:http';
import type { World } from './World';

interface Texts {
  newest?: string;
  readers: Set<ServerResponse>;
}

const sent = new WeakMap<World, Texts>();

function textsOf(world: World): Texts {
  const texts = sent.get(world) ?? { readers: new Set() };
  sent.set(world, texts);
  return texts;
}

const tell = (reader: ServerResponse, text: string) => reader.write(`data: ${text}\n\n`);

/** Sends a text message to another person's phone. The simulator shows it beside the simulated phone. */
export function sendText(world: World, phone: string, text: string): void {
  const texts = textsOf(world);
  texts.newest = `${phone}: ${text}`;
  for (const reader of texts.readers) tell(reader, texts.newest);
}

/** Streams the messages to a page, beginning with the newest one. */
export function streamTexts(world: World, request: IncomingMessage, response: ServerResponse): void {
  const { newest, readers } = textsOf(world);
  response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
  response.write('\n');
  if (newest) tell(response, newest);
  readers.add(response);
  request.on('close', () => readers.delete(response));
}
