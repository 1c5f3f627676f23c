import { portal } from '@zv/legacy-kit';
import { moved, useAnnounced, useBackKey, useCovering } from '@zv/phone';
import { ActivityIndicator, Keyboard, StyleSheet, Text, View } from 'react-native';
import { hideShortToast } from './shortToast';

const mode = 'sending';
/** Another one after each sign-out. */
let session = Symbol('session');
const covers = new Set<string>();
/** In milliseconds. After this time the user has read what became of something sent. */
export const readingTime = 4000;
/**
 * In milliseconds. A request that starts this soon after something was sent follows from it, such as a list's
 * reload.
 */
const following = 1000;
let endedAt = Number.NEGATIVE_INFINITY;
const isReading = () => Date.now() < endedAt + readingTime;

export const loadingToast = {
  /**
   * Covers the page, and every dialog on it, until the work has ended. The cover holds back touches and the
   * phone's back key, so that the page still shows what was sent, and the user sees the outcome. The work
   * must not ask the user anything.
   */
  async during<Result>(work: Promise<Result>, text = ''): Promise<Result> {
    // With the keyboard open the user could go on typing.
    Keyboard.dismiss();
    // An older message would seem to be about this request.
    hideShortToast();
    const sender = session;
    const cover = portal.add(<Cover text={text} />, mode);
    covers.add(cover);
    try {
      return await work;
    } finally {
      endedAt = Date.now();
      covers.delete(cover);
      portal.remove(cover);
      // The answer often takes a row away, and the next row takes its place.
      moved();
      // After a sign-out the caller must not go on: it would act for the next user.
      if (sender !== session) await new Promise(() => {});
    }
  },
  /**
   * Whether something is being sent, or the user still reads its outcome. Another failure's message would
   * seem to be about it.
   */
  isAwaited: () => covers.size > 0 || isReading(),
  /**
   * Whether a request that started at this time follows from something sent, whose outcome the user still
   * reads.
   */
  isFollowUp: (startedAt: number) => covers.size === 0 && isReading() && startedAt < endedAt + following,
  /** The user asks for something else, and so has read the outcome. */
  markRead() {
    endedAt = Number.NEGATIVE_INFINITY;
  },
  /** After a sign-out: uncovers the page. What was to follow the answers never runs. */
  letGo() {
    session = Symbol('session');
    covers.clear();
    portal.removeByMode(mode);
  },
};

function Cover({ text }: { text: string }) {
  useCovering();
  useBackKey(true, () => {});
  const name = text || '加载中';
  useAnnounced(name, { mayBeCut: true });
  return (
    <View style={styles.page} collapsable={false} testID="cover">
      <View style={styles.sign} accessibilityRole="alert" accessibilityLabel={name}>
        <ActivityIndicator size="large" color="#FFFFFF" />
        {text !== '' && <Text style={styles.text}>{text}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sign: {
    minWidth: 112,
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 20,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.78)',
  },
  text: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: '#FFFFFF' },
});
