import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** How far the white ground reaches below the children, so that no gap shows while the keyboard moves. */
  bumperHeight?: number;
}

/** Keeps its children docked on the on-screen keyboard. */
export const KeyboardAccessoryView = ({ children, style, bumperHeight = 0 }: Props) => (
  <KeyboardAvoidingView behavior="padding" style={[styles.layer, style]} pointerEvents="box-none">
    <View>
      <View style={[styles.bumper, { height: bumperHeight, bottom: -bumperHeight }]} />
      {children}
    </View>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  bumper: { position: 'absolute', left: 0, right: 0, backgroundColor: 'white' },
});
