/*
 * Collects a reason and the user's consent, then submits the request to end the contract. The
 * pressed choice and the text to send are separate state, since a free text can replace the fixed
 * wording. Submitting checks the input first, sends it under a loading toast, and after success
 * marks the page as sent. That mark disables the button and starts the timer that goes back to the
 * root page.
 */
import type { ScreenProps } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { dayOfSeconds } from '../../../core/format/dates';
import { useStore } from '../../../core/session/useStore';
import { tracking } from '../../../core/usage/tracking';
import { ActionButton } from '../../../ui/ActionButton';
import { CountedInput } from '../../../ui/form/CountedInput';
import { SceneryHeader } from '../../../ui/headers/SceneryHeader';
import { ImageCheckBox } from '../../../ui/ImageCheckBox';
import { Checked, Unchecked } from '../../../ui/pictures/CheckMarks';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import { useSubmit } from '../../../ui/useSubmit';
import { submitWalkOff } from './api';
import { Panel } from './Panel';
import { longestReason, mistakeOf, other, quitReasons } from './quitReasons';
import { TerminationNoticeDialog, type TerminationNoticeHandle } from './TerminationNoticeDialog';

/**
 * The way into the page decides which params count: the details page passes a letter and cities
 * with "1", the status page passes "0" and neither of them.
 */
interface Params {
  /** "1" if the request has a letter and a list of cities. */
  pushType?: string;
  /**
   * Sent as the request's applyPics, and ignored unless pushType is "1".
   */
  applyPicUrl?: string;
  /**
   * Supplier ids joined by commas, ignored in the same way.
   */
  supplierIds?: string;
}

/** Milliseconds to read the message before the page closes. */
const farewell = 2000;

/**
 * Adds this screen to the host's map of screen params by declaration merging, so that the props
 * and the pushes to it are typed.
 */
declare module '@zv/host' {
  interface ScreenParams {
    WalkOff: Params;
  }
}

/** The request to end the contract. */
export const WalkOff = observer(function WalkOff({ history, params }: ScreenProps<'WalkOff'>) {
  const { userInfo } = useStore('userInfo');
  // Starts unticked, and submitting is refused until the user ticks the box.
  const [isAgree, setAgree] = useState(false);
  // The pressed choice, undefined at first. It marks the radio row and decides whether the text
  // field shows.
  const [reason, setReason] = useState<string>();
  // The text that is sent. It equals the choice, except for the last option, where the user types
  // it.
  const [quitReason, setQuitReason] = useState('');
  // Turns true once and is never reset here, so a request that succeeded can't be sent again from
  // this page.
  const [isSent, setSent] = useState(false);
  // Opens the notice from the link beside the check box. The dialog keeps its own visibility.
  const notice = useRef<TerminationNoticeHandle>(null);
  const reasons = useRef<ScrollView>(null);
  // Shared by the header arrow, the back key and the timer, so the three ways out end at the same
  // page.
  const leave = () => history.goBackTo('Root');

  // The phone's back key does the same as the header's arrow.
  useEffect(() => history.setPreventBack(true, leave), []);

  // Leaves after the user could read the message. A user who has already left is not sent back again.
  useEffect(() => {
    // The effect also runs on mount, when nothing has been sent yet.
    if (!isSent) return;
    // The cleanup clears this timer on unmount, so leaving by hand within the 2 seconds cancels
    // the automatic return.
    const timer = setTimeout(leave, farewell);
    return () => clearTimeout(timer);
  }, [isSent]);

  // Keeps both values in step. A fixed reason is copied, so it can be sent as it is. The free
  // choice empties the text, so the wording of an earlier choice doesn't appear in the field and
  // the check asks for a typed reason.
  function choose(chosen: string) {
    setReason(chosen);
    setQuitReason(chosen === other ? '' : chosen);
  }

  // The busy flag disables the button while this runs, and isSent takes over after success.
  const [submit, busy] = useSubmit(async () => {
    // Counted before the checks, so presses that end in a mistake message are included.
    tracking.click('n.4081.8329.0');
    // Consent is checked first, then the length, then an empty text. With consent and no choice,
    // the message asks to choose a reason; with the free choice and no text, it asks to type one.
    const mistake = mistakeOf({ isAgree, reason, quitReason });
    if (mistake) return shortToast(mistake);
    // Without "1" the empty object makes both defaults apply, so two empty strings are sent even
    // if the params hold values.
    const { applyPicUrl = '', supplierIds = '' } = params.pushType === '1' ? params : {};
    const request = submitWalkOff({ applyPics: applyPicUrl, supplierIds, quitReason });
    // A falsy result stops here. The page stays open with its input, and the user can press the
    // button again.
    if (!(await loadingToast.during(request))) return;
    // Starts the countdown to leaving. The toast below lasts equally long, so message and page go
    // at about the same time.
    setSent(true);
    shortToast('提交退场申请成功', { position: 'center', duration: farewell });
  });

  return (
    <View style={blocks.page}>
      <SceneryHeader title="终止合同" onPressLeft={leave}>
        <View style={styles.greeting}>
          <ServiceIcon />
          <View style={styles.words}>
            <Text style={styles.hello}>您好，我是泽沃客服</Text>
            <Text style={styles.question}>
              {dayOfSeconds(userInfo.applyTime as number | undefined)}
              您入驻了泽沃商家平台，合作过程中遇到什么问题了吗？
            </Text>
          </View>
        </View>
      </SceneryHeader>
      <Panel>
        <ScrollView
          ref={reasons}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          // Scrolls down to the text field for another reason.
          onContentSizeChange={() => reason === other && reasons.current?.scrollToEnd()}
        >
          {quitReasons.map(text => (
            <Pressable
              key={text}
              accessibilityRole="radio"
              accessibilityState={{ checked: text === reason }}
              style={({ pressed }) => [styles.reason, pressed && blocks.pressed]}
              onPress={() => choose(text)}
            >
              {text === reason ? <Checked /> : <Unchecked />}
              <Text style={blocks.title}>{text}</Text>
            </Pressable>
          ))}
          {reason === other && (
            <View style={styles.own}>
              <CountedInput
                placeholder="请描述具体原因"
                longest={longestReason}
                value={quitReason}
                onChange={setQuitReason}
                style={styles.ownText}
              />
            </View>
          )}
        </ScrollView>
        <View style={[styles.foot, blocks.ruleAbove]}>
          <View style={styles.agreement}>
            <ImageCheckBox label="我已阅读并同意" checked={isAgree} onChange={before => setAgree(!before)} />
            <Text accessibilityRole="link" style={styles.link} onPress={() => notice.current?.showDialog()}>
              《解约告知书》
            </Text>
          </View>
          <ActionButton title="确认退场" disabled={busy || isSent} style={styles.submit} onPress={submit} />
        </View>
      </Panel>
      <TerminationNoticeDialog ref={notice} />
    </View>
  );
});

const ServiceIcon = () => (
  <Svg width={44} height={44} viewBox="0 0 44 44" fill="none">
    <Circle cx={22} cy={22} r={22} fill="#FFFFFF" />
    <Path
      d="M12 24v-3a10 10 0 0 1 20 0v3M12 22.500h3v7h-3zM29 22.500h3v7h-3zM30.500 29.500c0 3-3 4.500-6.500 4.500"
      stroke={color.theme}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/**
 * The greeting's bottom padding of 36 leaves room for the white panel, which moves up over the
 * header by 20.
 */
const styles = StyleSheet.create({
  greeting: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 36 },
  words: { flex: 1, gap: 4 },
  hello: { fontSize: 18, lineHeight: 25, color: '#FFFFFF' },
  question: { fontSize: 13, lineHeight: 18, color: '#FFFFFF' },
  reason: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  own: { margin: 16, marginTop: 4, padding: 10, borderRadius: 4, borderWidth: 1, borderColor: '#E5E5E5' },
  ownText: { height: 80, fontSize: 14 },
  foot: { paddingHorizontal: 16, paddingBottom: 8 },
  agreement: { flexDirection: 'row', alignItems: 'center', marginLeft: -10 },
  link: { paddingVertical: 12, fontSize: 13, color: '#0B8F43' },
  submit: { backgroundColor: '#FF8722', borderColor: '#FF8722' },
});
