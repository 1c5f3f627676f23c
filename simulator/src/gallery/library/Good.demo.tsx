/*
 * Shows the goods card in its fullest form, in three reduced forms and as a row of vertical cards.
 * Most of the fields come from broccoli, which the first card uses whole and a later one spreads
 * with changes. The helper tag builds coloured labels for it, and goodsPicture supplies the
 * pictures. Presses on cards and buttons are answered by a toast through say.
 */
import { Good, Text, View, ZVModal } from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';
import { goodsPicture } from './samplePictures';

/**
 * Adds 1A to the colour for the background, so #FD615B becomes #FD615B1A, the same red at about a
 * tenth of its opacity (26 of 255). The colour must therefore be written with six hex digits; a
 * name or a short form would give an invalid value.
 */
const tag = (name: string, colour: string) => ({
  name,
  style: { bg_color: `${colour}1A`, font_color: colour },
});
const green = '#0DAF52';
const red = '#FD615B';

/**
 * Fills every part of the card that this demo shows. There are eight tags so that the row can be
 * folded; the later card cuts them to four and sets foldAble to false. Of the prices, one has tags
 * and a description and the other just a colour.
 */
const broccoli = {
  time: '2026-12-21 06:40 更新',
  status: { label: '库存紧张', color: red },
  image: goodsPicture('西兰花'),
  title: '云南高山西兰花 单颗约五百克 带冰袋发货',
  mainTag: [tag('爆品', red)],
  desc: '5斤/箱 · 顺禾农产',
  price: [
    { label: '¥46.50/箱', desc: '昨日 ¥48.00', tags: [tag('促销', red)] },
    { label: '¥9.30/斤', color: red },
  ],
  tags: ['冷链', '产地直发', '次日达', '检测合格', '可退换', '整箱起订', '源头直采', '绿色食品'].map(name =>
    tag(name, green),
  ),
  couponTags: [{ name: '满500减30' }, { name: '新客9折', style: { border_color: green, font_color: green } }],
  behavior: { name: '近7天买过3次', style: { font_color: '#FF9600' } },
  business: { name: '同类门店常买' },
};

/**
 * The title is also the React key and the text handed to goodsPicture, so titles must differ.
 * isMissing is meant for this demo alone: it is split off before the rest goes to Good, and turns
 * the image into null.
 */
const vertical = [
  { title: '番茄', desc: '10斤/箱', imgText: '试吃装', behavior: { name: '常买' } },
  { title: '黄心土豆 小个头', desc: '20斤/袋' },
  { title: '青椒', desc: '5斤/箱', isMissing: true },
];

/**
 * Accepts undefined because a button's label may be optional; toast then gets an empty string.
 */
const say = (text?: string) => void ZVModal.toast(text ?? '');

/**
 * The negative margins undo the page's side padding of 16, so the cards run from edge to edge. In
 * the vertical row, flex: 1 shares the width evenly, and the row brings its own padding of 16.
 */
const Demo = () => (
  <>
    <Piece name="Good" about="with all there is; press its tags' arrow" style={{ marginHorizontal: -16 }}>
      <InThemes>
        <Good
          data={broccoli}
          btns={[{ label: '加入清单' }, { label: '立即补货' }]}
          onPress={() => say('打开西兰花')}
          onPressBtn={({ label }) => say(label)}
        />
      </InThemes>
    </Piece>
    <Piece
      name="Good"
      about="without a picture; at the left edge; a button beside it"
      style={{ marginHorizontal: -16, gap: 8 }}
    >
      <Good data={{ title: '大葱', desc: '5斤/捆' }} />
      <Good
        alignLeftWithoutImg
        data={{ ...broccoli, image: '', tags: broccoli.tags.slice(0, 4) }}
        foldAble={false}
      />
      <Good
        data={{
          image: `${location.origin}/images/gone.png`,
          title: '番茄',
          desc: '10斤/箱',
          right: <Text style={{ color: '$text_color_sub' }}>x12</Text>,
        }}
        btnPositon="right"
        btns={[{ label: '调价' }]}
        onPressBtn={({ label }) => say(label)}
      />
    </Piece>
    <Piece name="Good" about="vertical" style={{ marginHorizontal: -16 }}>
      <View style={{ flexDirection: 'row', gap: 12, padding: 16, backgroundColor: '$container_bg_color' }}>
        {vertical.map(({ isMissing, ...good }) => (
          <Good
            key={good.title}
            vertical
            data={{ ...good, image: isMissing ? null : goodsPicture(good.title) }}
            style={{ flex: 1 }}
            onPress={() => say(good.title)}
          />
        ))}
      </View>
    </Piece>
  </>
);

export default { name: 'Good', kit: 'component library', Demo } satisfies GalleryEntry;
