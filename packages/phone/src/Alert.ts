import { Alert as PlatformAlert } from 'react-native';

// In milliseconds. An answer that comes sooner was a tap meant for the page below.
const afterQuestion = 500;
const afterEarlyAnswer = 400;

/** React Native's alert. `Layers` can't see its touches, so an answer that comes too soon opens it again. */
export const Alert: Pick<typeof PlatformAlert, 'alert'> = {
  alert(title, message, buttons, options) {
    let answerableAt = performance.now() + afterQuestion;
    function answer(onPress: () => void) {
      const now = performance.now();
      if (now >= answerableAt) return onPress();
      answerableAt = Math.max(answerableAt, now + afterEarlyAnswer);
      ask();
    }
    const guarded = buttons?.map(({ onPress, ...button }) => ({
      ...button,
      // A button that only closes the alert may do so at once.
      onPress: onPress && (() => answer(onPress)),
    }));
    const ask = () => PlatformAlert.alert(title, message, guarded, options);
    ask();
  },
};
