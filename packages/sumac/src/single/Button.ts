/*
 * Binds the button to the older release, so `useRelease` inside it returns `older`.
 */
import { Button as Shared } from '../Button/Button';
import { bindOlder } from './bindOlder';

export const Button = bindOlder(Shared);
