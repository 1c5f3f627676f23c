import { Alert as PlatformAlert } from 'react-native';

/** In milliseconds: an answer that comes sooner was a tap on what lay there before. */
const reading = 500;

/** React Native's alert. `Layers` sees no touch on it, so an answer that comes too soon brings the question back. */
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
