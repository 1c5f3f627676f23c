/*
 * Shows profit headers and a profit card with fixed sample data, gathered in Demo and exported as
 * one gallery entry. Row supplies the detail lines that are nested in the foldable headers, while
 * the other headers have no children and differ in headerType. Nothing here keeps state, so
 * folding is left to the library components.
 */
import { Profit, ProfitHeader, Text, View } from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

/**
 * Both texts take colours and sizes from theme tokens rather than fixed values. The row has bottom
 * padding but none on top, so stacked rows are spaced by the one above.
 */
const Row = ({ name, value }: { name: string; value: string }) => (
  <View
    style={{
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingHorizontal: 16,
      paddingBottom: 12,
    }}
  >
    <Text style={{ color: '$text_color_sub', fontSize: '$font_size_hint' }}>{name}</Text>
    <Text style={{ color: '$text_color', fontSize: '$font_size_hint' }}>{value}</Text>
  </View>
);

/**
 * The figures agree with each other: 86,210.00 of sales less 73,403.60 of cost gives the 12,806.40
 * in the header. Keep them in step when changing one.
 */
const Demo = () => (
  <>
    <Piece name="ProfitHeader" about="folds at a press; open; closed; leads on; plain">
      <InThemes>
        <View style={{ backgroundColor: '$container_bg_color' }}>
          <ProfitHeader
            data={{
              title: '毛利额',
              tips: '（含税）',
              value: '¥12,806.40',
              subtitles: ['12月1日至12月20日', '次日 10:00 更新'],
            }}
            headerType="fold"
            openDefault
            markColor="$primary_color"
          >
            <Row name="销售额" value="¥86,210.00" />
            <Row name="采购成本" value="¥73,403.60" />
          </ProfitHeader>
        </View>
      </InThemes>
      <ProfitHeader data={{ title: '物流费', value: '¥1,250.00' }} headerType="open" />
      <ProfitHeader data={{ title: '损耗', value: '¥318.50' }} headerType="close" />
      <ProfitHeader data={{ title: '罚款', value: '¥0.00' }} headerType="right" />
      <ProfitHeader data={{ title: '净利', value: '¥11,237.90' }} />
    </Piece>
    <Piece name="Profit" about="the same under its other name">
      <Profit data={{ title: '本月利润', value: '¥11,237.90' }} headerType="fold" markColor="$waiting_color">
        <Row name="毛利额" value="¥12,806.40" />
      </Profit>
    </Piece>
  </>
);

export default { name: 'Profit, ProfitHeader', kit: 'component library', Demo } satisfies GalleryEntry;
