/*
 * Shows native-style alerts as a layer over the page, in the look of the simulated system. Each
 * call to alert draws one dialog and registers one back handler, and close removes both together.
 * Choosing a button closes the dialog and then runs that button's callback. Dismissing it, by the
 * back button or a press outside, runs onDismiss instead and is possible only on Android when the
 * caller allows it.
 */
import type { AlertButton, AlertOptions, Alert as NativeAlert } from 'react-native';
import { Pressable, StyleSheet, Text, View } from 'react-native-web';
import { BackHandler } from './backHandler';
import { showLayer } from './layer';
import { Platform } from './platform';

const isIOS = Platform.OS === 'ios';

interface DialogProps {
  title?: string;
  message?: string;
  buttons: AlertButton[];
  onChoose: (button: AlertButton) => void;
  /**
   * Left undefined when the dialog can't be dismissed, so that the shade takes the press and
   * nothing happens.
   */
  onPressOutside?: () => void;
}

function AlertDialog({ title, message, buttons, onChoose, onPressOutside }: DialogProps) {
  // iOS puts two buttons side by side and more below each other; Android lines them up at the right.
  const stacked = isIOS && buttons.length > 2;
  // The Pressable comes before the dialog and lies under it, so only presses beside the dialog
  // reach it. Its tabIndex of -1 keeps it out of the keyboard's path.
  return (
    <View style={styles.shade}>
      <Pressable style={StyleSheet.absoluteFill} onPress={onPressOutside} tabIndex={-1} />
      <View
        role={'alertdialog' as 'alert'}
        aria-modal
        aria-label={title}
        style={[styles.dialog, look.dialog]}
      >
        <View style={look.text}>
          {title ? <Text style={[styles.title, look.title]}>{title}</Text> : null}
          {message ? <Text style={[styles.message, look.message]}>{message}</Text> : null}
        </View>
        <View style={[look.buttons, stacked && styles.stacked]}>
          {buttons.map((button, index) => (
            <Pressable
              key={index}
              accessibilityRole="button"
              onPress={() => onChoose(button)}
              style={[
                look.button,
                stacked && styles.stackedButton,
                index > 0 && !stacked && look.laterButton,
              ]}
            >
              <Text style={[look.buttonText, button.style && look[button.style]]}>{button.text ?? 'OK'}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
}

function alert(title: string, message?: string, given?: AlertButton[], options: AlertOptions = {}) {
  // An empty list counts as none, so there is always a button to close the dialog with.
  const buttons = given?.length ? given : [{ text: 'OK' }];
  const dismiss = () => {
    close();
    options.onDismiss?.();
  };
  const onChoose = (button: AlertButton) => {
    // Closes first, so a callback that opens another alert finds this one and its back handler
    // already gone.
    close();
    button.onPress?.();
  };
  // Only Android can dismiss a dialog without an answer, and only if the caller allows it.
  const cancelable = !isIOS && options.cancelable === true;
  const back = BackHandler.addEventListener('hardwareBackPress', () => {
    if (cancelable) dismiss();
    // Returning true even when nothing is dismissed stops older handlers, which would otherwise
    // navigate behind the open dialog.
    return true;
  });
  const hide = showLayer(
    <AlertDialog
      title={title}
      message={message}
      buttons={buttons}
      onChoose={onChoose}
      onPressOutside={cancelable ? dismiss : undefined}
    />,
    980,
  );
  // Declared after the functions that call it, which works because they run only on a later press,
  // when back and hide are set too.
  const close = () => {
    back.remove();
    hide();
  };
}

export const Alert = { alert } as typeof NativeAlert;

/**
 * Shared by both systems. The stacked entries stand after those of the look in the style lists, so
 * column replaces row and a flex of 0 replaces 1.
 */
const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    pointerEvents: 'auto',
  },
  dialog: { overflow: 'hidden' },
  title: { fontWeight: '600', color: '#1C1C1E' },
  message: { color: '#3C3C43' },
  stacked: { flexDirection: 'column' },
  stackedButton: { flex: 0, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#C6C6C8' },
});

/**
 * Has the same keys as the iOS look, some of them empty, because the dialog looks up entries by
 * name, including one for each button style.
 */
const android = StyleSheet.create({
  dialog: { width: 312, borderRadius: 20, backgroundColor: '#FFFFFF' },
  text: { padding: 24, paddingBottom: 12, gap: 12 },
  title: { fontSize: 20 },
  message: { fontSize: 15, lineHeight: 22 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', flexWrap: 'wrap', padding: 12 },
  button: { paddingVertical: 10, paddingHorizontal: 14, borderRadius: 20 },
  laterButton: {},
  buttonText: { fontSize: 15, fontWeight: '600', color: '#00796B' },
  default: {},
  cancel: {},
  destructive: {},
});

const ios = StyleSheet.create({
  dialog: { width: 270, borderRadius: 14, backgroundColor: '#F9F9F9' },
  text: { padding: 18, gap: 4 },
  title: { fontSize: 17, textAlign: 'center' },
  message: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#C6C6C8' },
  button: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  laterButton: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: '#C6C6C8' },
  buttonText: { fontSize: 17, color: '#007AFF' },
  default: {},
  cancel: { fontWeight: '600' },
  destructive: { color: '#FF3B30' },
});

/**
 * Chosen once when the module loads, so a change of system takes effect only after the page loads
 * again.
 */
const look = isIOS ? ios : android;
