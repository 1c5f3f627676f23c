/*
 * Issues random download keys per world and, for a valid key, sends the phone numbers of that
 * world's tickets as a text file.
 */
import { randomUUID } from 'node:crypto';
import type { ServerResponse } from 'node:http';
import { sendJson } from './http';
import type { World } from './World';

const keys = new WeakMap<World, Set<string>>();

/** A key that opens the download once. */
export function grantDownload(world: World): string {
  const key = randomUUID();
  const granted = keys.get(world) ?? new Set();
  keys.set(world, granted.add(key));
  return key;
}

export function sendPersonalData(world: World, key: string | null, response: ServerResponse) {
  // delete both checks the key and uses it up, so a second request with it gets 403, as does a
  // world without grants.
  if (!keys.get(world)?.delete(key ?? '')) return sendJson(response, { message: '下载链接已失效' }, 403);
  response.setHeader('Content-Type', 'text/plain; charset=utf-8');
  response.setHeader('Content-Disposition', 'attachment; filename="personal-data.txt"');
  response.end([...world.tickets.values()].map(({ phone }) => `手机号：${phone}`).join('\n'));
}
