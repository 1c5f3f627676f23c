import { randomUUID } from 'node:crypto';

export interface Passport {
  phone: string;
  ticket: string;
}

export interface Session {
  token: string;
  passport: Passport;
  supplierId: number;
}

/**
 * The platform's data for one simulated phone. Each browser has its own, so that users don't affect each
 * other.
 */
export class World {
  readonly tickets = new Map<string, Passport>();
  readonly sessions = new Map<string, Session>();

  login(phone: string): Passport {
    const passport = { phone, ticket: `ticket-${randomUUID()}` };
    this.tickets.set(passport.ticket, passport);
    return passport;
  }

  openSession(passport: Passport, supplierId: number): Session {
    const session = { token: `token-${randomUUID()}`, passport, supplierId };
    this.sessions.set(session.token, session);
    return session;
  }
}

const worlds = new Map<string, World>();
const mostWorlds = 200;

export function worldOf(phoneId: string): World {
  const world = worlds.get(phoneId) ?? new World();
  // Moves the phone to the end of the map, which is sorted by last use.
  worlds.delete(phoneId);
  worlds.set(phoneId, world);
  const [unused] = worlds.keys();
  if (worlds.size > mostWorlds && unused) worlds.delete(unused);
  return world;
}

/**
 * Data of the platform, created for each phone and supplier at the first access and then kept in memory:
 * `const orders = supplierState(() => sampleOrders())`, then `orders(call)`.
 */
export function supplierState<T>(make: (supplierId: number) => T) {
  const made = new WeakMap<World, Map<number, T>>();
  return ({ world, supplierId }: { world: World; supplierId: number }): T => {
    const ofWorld = made.get(world) ?? new Map<number, T>();
    made.set(world, ofWorld);
    if (!ofWorld.has(supplierId)) ofWorld.set(supplierId, make(supplierId));
    return ofWorld.get(supplierId)!;
  };
}
