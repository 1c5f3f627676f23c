/*
 * Shows message cards and the audio bar that can sit in them. One message object feeds the cards
 * with buttons, and a copy without buttons feeds the others. Spoken drives its card with
 * usePlayer, a timer that stands in for real playback; the two Audio samples at the end get fixed
 * numbers and do not move.
 */
import { Audio, DropMsg, ZVModal } from 'common-components';
import { useEffect, useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';
import { goodsPicture } from './samplePictures';

const message = {
  global_msg_id: 2026122100017,
  panel: {
    header: { icon: goodsPicture('单'), title: '新订单', color: '$primary_color' },
    body: {
      title: '北京一号仓采购西兰花 200 斤',
      content:
        '请在今天 18:00 前确认数量与送货时间。逾期未确认的订单会转给其他供应商，并影响本月的履约得分。',
      time: '2026-12-21 08:32',
    },
    bottom: {
      button: [
        { content: '稍后处理', bg_color: '#FFFFFF' },
        { content: '去确认', bg_color: '#3072F6', color: '#FFFFFF', type: 'confirm' },
      ],
    },
  },
};
/**
 * Header and body are the same objects as in message; only bottom is replaced, so message keeps
 * its buttons.
 */
const notice = { panel: { ...message.panel, bottom: {} } };

/** Counts as a player would. */
function usePlayer(playableDuration: number) {
  const [currentTime, setTime] = useState(30);
  const [paused, setPaused] = useState(true);
  // The timer exists only while playing. Cleanup stops it on pause, on a new duration and on
  // unmount; without it a second timer would run after each resume and double the speed.
  useEffect(() => {
    if (paused) return;
    // Updating from the previous time lets the effect leave currentTime out of its dependencies.
    // The remainder wraps the end: with 75 seconds, 74 is followed by 0. A duration of 0 would
    // give NaN.
    const timer = setInterval(() => setTime(time => (time + 1) % playableDuration), 1000);
    return () => clearInterval(timer);
  }, [paused, playableDuration]);
  return { currentTime, playableDuration, paused, toggle: () => setPaused(!paused) };
}

function Spoken() {
  // Takes toggle out, so that audio holds just the time, the duration and the paused flag.
  const { toggle, ...audio } = usePlayer(75);
  return <DropMsg item={notice} type="list" contentLines={1} audio={audio} onPressControl={toggle} />;
}

const answer = (_item: unknown, type: string) => void ZVModal.toast(`回答：${type}`);

const Demo = () => (
  <>
    <Piece name="DropMsg" about="with its answers; without any">
      <InThemes>
        <DropMsg item={message} onPress={answer} />
      </InThemes>
      <DropMsg item={notice} onPress={answer} />
    </Piece>
    <Piece name="DropMsg" about="in a list, with a recording; within another card" style={{ gap: 8 }}>
      <Spoken />
      <DropMsg item={message} type="embed" />
    </Piece>
    <Piece name="Audio" about="playing; loading" style={{ gap: 8 }}>
      <Audio currentTime={1860} playableDuration={3725} paused={false} />
      <Audio currentTime={0} playableDuration={0} paused={false} loading />
    </Piece>
  </>
);

export default { name: 'Audio, DropMsg', kit: 'component library', Demo } satisfies GalleryEntry;
