/*
 * Takes picture uploads, keeps them in memory and sends them back. `grantUpload` hands out a
 * token, `receiveUpload` demands it and stores the file under a new random path, and `sendPicture`
 * finds the picture by that path. Photos of the gallery go into the same map through `keepPhoto`.
 * Tokens belong to one world, but the pictures are shared by all.
 */
import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { readBody, sendJson } from './http';
import type { World } from './World';

interface StoredPicture {
  type: string;
  bytes: Buffer;
}

const pictures = new Map<string, StoredPicture>();
/**
 * Weak keys let the tokens go together with their world.
 */
const uploadTokens = new WeakMap<World, Set<string>>();

/** A token that lets this phone upload. */
export function grantUpload(world: World): string {
  const token = `upload-${randomUUID()}`;
  const granted = uploadTokens.get(world) ?? new Set();
  // `add` returns the set itself, so this line stores a new set and an extended one alike.
  uploadTokens.set(world, granted.add(token));
  return token;
}

export async function receiveUpload(world: World, request: IncomingMessage, response: ServerResponse) {
  const { 'oss-auth': token, 'app-code': appCode, 'content-type': type = '' } = request.headers;
  if (!appCode || !uploadTokens.get(world)?.has(String(token))) {
    return sendJson(response, { ret: 0, error: { code: 401, msg: '上传凭证无效' } });
  }
  // `Response` serves as the form parser. It needs the request's content type, which carries the
  // boundary between the parts.
  const form = await new Response(new Uint8Array(await readBody(request)), {
    headers: { 'Content-Type': type },
  }).formData();
  const file = (form as unknown as Map<string, File | string>).get('file');
  // A string here is a plain form field and not a file.
  if (!file || typeof file === 'string')
    return sendJson(response, { ret: 0, error: { code: 400, msg: '没有收到文件' } });
  const path = `uploads/${randomUUID()}`;
  const origin = `http://${request.headers.host}`;
  pictures.set(path, { type: file.type, bytes: Buffer.from(await file.arrayBuffer()) });
  sendJson(response, { ret: 1, data: { fid: path, furl: `${origin}/images/${path}` } });
}

/** A picture in the phone's own gallery, kept under its file name until the app reads it. */
export async function keepPhoto(path: string, request: IncomingMessage, response: ServerResponse) {
  pictures.set(path, {
    type: request.headers['content-type'] ?? 'image/jpeg',
    bytes: await readBody(request),
  });
  sendJson(response, {});
}

/** Whether an upload with this id was received. */
export const isStored = (fileId: unknown): boolean =>
  String(fileId).startsWith('uploads/') && pictures.has(String(fileId));

/**
 * False leaves the response untouched, so the caller can still answer it.
 */
export function sendPicture(path: string, response: ServerResponse): boolean {
  const picture = pictures.get(path);
  if (!picture) return false;
  response.setHeader('Content-Type', picture.type || 'image/jpeg');
  response.end(picture.bytes);
  return true;
}
