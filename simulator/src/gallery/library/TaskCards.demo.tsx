/*
 * Shows task cards, tips, quotas, status banners and a countdown, all from fixed sample records.
 * The records visits and shelves are reused across several pieces, so a change to one shows in
 * each of them. Banners and Left are components of their own because they keep an end time in
 * state. Presses only open a toast.
 */
import {
  CommonTask,
  Countdown,
  TaskCard,
  TaskQuota,
  TaskStatus,
  TaskTip,
  TaskTips,
  View,
  ZVModal,
} from 'common-components';
import { useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

/**
 * Has no button fields, which is how TaskTip gets it; the first entry of tasks adds them.
 */
const visits = { task_type_name_cn: '门店拜访', complete_count: 2, total_count: 5, must_done: true };
/**
 * The const assertion keeps button_type as the literal 'ghost-primary' instead of widening it to
 * string.
 */
const shelves = {
  task_type_name_cn: '冷柜陈列检查',
  complete_count: 0,
  total_count: 12,
  task_type: '陈列',
  button_desc: '去检查',
  button_type: 'ghost-primary',
} as const;
/**
 * Covers a task partly done at 2 of 5, one not begun at 0 of 12, one finished at 1 of 1 and one
 * without counts. The first entry is also passed to CommonTask, so it must keep its button.
 */
const tasks = [
  { ...visits, button_desc: '去拜访', button_type: 'primary' } as const,
  shelves,
  { task_type_name_cn: '账单确认', complete_count: 1, total_count: 1 },
  { task_type_name_cn: '新品试吃' },
];

/**
 * The long description, two alerts and storage note fill the card's optional parts, in contrast to
 * the short card defined in Demo.
 */
const reward = {
  title: '本周完成五次门店拜访',
  desc: '到店签到并上传冷柜照片，每店每天计一次；照片须能看清价签与库存，不合格的会被退回',
  rewardUnit: '¥',
  rewardValue: 50,
  rewardDesc: '现金奖励',
  actionTitle: '去完成',
  alertInfo: [{ name: '两家门店的照片被退回，请重新上传' }, { name: '周日 24:00 结束' }],
  storageDesc: '奖励在审核后三个工作日内到账',
};

const say = (item: { task_type_name_cn?: string }) => void ZVModal.toast(`打开${item.task_type_name_cn}`);

function Banners() {
  // The end is in seconds here: 93,784 of them are 1 day, 2 hours, 3 minutes and 4 seconds. The
  // initializer fixes it at mount; computed in the render body, it would move forward each time
  // and the countdown would start again.
  const [end] = useState(() => Date.now() / 1000 + 93_784);
  return (
    <>
      <TaskStatus status={2} end_at={end} to_do_desc="还需拜访三家门店" />
      <TaskStatus status={3} to_do_desc="奖励将在三个工作日内到账" />
      <TaskStatus status={40} to_do_desc="完成 2/5，未达到奖励条件" />
    </>
  );
}

function Left() {
  // In milliseconds, unlike the end time for TaskStatus. The 7,384,000 make 2 hours, 3 minutes and
  // 4 seconds, again fixed at mount.
  const [end] = useState(() => Date.now() + 7_384_000);
  return (
    <Countdown
      time={end}
      styles={{
        commonWrap: { backgroundColor: '$crm_notice_color' },
        seperatorText: { color: '$warning_color' },
      }}
    />
  );
}

/**
 * In the row of four, the map uses each label's index as its value, so the figures run from 0 for
 * 待拜访 to 3 for 待收款.
 */
const Demo = () => (
  <>
    <Piece name="TaskCard" about="with all that it can hold; short">
      <InThemes>
        <TaskCard item={reward} timer={<Left />} onPress={({ title }) => void ZVModal.toast(title)} />
      </InThemes>
      <TaskCard
        item={{
          title: '上传资质',
          desc: '营业执照即将到期',
          actionTitle: '去上传',
          buttonType: 'ghost-primary',
        }}
      />
    </Piece>
    <Piece name="TaskTips" about="four types, three of them shown">
      <InThemes>
        <View style={{ paddingBottom: 8, backgroundColor: '$container_bg_color' }}>
          <TaskTips data={tasks} onPress={say} onMorePress={() => void ZVModal.toast('全部任务')} />
        </View>
      </InThemes>
    </Piece>
    <Piece name="TaskTip" about="one of them">
      <TaskTip item={visits} onPress={say} />
    </Piece>
    <Piece name="CommonTask" about="each with its button">
      <InThemes>
        <View style={{ backgroundColor: '$container_bg_color' }}>
          <CommonTask border item={tasks[0]!} onPress={say} />
          <CommonTask item={shelves} onPress={say} />
        </View>
      </InThemes>
    </Piece>
    <Piece name="TaskQuota" about="three in a row; four" style={{ gap: 8 }}>
      <TaskQuota
        data={[
          { value: 12, label: '待完成' },
          { value: 38, label: '已完成' },
          { value: '¥650', label: '本月奖励' },
          { value: 3, label: '已超时' },
        ]}
      />
      <TaskQuota
        lineNumber={4}
        data={['待拜访', '待陈列', '待盘点', '待收款'].map((label, value) => ({ label, value }))}
      />
    </Piece>
    <Piece name="TaskStatus" about="running, done and late" style={{ gap: 8 }}>
      <Banners />
    </Piece>
  </>
);

export default {
  name: 'CommonTask, TaskCard, TaskQuota, TaskStatus, TaskTip, TaskTips',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
