import { type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * How far the white background continues below the children, so that no gap shows while the keyboard moves.
   */
  bumperHeight?: number;
}

/** Keeps its children docked on the on-screen keyboard. */
export function KeyboardAccessoryView({ children, style, bumperHeight = 0 }: Props) {
  const place = useRef<View>(null);
  // The keyboard's position is measured in the window, but this view may start below a header.
  const [top, setTop] = useState(0);
  return (
    <View
      ref={place}
      style={style}
      pointerEvents="box-none"
      onLayout={() => place.current?.measureInWindow((_x, y) => setTop(y))}
    >
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={top}
        style={styles.layer}
        pointerEvents="box-none"
      >
        <View>
          <View style={[styles.bumper, { height: bumperHeight, bottom: -bumperHeight }]} />
          {children}
        </View>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flexGrow: 1, justifyContent: 'flex-end' },
  bumper: { position: 'absolute', left: 0, right: 0, backgroundColor: 'white' },
});
