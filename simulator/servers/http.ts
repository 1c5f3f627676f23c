/*
 * Reads whole request bodies and writes complete JSON or HTML answers; sendJson and sendPage end
 * the response, so other headers must be set before they are called.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  // The bytes are joined before anyone decodes them, because a chunk may end in the middle of a
  // multi-byte character.
  return Buffer.concat(chunks);
}

export function sendJson(response: ServerResponse, body: unknown, status = 200): void {
  response.statusCode = status;
  response.setHeader('Content-Type', 'application/json; charset=utf-8');
  response.end(JSON.stringify(body));
}

/** A back button inside the page, which tells the app that the user wants to leave. */
export const backButton = `<button style="font:inherit;padding:8px 24px" onclick="ReactNativeWebView.postMessage('back')">返回</button>`;

export function sendPage(response: ServerResponse, title: string, text: string, foot = ''): void {
  // Both signs are replaced in one pass, so the ampersand of a freshly inserted entity is not
  // escaped a second time.
  const safe = (value: string) => value.replace(/[<&]/g, sign => (sign === '<' ? '&lt;' : '&amp;'));
  response.setHeader('Content-Type', 'text/html; charset=utf-8');
  response.end(
    `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">` +
      `<title>${safe(title)}</title><body style="font:16px/1.7 sans-serif;color:#333;padding:8px 16px">` +
      `<h3>${safe(title)}</h3><p>${safe(text)}</p>${foot}</body>`,
  );
}
