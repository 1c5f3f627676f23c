import type { BackHandler as NativeBackHandler } from 'react-native';
import { backButtonEvent } from './backButtonEvent';
import { painted } from './painted';

type Handler = () => boolean | null | undefined;

const handlers: Handler[] = [];
const guard = { phone: 'open' };

/** Adds a history entry, so that the browser's back button goes to the app first. */
function holdHistory() {
  if (history.state?.phone !== guard.phone) history.pushState(guard, '');
}

/** The phone's back button: the newest handler is asked first, until one has dealt with it. */
const pressBack = () => handlers.toReversed().some(handler => handler());

let listening = false;
function listen() {
  if (listening) return;
  listening = true;
  void painted().then(holdHistory);
  addEventListener(backButtonEvent, pressBack);
  addEventListener('popstate', () => {
    if (pressBack()) holdHistory();
    else history.back();
  });
}

export const BackHandler = {
  /** The app ends, and the page starts it again. */
  exitApp: () => location.reload(),
  addEventListener(_name: 'hardwareBackPress', handler: Handler) {
    listen();
    handlers.push(handler);
    return {
      remove() {
        const at = handlers.lastIndexOf(handler);
        if (at >= 0) handlers.splice(at, 1);
      },
    };
  },
} as typeof NativeBackHandler;
