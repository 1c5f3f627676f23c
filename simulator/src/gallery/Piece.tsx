import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

const wanted = new URLSearchParams(location.search).get('name')?.toLowerCase();
let isShown = false;

interface Props {
  name: string;
  /** How it differs from others of its name, or when to take it. */
  about?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * One of several components in a demo, under its name. The page scrolls to the one that its address names.
 */
export function Piece({ name, about, style, children }: Props) {
  const place = useRef<View>(null);
  const isWanted = name.toLowerCase() === wanted;
  useEffect(() => {
    // If two components have the same name, the first one is shown.
    if (!isWanted || isShown) return;
    isShown = true;
    (place.current as unknown as HTMLElement).scrollIntoView();
  }, []);
  return (
    <View ref={place} style={styles.piece}>
      <Text style={[styles.name, isWanted && styles.wanted]}>
        {name}
        {about && <Text style={styles.about}>{`  ${about}`}</Text>}
      </Text>
      <View style={style}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  piece: { gap: 8, paddingVertical: 10 },
  name: { fontSize: 13, fontWeight: '600', color: '#6B7078' },
  wanted: { color: '#0B7F3C' },
  about: { fontWeight: '400' },
});
