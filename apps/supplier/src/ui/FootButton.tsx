import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ActionButton } from './ActionButton';
import { BottomBar } from './BottomBar';

/** The one button of a page, as wide as its foot and in reach of the thumb. */
export const FootButton = ({ style, ...button }: ComponentProps<typeof ActionButton>) => (
  <BottomBar>
    <ActionButton {...button} style={[styles.button, style]} />
  </BottomBar>
);

const styles = StyleSheet.create({
  button: { flex: 1, alignSelf: 'center', marginHorizontal: 16 },
});
