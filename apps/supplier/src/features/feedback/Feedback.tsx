/*
 * Lets a supplier write a problem and, if they like, a suggestion, and sends both in one request.
 * The two texts live in `Feedback`; `Question` only draws a title with its note and a counted
 * input. A press on 提交 runs the checks in order and stops at the first mistake, so the server is
 * asked only when all of them pass. The texts are cleared only after a success, which also makes
 * the form count as unchanged for `useLeaving`.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { Toast } from '@zv/legacy-kit';
import { loadingToast } from '@zv/toasts';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { settings } from '../../core/config/environment';
import { tracking } from '../../core/usage/tracking';
import { ActionButton } from '../../ui/ActionButton';
import { Button } from '../../ui/Button';
import { CountedInput } from '../../ui/form/CountedInput';
import { tellMistake } from '../../ui/form/tellMistake';
import { useLeaving } from '../../ui/form/useLeaving';
import { validators } from '../../ui/form/validators';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { blocks } from '../../ui/theme/blocks';
import { useSubmit } from '../../ui/useSubmit';
import { submitFeedback } from './api';

/**
 * Holds for each text by itself and is also the number that the counter shows. The message about a
 * too long text spells out 500 on its own, so the two must change together.
 */
const longest = 500;

interface QuestionProps
  extends Pick<
    ComponentProps<typeof CountedInput>,
    'accessibilityLabel' | 'placeholder' | 'value' | 'onChange'
  > {
  title: string;
  /** Says whether the user must answer. */
  note: ReactNode;
}

/**
 * `input` gathers the props that were picked from `CountedInput` and passes them on untouched.
 */
const Question = ({ title, note, ...input }: QuestionProps) => (
  <View style={[blocks.block, styles.card]}>
    <Text style={blocks.title}>
      {title}
      {note}
    </Text>
    <CountedInput {...input} style={styles.input} longest={longest} />
  </View>
);

/** The suppliers' direct line to the head of the platform. */
export function Feedback({ history }: ScreenProps) {
  const [opinion, setOpinion] = useState('');
  const [userSolution, setUserSolution] = useState('');
  // One typed text is enough to count as a change, even the optional one.
  const { askToLeave } = useLeaving(history, { isChanged: () => Boolean(opinion || userSolution) });

  // With `asksAgain`, a press after a lost answer first asks the user, since the first request may
  // have arrived and a second one would send the feedback twice.
  const [onSubmitContent, busy] = useSubmit(
    async () => {
      // Counted before the checks, so an attempt that is turned down below counts too.
      tracking.click('n.4082.8331.0');
      if (!opinion) return tellMistake('请描述问题发生场景及意见', 2);
      // The longer text decides: 4 and 501 characters give 501, which is over the limit, while
      // exactly 500 pass.
      if (Math.max(opinion.length, userSolution.length) > longest)
        return tellMistake('请输入不超过500字内容', 2);
      // Joining the texts lets one check cover both, so a forbidden character in the suggestion
      // also stops the request.
      if (validators.specialChar(opinion + userSolution)) return tellMistake('输入包含非法字符', 3);
      const answer = await loadingToast.during(submitFeedback(opinion, userSolution), '请求中');
      // After a refusal the texts stay, so that the user can send them again.
      if (answer === undefined) return;
      // An answer of `null` gets past the check above, hence the `?.`. A missing or empty message
      // is replaced by 提交成功.
      Toast.success(answer?.msg || '提交成功', 2, null, false);
      setOpinion('');
      setUserSolution('');
      return true;
    },
    { asksAgain: true },
  );

  function toFeedbackList() {
    tracking.click('n.4082.8330.0');
    history.push('FeedBackList');
  }

  return (
    <View style={blocks.page}>
      <SCMHeader
        title="CEO直通车"
        onPressLeft={askToLeave}
        right={
          <Button
            title="历史记录"
            style={styles.history}
            containerStyle={styles.historyTouch}
            onPress={toFeedbackList}
          />
        }
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
      >
        <Question
          title="请描述具体问题"
          note={<Text style={styles.required}>(必填项)</Text>}
          accessibilityLabel="具体问题"
          placeholder="请输入您在与泽沃的合作中遇到的问题，包括但不限于业务合作、诚信反腐、系统使用等方面。"
          value={opinion}
          onChange={setOpinion}
        />
        <Question
          title="请给出优化建议"
          note={<Text style={styles.optional}>(选填项)</Text>}
          accessibilityLabel="优化建议"
          placeholder="请输入您对问题的优化建议"
          value={userSolution}
          onChange={setUserSolution}
        />
        <Text style={[blocks.grey, styles.mailbox]}>供应商直通邮箱：{settings.directLineMailbox}</Text>
        <ActionButton title="提交" disabled={busy} style={styles.submit} onPress={onSubmitContent} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  historyTouch: { height: 44 },
  history: { fontSize: 14, color: appTheme.$old_global_base },
  content: { paddingBottom: 24 },
  card: { gap: 10, paddingVertical: 14 },
  required: { fontSize: 12, color: '#FF4A20' },
  optional: { fontSize: 12, color: '#999999' },
  input: { height: 164, fontSize: 15 },
  mailbox: { paddingHorizontal: 15, paddingVertical: 12 },
  submit: {
    width: 300,
    maxWidth: '92%',
    height: 50,
    alignSelf: 'center',
    borderRadius: 25,
    borderWidth: 0,
    backgroundColor: '#3EB967',
  },
});
