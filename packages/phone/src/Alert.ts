import { Alert as PlatformAlert } from 'react-native';

/** In milliseconds. A tap that comes sooner was meant for the page below the alert. */
const reading = 500;

/** The platform's alert. `Layers` can't ignore an early tap on it, so after one the alert opens again. */
export const Alert = {
  alert(...question: Parameters<typeof PlatformAlert.alert>) {
    const [title, message, buttons, options] = question;
    const askedAt = performance.now();
    const guarded = buttons?.map(({ onPress, ...button }) => ({
      ...button,
      // A button that only closes the alert may do so at once.
      onPress:
        onPress && (() => (performance.now() - askedAt < reading ? Alert.alert(...question) : onPress())),
    }));
    PlatformAlert.alert(title, message, guarded, options);
  },
};
