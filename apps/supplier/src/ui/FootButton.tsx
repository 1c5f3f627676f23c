import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ActionButton } from './ActionButton';
import { BottomBar } from './BottomBar';

/** The one step of a page, as wide as its foot: always in thumb's reach. */
export const FootButton = ({ style, ...button }: ComponentProps<typeof ActionButton>) => (
  <BottomBar>
    <ActionButton {...button} style={[styles.button, style]} />
  </BottomBar>
);

const styles = StyleSheet.create({
  button: { flex: 1, alignSelf: 'center', marginHorizontal: 16 },
});
