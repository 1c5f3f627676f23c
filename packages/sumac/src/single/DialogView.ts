/*
 * Binds the dialog view to the older release, with no provider needed above it.
 */
import { DialogView as Shared } from '../Dialog/DialogView';
import { bindOlder } from './bindOlder';

export const DialogView = bindOlder(Shared);
