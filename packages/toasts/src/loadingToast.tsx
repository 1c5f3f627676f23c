import { portal } from '@zv/legacy-kit';
import { restTouches, useAnnounced, useBackKey, useCovering } from '@zv/phone';
import { ActivityIndicator, Keyboard, StyleSheet, Text, View } from 'react-native';
import { hideShortToast } from './shortToast';

const mode = 'sending';
/** A new symbol after each sign-out. */
let session = Symbol('session');
const covers = new Set<string>();
/** The time in milliseconds that the user needs to read the outcome of something sent. */
export const readingTime = 4000;
/** In milliseconds. A request that starts this soon after a sent one has ended still belongs to it. */
const followUpTime = 1000;
/** When the last sent request ended. */
let endedAt = Number.NEGATIVE_INFINITY;
const isReading = () => Date.now() < endedAt + readingTime;

export const loadingToast = {
  /**
   * Covers the page and its dialogs until the work has ended. The cover blocks touches and the phone's back
   * key, so that the page still shows what was sent. The work must not ask the user anything.
   */
  async during<Result>(work: Promise<Result>, text = ''): Promise<Result> {
    // With the keyboard open the user could go on typing.
    Keyboard.dismiss();
    // An older message would seem to be about this request.
    hideShortToast();
    const startedIn = session;
    const cover = portal.add(<Cover text={text} />, mode);
    covers.add(cover);
    try {
      return await work;
    } finally {
      endedAt = Date.now();
      covers.delete(cover);
      portal.remove(cover);
      // The answer often takes a row away, and the next row takes its place.
      restTouches();
      // After a sign-out the caller must not go on: it would act for the next user.
      if (startedIn !== session) await new Promise(() => {});
    }
  },
  /**
   * Whether something is being sent, or the user still reads its outcome. The message of another failure
   * would then seem to be about it.
   */
  isAwaited: () => covers.size > 0 || isReading(),
  /**
   * Whether a request that started at this time belongs to something sent, such as the list's reload, and the
   * user still reads the outcome.
   */
  isFollowUp: (startedAt: number) => covers.size === 0 && isReading() && startedAt < endedAt + followUpTime,
  /** Called when the user asks for something else, and so has read the outcome. */
  markRead() {
    endedAt = Number.NEGATIVE_INFINITY;
  },
  /** Uncovers the page after a sign-out. Code after an `await` of `during` then never runs. */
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
