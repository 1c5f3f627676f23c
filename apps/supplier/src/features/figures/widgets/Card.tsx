import { appTheme } from '@zv/app-theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

const titled = (title: ReactNode) =>
  typeof title === 'string' ? <Text style={styles.titleText}>{title}</Text> : title;

interface CardProps {
  title?: ReactNode;
  noPadding?: boolean;
  /** The style of the body. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white box with round corners; without a title it has no title bar. */
export const Card = ({ title, noPadding, style, children }: CardProps) => (
  <View style={styles.card}>
    {title ? <View style={styles.title}>{titled(title)}</View> : null}
    <View style={[!noPadding && styles.body, style]}>{children}</View>
  </View>
);

/** The title bar of a classic card on its own. */
export const CardHeader = ({ children, extraView }: { children?: ReactNode; extraView?: ReactNode }) => (
  <View style={styles.bar}>
    <View style={styles.mark} />
    <View style={styles.barTitle}>{children}</View>
    {extraView}
  </View>
);

interface ClassicProps {
  titleView?: ReactNode;
  /** At the right end of the title bar. */
  extraView?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card of the older statistics screens, always with a title bar and a green mark. */
export const ClassicCard = ({ titleView = '', extraView, style, children }: ClassicProps) => (
  <View style={[styles.classic, style]}>
    <CardHeader extraView={extraView}>{titled(titleView)}</CardHeader>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { marginBottom: 10, borderRadius: 8, backgroundColor: '#FFFFFF' },
  title: { height: 44, justifyContent: 'center', paddingHorizontal: 16 },
  titleText: { fontSize: 16, color: appTheme.$color_text_base },
  body: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
  classic: { marginTop: 10, marginHorizontal: 10, borderRadius: 4, backgroundColor: '#FFFFFF' },
  bar: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 1px rgba(229, 229, 229, 0.5)',
  },
  mark: { width: 3, height: 15, borderRadius: 1, backgroundColor: appTheme.$old_global_base },
  barTitle: { flex: 1, marginLeft: 4 },
});
