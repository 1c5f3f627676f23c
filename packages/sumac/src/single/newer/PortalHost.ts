/*
 * Binds the portal host to the newer release, so it enters `newer.portals`, not `older.portals`.
 */
import { PortalHost as Shared } from '../../foundation/portal';
import { bindRelease } from '../../foundation/release';
import { newer } from '../../releases';

export const PortalHost = bindRelease(newer)(Shared);
