import { portal } from '@zv/legacy-kit';
import { moved, useAnnounced, useBackKey, useCovering } from '@zv/phone';
import { ActivityIndicator, Keyboard, StyleSheet, Text, View } from 'react-native';
import { hideShortToast } from './shortToast';

const mode = 'sending';
/** For whom it covers the page. */
let user = Symbol('user');
const covers = new Set<string>();
/** In milliseconds: what became of something sent can be read by then. */
export const readingTime = 4000;
/** Nobody taps for something else so soon after something sent: what is asked for by then follows from it. */
const following = 1000;
let endedAt = Number.NEGATIVE_INFINITY;
const isRead = () => Date.now() < endedAt + readingTime;

export const loadingToast = {
  /**
   * Covers the page, and all that lies over it, until the work has ended. Neither a touch nor the phone's back key reaches
   * anything meanwhile: what is sent is what stood there, and who has sent it hears what became of it. So nothing
   * in the work may ask the user.
   */
  async during<Result>(work: Promise<Result>, text = ''): Promise<Result> {
    // A field that keeps the keyboard would go on being typed in.
    Keyboard.dismiss();
    // What is sent next has an outcome of its own.
    hideShortToast();
    const sender = user;
    const cover = portal.add(<Cover text={text} />, mode);
    covers.add(cover);
    try {
      return await work;
    } finally {
      endedAt = Date.now();
      covers.delete(cover);
      portal.remove(cover);
      // What was sent is gone from its list, or will be in a moment.
      moved();
      // Nothing more is sent, or told, in the name of who comes next.
      if (sender !== user) await new Promise(() => {});
    }
  },
  /** Whether the user waits to hear what becomes of something, or reads it: any other failure would be taken for its own. */
  isAwaited: () => covers.size > 0 || isRead(),
  /** Whether he reads it, and what was asked for at this time is nothing that he has tapped for since. */
  isFollowUp: (askedAt: number) => covers.size === 0 && isRead() && askedAt < endedAt + following,
  /** Who asks for something else has read it, and awaits that answer. */
  markRead() {
    endedAt = Number.NEGATIVE_INFINITY;
  },
  /** Whoever is signed out waits for nothing any more, and what would have followed the answer doesn't. */
  letGo() {
    user = Symbol('user');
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
