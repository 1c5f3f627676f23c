/*
 * Shows two kinds of after-sale card with sample data, and the footer and status box of the first
 * kind by themselves. Some cards are also drawn through `InThemes`. Presses are answered with
 * toasts, whose text for the first card comes from the data handed back to the handler.
 */
import { AfterSale, AfterSaleCardV2, ZVModal } from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';
import { goodsPicture } from './samplePictures';

/**
 * One object feeds every part of the card: the header, the goods, the rows in `list`, the status
 * and the footer buttons. A pressed button gives its own entry of `footData` to the handler, so
 * the toast shows that button's title.
 */
const sale = {
  headerIcon: goodsPicture('店'),
  name: '大兴二号店',
  compId: 'M20817',
  headerRight: '12-21 08:32',
  uri: goodsPicture('番茄'),
  ssuName: '番茄',
  format: '10斤/箱',
  list: [
    { left: '申请退货', right: '2箱 ¥76.00' },
    { left: '实际退货', right: '1箱 ¥38.00', status: '待核对' },
  ],
  currentStatus: '待取货',
  reason: '外箱破损，部分压伤',
  statusColor: '#FF9600',
  footData: [
    { title: '联系司机', color: '#666666', borderColor: '#CCCCCC' },
    { title: '确认取货', color: '#3072F6', borderColor: '#3072F6' },
  ],
};

/**
 * `total` is a number for counts and a string for money, which keeps the two decimals of '38.00'.
 * The second card copies this object and empties the picture, the figures and the colour, leaving
 * the other fields as they are.
 */
const newer = {
  time: '2026-12-21 08:32:10',
  type_desc: '退货退款',
  supplier_name: '顺禾农产',
  delivery_name: '一号仓配送',
  image: goodsPicture('番茄'),
  title: '番茄',
  desc: '10斤/箱',
  detail: [
    { name: '申请', total: 2, unit: '箱' },
    { name: '实退', total: 1, unit: '箱' },
    { name: '退款', total: '38.00', unit: '元' },
  ],
  user_role_str: '仓管',
  current_status: '等待取货，预计今天 16:00 前',
  statusColor: '#FF9600',
};

/**
 * `void` drops whatever the toast call returns, so the handlers return nothing to the cards.
 */
const Demo = () => (
  <>
    <Piece name="AfterSale" about="its card">
      <InThemes>
        <AfterSale.Card
          data={sale}
          onPressContent={({ ssuName }) => void ZVModal.toast(`打开${ssuName}`)}
          onPressFooter={({ title }) => void ZVModal.toast(title!)}
        />
      </InThemes>
    </Piece>
    <Piece name="AfterSale" about="footer and status box by themselves" style={{ gap: 8 }}>
      <AfterSale.Footer data={{ footData: [{ title: '再次申请' }] }} />
      <AfterSale.StatusBox left="已完成" right="退款已到账" color="#30C790" />
    </Piece>
    <Piece name="AfterSaleCardV2" about="with figures; without picture and colour" style={{ gap: 8 }}>
      <InThemes>
        <AfterSaleCardV2 data={newer} onPress={() => void ZVModal.toast('打开售后单')} />
      </InThemes>
      <AfterSaleCardV2 data={{ ...newer, image: '', detail: [], statusColor: '' }} alignLeftWithoutImg />
    </Piece>
  </>
);

export default { name: 'AfterSale, AfterSaleCardV2', kit: 'component library', Demo } satisfies GalleryEntry;
