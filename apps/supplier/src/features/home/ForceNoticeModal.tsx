/*
 * Lists the notices in a dialog with one button below them for the whole list, and a details
 * button for each notice that has a web address. It holds no state: the parent decides through
 * `isVisible` when it opens and closes, and gets each press through `readMsg` or `setIsVisible`.
 */
import { ModalView } from '@zv/legacy-kit';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Button } from '../../ui/Button';
import { color } from '../../ui/theme/color';
import type { PlatformMessage } from './api';

interface Props {
  msgList: PlatformMessage[];
  /**
   * Controlled by the parent. Neither button closes the dialog by itself, so the handlers must see
   * to it that this becomes false.
   */
  isVisible: boolean;
  /** The notices are being marked as read. */
  busy?: boolean;
  /** Marks all notices as read. */
  readMsg: () => void;
  /** Opens one notice's page. */
  setIsVisible: (notice: PlatformMessage) => void;
}

const blue = '#1890FF';

/** The platform's notices. The supplier must mark them as read or open one. */
export function ForceNoticeModal({ msgList, isVisible, busy = false, readMsg, setIsVisible }: Props) {
  // The list takes at most half of the window and scrolls beyond that. The title and the button
  // stand outside the `ScrollView`, so they stay in view however many notices there are.
  const { height } = useWindowDimensions();
  return (
    <ModalView visible={isVisible} wrapStyle={styles.place} style={styles.panel}>
      <Text style={styles.title}>通知</Text>
      <ScrollView style={{ maxHeight: height / 2 }}>
        {msgList.map(notice => (
          <View key={notice.id} style={styles.notice}>
            <View style={styles.line}>
              <View style={styles.dot} />
              <Text style={styles.content}>{notice.content}</Text>
            </View>
            {notice.url ? (
              <Button
                title="查看详情"
                style={styles.link}
                containerStyle={styles.details}
                onPress={() => setIsVisible(notice)}
              />
            ) : null}
          </View>
        ))}
      </ScrollView>
      <Pressable
        // New notices get a new button, so that a finger on the old one doesn't mark them as read.
        key={msgList.map(({ id }) => id).join()}
        accessibilityRole="button"
        style={({ pressed }) => [styles.foot, pressed && styles.pressed]}
        onPress={readMsg}
      >
        <Text style={[styles.read, busy && styles.busy]}>我知道了</Text>
      </Pressable>
    </ModalView>
  );
}

/**
 * `details` is 44 high to be easy to hit, and its negative margin takes back the 10 points of
 * padding below it in `notice`.
 */
const styles = StyleSheet.create({
  place: { justifyContent: 'center', paddingHorizontal: 32 },
  panel: { backgroundColor: '#FFFFFF', borderRadius: 10, overflow: 'hidden' },
  title: { height: 45, lineHeight: 45, textAlign: 'center', fontSize: 16, color: color.fontColor },
  notice: { paddingHorizontal: 15, paddingVertical: 10, borderBottomWidth: 1, borderBottomColor: '#EEEEEE' },
  line: { flexDirection: 'row' },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: '#F54235', marginTop: 8, marginRight: 8 },
  content: { flex: 1, lineHeight: 20, fontSize: 14, color: color.fontColor },
  details: { alignSelf: 'flex-end', height: 44, paddingLeft: 24, marginBottom: -10 },
  link: { color: blue, fontSize: 13 },
  foot: { height: 45, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: '#F5F6F7' },
  busy: { opacity: 0.4 },
  read: { color: blue, fontSize: 15 },
});
