/*
 * Shows a questionnaire in popups and on a page, with the host's side of it played by sheetOf.
 * Each question list goes through sheetOf, which joins it to handlers for option acts and for the
 * commit. Committed answers land in Demo's single sent state, whichever sheet they came from, and
 * are printed as JSON under the buttons. The question lists are module constants, so all openings
 * share them.
 */
import {
  type AnswerSheet,
  AnswerSheetContent,
  Button,
  type Question,
  Text,
  ZVModal,
} from 'common-components';
import { useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { ThemeLinks } from './ChosenTheme';
import { goodsPicture } from './samplePictures';

/**
 * Spread into each question below, so that they all carry the same pair of ids.
 */
const survey = { surveyId: 208, strategyId: 31 };
const cabbage = {
  image: goodsPicture('大白菜'),
  title: '大白菜 5 斤装',
  desc: '今日 06:20 送达一号仓',
  price: [{ label: '¥12.80/袋' }],
};

/**
 * The visibleIf expressions refer to the uniqueKey and option ids of the first question, so these
 * must change together. Choosing option 2 or 3 of q1 meets the condition of q2, and choosing
 * option 1 meets that of q3. The options of q2 cover each act once, plus one option marked
 * exclusive and without an act.
 */
const delivery: Question[] = [
  {
    ...survey,
    uniqueKey: 'q1',
    question: '今天的货品到齐了吗？',
    showType: 'radio',
    goodsInfo: cabbage,
    questionOptionResponse: [
      { id: 1, optionName: '全部到齐' },
      { id: 2, optionName: '部分缺货' },
      { id: 3, optionName: '没有送到' },
    ],
  },
  {
    ...survey,
    uniqueKey: 'q2',
    question: '遇到了哪些问题？',
    tips: '可多选',
    showType: 'checkbox',
    visibleIf: '({q1} contains 2) or ({q1} contains 3)',
    questionOptionResponse: [
      {
        id: 11,
        optionName: '数量不足',
        act: 'range',
        optionExt: { rangeDesc: '缺少（斤）', placeHolder: '斤数' },
      },
      { id: 12, optionName: '送货太晚', act: 'calendar' },
      { id: 13, optionName: '货品破损', act: 'camera' },
      {
        id: 14,
        optionName: '其他',
        act: 'input',
        optionExt: { whetherRequired: 1, placeHolder: '请说明情况' },
      },
      { id: 15, optionName: '不清楚', optionExt: { whetherExclusive: 1 } },
    ],
  },
  {
    ...survey,
    uniqueKey: 'q3',
    question: '对配送还有什么建议？',
    showType: 'input',
    visibleIf: '({q1} contains 1)',
  },
];

/**
 * Option ids are the array positions, so 满意 has id 0 and 不满意 has id 2. Code that handles the
 * answers must not take id 0 for a missing choice.
 */
const choice: Question = {
  ...survey,
  uniqueKey: 'level',
  question: '您对本次配送服务满意吗？',
  showType: 'radio',
  questionOptionResponse: ['满意', '一般', '不满意'].map((optionName, id) => ({ id, optionName })),
};

const goods: Question = {
  ...survey,
  uniqueKey: 'goods',
  question: '您想增加哪些商品的供应？',
  showType: 'goodsInfo',
  aggregation: ['西兰花', '番茄', '土豆', '胡萝卜'].map(title => ({
    title,
    desc: '近 7 天热销',
    image: goodsPicture(title),
  })),
};

/**
 * Stands in for a real camera: a press takes no picture but reports a fixed file name through
 * save. The local state only changes the button's label from 拍照 to that name.
 */
function Camera({ save }: { save: (text: string) => void }) {
  const [picture, setPicture] = useState('');
  const take = () => {
    setPicture('破损照片.jpg');
    save('破损照片.jpg');
  };
  return (
    <Button type="normal" style={{ height: 44 }} onPress={take}>
      {picture || '拍照'}
    </Button>
  );
}

/** The host's part of a questionnaire: it performs acts and receives the answers. */
const sheetOf = (questionList: Question[], onSent: (answers: object) => void): AnswerSheet => ({
  questionList,
  questionTips: '您的反馈将帮助我们改进配送',
  // The calendar confirms with an array, of which the first day is taken and turned into a string,
  // since save is used here with text.
  onItemAction: (_option, _answers, save) =>
    ZVModal.popupCalendarList({ chooseType: 'day', onConfirmPress: ([day]) => save(String(day)) }),
  // Unlike onItemAction, this returns an element to be rendered, and save travels on as its prop.
  actionCamera: (_option, save) => <Camera save={save} />,
  // The answers are handed over before the sheet closes. The close callback is optional, so the
  // call is skipped when there is none.
  onCommitAction: (answers, close) => {
    onSent(answers);
    close?.();
    ZVModal.toast('感谢您的反馈');
  },
});

function Demo() {
  // Undefined until the first commit, which keeps the JSON text off the page. A later commit
  // replaces the earlier answers.
  const [sent, setSent] = useState<object>();
  // The extra options are spread last, so a key in them would override popupType or data.
  const open = (popupType: string, questions: Question[], more?: object) =>
    ZVModal.popUpAnswerSheet({ popupType, data: sheetOf(questions, setSent), ...more });
  const title = { popupTitle: { afterActionName: '配送反馈', showCloseBtn: true } };
  const closable = { popupTitle: { showCloseBtn: true } };
  return (
    <>
      <Piece name="ZVModal" about="popUpAnswerSheet, in the theme chosen here" style={{ gap: 8 }}>
        <ThemeLinks />
        <Button onPress={() => open('bottom', delivery, { ...title, maxContentHeight: 480 })}>带标题</Button>
        <Button onPress={() => open('center', [choice], closable)}>一题即交</Button>
        <Button onPress={() => open('bottom', [goods], { ...closable, maxContentHeight: 480 })}>
          选择商品
        </Button>
        {sent && <Text>{JSON.stringify(sent)}</Text>}
      </Piece>
      <Piece name="AnswerSheetContent" about="on a page">
        <AnswerSheetContent displayForm="page" data={sheetOf(delivery, setSent)} />
      </Piece>
    </>
  );
}

export default {
  name: 'AnswerSheetContent',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
