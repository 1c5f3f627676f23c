/*
 * Shows visit records, date pickers and tool grids, with fixed texts and sample pictures. Complete
 * and sparse versions stand side by side, and two cases deal with pictures: one left empty and one
 * whose address leads to no image. Presses are answered by a toast through say.
 */
import { DateChoseGradual, ToolItem, Tools, View, VisitRecordCard, ZVModal } from 'common-components';
import dayjs from 'dayjs';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';
import { goodsPicture } from './samplePictures';

const say = (text?: string) => void ZVModal.toast(text ?? '');

/**
 * The isMissing flag is taken out here and does not reach the component; it only turns the image
 * into an empty string. Other pictures are made from the first character, such as 扫 for 扫码签收. The
 * third tool has no value, and Demo's showWithoutValueText picks it by index 2, so the order must
 * be kept.
 */
const tools = [
  { text: '扫码签收', value: 3 },
  { text: '库存盘点', value: 128 },
  { text: '门店拜访' },
  { text: '退货登记', value: 12 },
  { text: '价格调整', isMissing: true },
].map(({ isMissing, ...tool }) => ({
  ...tool,
  image: isMissing ? '' : goodsPicture(tool.text.slice(0, 1)),
  jump_content: tool.text,
}));

/**
 * Has more tags and a longer description than the second card, to show how the card copes with
 * much content.
 */
const visit = {
  title: '大兴二号店',
  subTitle: '周宁 2026-12-21 09:40',
  stateDesc: '待审核',
  tags: ['货架陈列', '新品铺货', '价格核对', '库存盘点', '收款', '客诉处理'],
  desc: '冷柜第二层缺西兰花与大葱，已补两箱；店长希望周二的送货提前到六点以前，并把空筐一起带走，仓库已知情。',
  tip: '签到地点距门店 38 米',
};

/**
 * The month picker's range is taken from the current time at render, from six months ago until
 * now, so it moves along with the calendar.
 */
const Demo = () => (
  <>
    <Piece name="VisitRecordCard" style={{ marginHorizontal: -16, gap: 8 }}>
      <InThemes>
        <VisitRecordCard
          {...visit}
          image={goodsPicture('店')}
          onPress={() => say('打开拜访')}
          onTitlePress={() => say('打开门店')}
        />
      </InThemes>
      <VisitRecordCard subTitle="电话拜访" tags={['回款']} desc="月底前付清" tip="通话 3 分 20 秒" />
    </Piece>
    <Piece name="DateChoseGradual" about="days; months; a text">
      <View style={{ backgroundColor: '$primary_color', gap: 8 }}>
        <DateChoseGradual onPressCurDate={date => say(String(date))} />
        <DateChoseGradual
          type="month"
          dateFormator="YYYY年M月"
          startDate={dayjs().subtract(6, 'month')}
          endDate={dayjs()}
        />
        <DateChoseGradual value="近7天" />
      </View>
    </Piece>
    <Piece name="Tools">
      <InThemes>
        <Tools data={tools} showWithoutValueText={index => index === 2} onPress={({ text }) => say(text)} />
      </InThemes>
    </Piece>
    <Piece name="ToolItem" about="a picture that can't be loaded">
      <ToolItem data={{ text: '对账', image: `${location.origin}/images/gone.png` }} />
    </Piece>
  </>
);

export default {
  name: 'DateChoseGradual, ToolItem, Tools, VisitRecordCard',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
