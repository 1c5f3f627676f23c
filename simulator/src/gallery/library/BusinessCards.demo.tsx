/*
 * Shows five business cards of the component library with fixed data and exports them as one
 * gallery entry. The constants above Demo hold that data, and Demo hands them to the components,
 * each in a Piece that names it. InThemes wraps the first example in four of the pieces, while
 * DGridButtons stands outside it. Press handlers lead to say, which shows a toast, so a press can
 * be seen although nothing is opened.
 */
import {
  DGridButtons,
  DistributionCard,
  GMVRankCard,
  InnovationStore,
  KnowledgeItem,
  Text,
  ZVModal,
} from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';
import { goodsPicture } from './samplePictures';

const rank = {
  rank: 12,
  randUnit: '名',
  lastDesc: '距上一名差',
  last: '1,280.00',
  lastUnit: '元',
  nextDesc: '领先下一名',
  next: '356.50',
  nextUnit: '元',
  uri: goodsPicture('榜'),
};

/**
 * The map wraps every entry, so { name: '待配', ... } becomes { quota: { name: '待配', ... } }, the
 * form that quotasInfo.data is given below. The entries differ on purpose in which fields they
 * have: the second has no current, the third no total but a colour of its own.
 */
const quotas = [
  { name: '待配', current: 12, total: 40, unit: '箱' },
  { name: '已配', total: 28, unit: '箱' },
  { name: '缺货', current: 2, unit: '种', current_color: '#FD615B' },
].map(quota => ({ quota }));
/**
 * Feeds both the button row of the first DistributionCard and, cut to three, the DGridButtons. The
 * entry for '签到' gets the action_content 'Distribution/签到'. The handlers in Demo read the name and
 * leave the action fields alone.
 */
const steps = ['签到', '装车', '改派', '打印', '备注', '取消'].map(name => ({
  name,
  action_type: 'page',
  action_content: `Distribution/${name}`,
}));
const distribution = {
  basicInfo: { title: '北京一号仓 → 大兴二号店', arrow: true },
  assistInfo: ['加急', '冷链', '18:00 前送达'],
  quotasInfo: { data: quotas, columns: 3 },
};
/**
 * Takes an optional text because some names and titles may be undefined by their types; those
 * become an empty string. The void drops what toast returns, so a handler that calls say returns
 * nothing.
 */
const say = (text?: string) => void ZVModal.toast(text ?? '');

/**
 * A score of 50 out of 200 is a quarter of the way. Demo spreads this object for the second store
 * and overrides the score with 0, so a field added here shows up in both.
 */
const store = {
  company_name: '大兴二号店',
  company_id: 'M20817',
  tags: [{ name: '新店', style: { bg_color: '#E0EAFE', font_color: '#3072F6' } }],
  end_time: '2026-12-31 24:00',
  max_score: 200,
  cur_score: 50,
};

/**
 * The second DistributionCard leaves out assistInfo and quotasInfo and fills bottomSlot instead,
 * which shows the card with little data. Its three buttons cover a type of their own, no type, and
 * a disabled state. In DGridButtons, slice copies three of the six steps, so two columns give one
 * full row and one half-filled row.
 */
const Demo = () => (
  <>
    <Piece name="GMVRankCard">
      <InThemes>
        <GMVRankCard
          data={rank}
          header={{ title: '销售额排名', arrow: true, onPress: () => say('打开排名') }}
        />
      </InThemes>
    </Piece>
    <Piece name="DistributionCard" about="with a row of buttons; with a grid" style={{ gap: 8 }}>
      <InThemes>
        <DistributionCard
          {...distribution}
          buttonInfo={{ showType: 'normal', data: steps }}
          onPress={() => say('打开配送单')}
          onTitlePress={({ title }) => say(title)}
          onQuotaPress={({ name }) => say(name)}
          onButtonPress={({ name }) => say(name)}
          onMenuPress={({ name }) => say(name)}
        />
      </InThemes>
      <DistributionCard
        basicInfo={{ title: '北京一号仓 → 顺义店' }}
        bottomSlot={
          <Text style={{ paddingHorizontal: 16, color: '$text_color_sub' }}>司机 李师傅 京A·12345</Text>
        }
        buttonInfo={{
          showType: 'space',
          data: [
            { name: '联系司机', buttonType: 'ghost-primary' },
            { name: '确认装车' },
            { name: '取消配送', buttonDisable: true, buttonType: 'finished' },
          ],
        }}
        onPress={() => say('打开配送单')}
        onButtonPress={({ name }) => say(name)}
      />
    </Piece>
    <Piece name="DGridButtons" about="two columns">
      <DGridButtons columns={2} data={steps.slice(0, 3)} onButtonPress={({ name }) => say(name)} />
    </Piece>
    <Piece name="InnovationStore" about="on its way; not begun">
      <InThemes>
        <InnovationStore data={store} />
      </InThemes>
      <InnovationStore data={{ ...store, cur_score: 0, end_time: '', tags: null }} />
    </Piece>
    <Piece name="KnowledgeItem" about="an article; a title alone" style={{ gap: 8 }}>
      <InThemes>
        <KnowledgeItem
          data={{
            icon: goodsPicture('知'),
            title: '冷冻品到仓温度怎么测',
            content:
              '车厢门打开后三十秒内，用探针测最外层与中心各一箱，两次读数都要低于零下十八度，并在签收单上登记。',
            time: '2026-12-18',
          }}
        />
      </InThemes>
      <KnowledgeItem data={{ title: '周转筐回收说明' }} />
    </Piece>
  </>
);

/**
 * The satisfies check reports a missing or mistyped field here, without widening the exported type
 * to GalleryEntry.
 */
export default {
  name: 'DGridButtons, DistributionCard, GMVRankCard, InnovationStore, KnowledgeItem',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
