import { bindRelease } from '../foundation/release';
import { older } from '../releases';

// Components of the older release one by one, for first pages: the package's index binds fifty at once.

export const bindOlder = bindRelease(older);
