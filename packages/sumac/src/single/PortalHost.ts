/*
 * Binds the portal host to the older release, so it enters `older.portals`.
 */
import { PortalHost as Shared } from '../foundation/portal';
import { bindOlder } from './bindOlder';

export const PortalHost = bindOlder(Shared);
