import { bindRelease } from '../foundation/release';
import { older } from '../releases';

// Binds single components for first pages, since the package's index would load all fifty.

export const bindOlder = bindRelease(older);
