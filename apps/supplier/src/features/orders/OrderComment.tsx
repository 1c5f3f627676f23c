/*
 * Lets the user give each aspect of a delivery one to five stars and add one text, or shows a
 * rating that already exists. `commented` decides between the two: it starts as true, and only an
 * answer with unrated aspects opens the form. A submission checks the input, sends the server's
 * own records with scores and text filled in, closes the screen and then calls back. After a lost
 * answer the ratings are loaded again to find out whether they have arrived.
 */
import type { ScreenProps } from '@zv/host';
import { Button, Flex, Toast, WingBlank } from '@zv/legacy-kit';
import { loadingToast, shortToast } from '@zv/toasts';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { CountedInput } from '../../ui/form/CountedInput';
import { useLeaving } from '../../ui/form/useLeaving';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { TryAgain } from '../../ui/lists/listParts';
import { color } from '../../ui/theme/color';
import { useAnswer } from '../../ui/useAnswer';
import { useSubmit } from '../../ui/useSubmit';
import { type DeliveryRating, fetchComments, submitComments } from './api';

interface Params {
  poId: number | string;
  /** Called once the rating has been taken and the screen has closed. */
  callback?: () => void;
}

/**
 * A score of 0 means not rated yet; the stars begin at 1.
 */
const unrated = (system_type: number, name: string): DeliveryRating => ({ system_type, name, star_score: 0 });
/**
 * Shown until the server's ratings replace them, and also when those don't come.
 */
const aspects = [
  unrated(22, '服务态度'),
  unrated(23, '收货效率'),
  unrated(24, '作业专业度'),
  unrated(25, '收货标准公示'),
];
const stars = [1, 2, 3, 4, 5];
const longestText = 140;
const hint = `请输入您的送货评价,最多${longestText}字`;
const toastSeconds = 1;

const star = (fill: string) => (
  <Svg width={26} height={26} viewBox="0 0 24 24">
    <Path
      d="M12 2.6l2.9 5.9 6.5.9-4.7 4.6 1.1 6.5-5.8-3.1-5.8 3.1 1.1-6.5L2.6 9.4l6.5-.9z"
      fill={fill}
      stroke={fill}
      strokeLinejoin="round"
    />
  </Svg>
);
/**
 * Both elements are made once and shared by all the stars.
 */
const star_seclected = star('#FFB400');
const star_no_seclected = star('#DDDDDD');

interface AspectProps {
  rating: DeliveryRating;
  isReadOnly: boolean;
  onRate: (score: number) => void;
}

/**
 * A star is filled when its number is at most the score: a score of 3 fills 1, 2 and 3 and leaves
 * 4 and 5 grey. Tapping a star makes its number the score. With a score of 0 the last column
 * renders nothing but keeps its width.
 */
const Aspect = ({ rating: { name, star_score }, isReadOnly, onRate }: AspectProps) => (
  <Flex style={styles.aspect}>
    <Text style={styles.name}>{name}:</Text>
    {stars.map(score => (
      <Pressable
        key={score}
        accessibilityRole="button"
        accessibilityLabel={`${name}${score}分`}
        disabled={isReadOnly}
        style={styles.star}
        onPress={() => onRate(score)}
      >
        {star_score >= score ? star_seclected : star_no_seclected}
      </Pressable>
    ))}
    <Text style={styles.score}>{star_score > 0 && `${star_score}分`}</Text>
  </Flex>
);

/**
 * Adds this screen's parameters to the host's table of types, which is what
 * `ScreenProps<'OrderComment'>` looks up.
 */
declare module '@zv/host' {
  interface ScreenParams {
    OrderComment: Params;
  }
}

/** The supplier rates how the warehouse received an order's delivery, or reads the rating. */
export function OrderComment({ history, params: { poId, callback } }: ScreenProps<'OrderComment'>) {
  const [scores, setScores] = useState(aspects);
  const [content, setContent] = useState('');
  // Read-only until the server has answered that the order isn't rated yet.
  const [commented, setCommented] = useState(true);
  const loaded = useAnswer(() => fetchComments(poId), [poId], {
    showsFailure: true,
    onAnswer(ratings) {
      // An empty answer changes nothing: the screen stays read-only with the local aspects.
      if (!ratings?.length) return;
      // One aspect with a score is enough for the whole order to count as rated.
      const isRated = ratings.some(({ star_score }) => star_score > 0);
      // A reload after a lost answer keeps what the user has typed.
      if (!commented && !isRated) return;
      setScores(ratings);
      // The text of the first rating stands for all, since a submission writes the same text into
      // each.
      setContent(ratings[0]!.content ?? '');
      setCommented(isRated);
    },
  });

  // A rating that can only be read has nothing to lose. Otherwise a text or a single star is
  // enough to count as a change.
  const isChanged = () => !commented && (content !== '' || scores.some(({ star_score }) => star_score > 0));
  const { askToLeave } = useLeaving(history, { isChanged });

  // Finds the rating by identity, which works because the rows are drawn from the `scores` of the
  // same render. The others keep their objects.
  const rate = (rated: DeliveryRating, star_score: number) =>
    setScores(scores.map(rating => (rating === rated ? { ...rating, star_score } : rating)));

  // The checks stop at the first problem, in the order scores, empty text, length. `reload` is
  // handed over so that the page can ask the server what it holds when a submission stays
  // unanswered.
  const [submit, isSending] = useSubmit(
    async () => {
      if (scores.some(({ star_score }) => !star_score))
        return Toast.warning('请选择评价分数', toastSeconds, null, false);
      // Spaces alone don't count as a text, but the text is sent untrimmed.
      if (!content.trim()) return Toast.warning('请输入评价内容', toastSeconds, null, false);
      // Counts the text as typed, spaces at its ends included: 140 characters pass, 141 don't.
      if (content.length > longestText)
        return Toast.warning(`评价内容最多${longestText}字`, toastSeconds, null, false);
      // Spreading keeps the fields that the server sent along, such as an `id`, so that they go
      // back with the rating.
      const ratings = scores.map(rating => ({ ...rating, content }));
      const answer = await loadingToast.during(submitComments(poId, ratings));
      // An empty answer doesn't count as success: the form stays open with its input and can be
      // sent again.
      if (!answer) return shortToast('提交失败，请稍后再试');
      Toast.success('提交成功', toastSeconds, null, false);
      setCommented(true);
      // Closes first and calls back afterwards, so the caller's code runs when its own page is on
      // the way back.
      history.goBack();
      callback?.();
    },
    { reload: loaded.reload },
  );

  return (
    <View style={styles.page}>
      <ZVHeader title="评价" onPressLeft={askToLeave} />
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <WingBlank size={15} style={styles.content}>
          {scores.map(rating => (
            <Aspect
              key={rating.system_type}
              rating={rating}
              isReadOnly={commented}
              onRate={score => rate(rating, score)}
            />
          ))}
          <Text style={styles.invitation}>请分享你的送货体验吧！</Text>
          <View style={styles.box}>
            {commented ? (
              <Text style={[styles.text, !content && styles.hint]}>{content || hint}</Text>
            ) : (
              <CountedInput
                accessibilityLabel="评价内容"
                placeholder={hint}
                longest={longestText}
                style={styles.input}
                value={content}
                onChange={setContent}
              />
            )}
          </View>
          {loaded.hasFailed && <TryAgain words={loaded.reason} onPress={loaded.reload} />}
          {!commented && (
            <Button size="large" type="primary" disabled={isSending} style={styles.submit} onPress={submit}>
              提交
            </Button>
          )}
        </WingBlank>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { paddingTop: 8 },
  aspect: { minHeight: 48 },
  name: { width: 98, fontSize: 15, color: '#333333' },
  // The stars share the width of a narrow phone. They don't move when the score appears.
  star: { flex: 1, maxWidth: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
  score: { width: 32, textAlign: 'right', fontSize: 14, color: color.statusTColorRed },
  invitation: { marginTop: 16, marginBottom: 10, fontSize: 15, color: '#333333' },
  box: {
    minHeight: 142,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#CCCCCC',
    borderRadius: 4,
  },
  // Grows with its text, up to the height of the longest one.
  input: { height: 'auto', minHeight: 100, maxHeight: 220, fontSize: 15 },
  text: { fontSize: 15, lineHeight: 22, color: '#333333' },
  hint: { color: color.grayT },
  submit: { marginVertical: 24, backgroundColor: color.theme },
});
