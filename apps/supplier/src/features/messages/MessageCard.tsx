/*
 * Draws one message as a card that can be tapped: a dot and title, the day, the content and an
 * arrow. The card keeps no state. Its parent says through isOpen whether it is unfolded, and hears
 * of taps through two callbacks, one for the card and one for the link to the details.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../ui/Arrow';
import { blocks } from '../../ui/theme/blocks';
import type { PlatformMessage } from './api';

interface Props {
  message: PlatformMessage;
  isOpen: boolean;
  onPress: () => void;
  /**
   * Called with the url only from an unfolded card whose url isn't empty. The link is a pressable
   * text inside the card, so a tap on it doesn't also call onPress.
   */
  onDetail: (url: string) => void;
}

/** A message: one line of it, or all when it is unfolded. */
export function MessageCard({ message, isOpen, onPress, onDetail }: Props) {
  const { title, content, publishDateStr, url, passportId } = message;
  // The passportId itself isn't shown. With 9 the message counts as read; null, undefined, 0 and
  // an empty string all count as unread.
  const isRead = Boolean(passportId);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ expanded: isOpen }}
      style={({ pressed }) => [blocks.block, styles.card, pressed && blocks.pressed]}
      onPress={onPress}
    >
      <View style={styles.head}>
        <View style={[styles.dot, isRead && styles.readDot]} />
        <Text style={[blocks.title, styles.title, isRead && styles.read]}>{title}</Text>
      </View>
      <Text style={[blocks.grey, styles.time, isRead && styles.read]}>{publishDateStr}</Text>
      <Text style={[blocks.text, isRead && styles.read]} numberOfLines={isOpen ? undefined : 1}>
        {content}
      </Text>
      <View style={styles.foot}>
        {isOpen && url ? (
          <Text accessibilityRole="link" style={styles.detail} onPress={() => onDetail(url)}>
            查看详情
          </Text>
        ) : null}
        <Arrow size={8} color="#999999" direction={isOpen ? 'top' : 'bottom'} />
      </View>
    </Pressable>
  );
}

/**
 * The read styles stand last in their style arrays, so they override just the colour and leave the
 * layout as it is.
 */
const styles = StyleSheet.create({
  card: { gap: 4, paddingTop: 14 },
  head: { flexDirection: 'row', gap: 6 },
  // In the middle of the title's first line.
  dot: { width: 4, height: 4, marginTop: 9, borderRadius: 2, backgroundColor: '#F04B4C' },
  readDot: { backgroundColor: '#999999' },
  title: { flex: 1, fontWeight: '600' },
  time: { fontSize: 12, lineHeight: 17 },
  read: { color: '#999999' },
  foot: { minHeight: 28, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  detail: { paddingVertical: 12, paddingLeft: 20, fontSize: 14, lineHeight: 20, color: '#1890FF' },
});
