/*
 * Turns an action sheet's options into buttons of the shared alert, each of which reports its
 * index.
 */
import type { ActionSheetIOSOptions } from 'react-native';
import { Alert } from './alert';

/** The action sheet of iOS, shown here as a dialog. */
export const ActionSheetIOS = {
  showActionSheetWithOptions(
    { title, message, options, cancelButtonIndex, destructiveButtonIndex }: ActionSheetIOSOptions,
    onChoose: (index: number) => void,
  ) {
    // The index may be a number, a list or missing: 2 becomes [2], and undefined becomes an empty
    // list. An index that is also the cancel button counts as cancel.
    const destructive = [destructiveButtonIndex ?? []].flat();
    const buttons = options.map((text, index) => ({
      text,
      onPress: () => onChoose(index),
      style: index === cancelButtonIndex ? 'cancel' : destructive.includes(index) ? 'destructive' : 'default',
    }));
    Alert.alert(title ?? '', message, buttons as Parameters<typeof Alert.alert>[2]);
  },
};
