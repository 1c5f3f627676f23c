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

/** What the platform knows of one simulated phone. Each browser gets its own, so that nobody disturbs another. */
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
  // The one used last stands last.
  worlds.delete(phoneId);
  worlds.set(phoneId, world);
  const [unused] = worlds.keys();
  if (worlds.size > mostWorlds && unused) worlds.delete(unused);
  return world;
}

/**
 * A part of the platform's data, made anew for each phone and supplier when it is first needed, and kept
 * in memory from then on: `const orders = supplierState(() => sampleOrders())`, then `orders(call)`.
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
