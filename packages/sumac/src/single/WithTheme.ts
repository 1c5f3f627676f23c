/*
 * Binds the token provider to the older release, so overrides are spread over `olderTokens`.
 */
import { WithTheme as Shared } from '../foundation/theme';
import { bindOlder } from './bindOlder';

export const WithTheme = bindOlder(Shared);
