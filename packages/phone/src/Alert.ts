import { Alert as PlatformAlert } from 'react-native';

/** In milliseconds. An answer that comes sooner was a tap meant for the page below. */
const reading = 500;

/** React Native's alert. `Layers` can't see its touches, so an answer that comes too soon opens it again. */
export const Alert: Pick<typeof PlatformAlert, 'alert'> = {
  alert(title, message, buttons, options) {
    const askedAt = performance.now();
    const guarded = buttons?.map(({ onPress, ...button }) => ({
      ...button,
      // A button that only closes the alert may do so at once.
      onPress: onPress && (() => (performance.now() - askedAt < reading ? ask() : onPress())),
    }));
    const ask = () => PlatformAlert.alert(title, message, guarded, options);
    ask();
  },
};
