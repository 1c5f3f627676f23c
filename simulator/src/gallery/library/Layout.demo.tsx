/*
 * Shows the parts that frame a page: bars, section heads, a grid, tips and dots. There is no state
 * here; Demo is a fixed tree, and what varies is the props from sample to sample. Samples inside
 * InThemes are rendered once per theme, so their colours are given as tokens such as
 * $primary_color and resolve differently in each copy.
 */
import {
  CommonIcon,
  Grid,
  Header,
  NavigationBar,
  PageView,
  RedDot,
  Text,
  Tip,
  View,
} from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

/**
 * Object.entries turns this into pairs such as ['巡店', 'ic_position'], which renderItem takes apart
 * into label and icon. String keys keep the order they are written in, so this is also the order
 * of the cells: four in the first row, two in the second.
 */
const tools = {
  巡店: 'ic_position',
  拜访: 'ic_calendar',
  订单: 'ic_list',
  退货: 'ic_switch_fill',
  库存: 'ic_search',
  历史: 'ic_history',
};

/**
 * In the RedDot row the value serves as React key, so the numbers in the array must differ. The
 * second 5 stands outside the array and cannot clash.
 */
const Demo = () => (
  <>
    <Piece name="NavigationBar" about="in its types">
      <InThemes>
        <NavigationBar title="订单详情" right="编辑" />
        <NavigationBar title="订单详情" right="编辑" type="primary" />
        <View style={{ backgroundColor: '$crm_data_bg_color' }}>
          <NavigationBar title="订单详情" left="取消" type="light" showBottomBorder={false} />
        </View>
      </InThemes>
    </Piece>
    <Piece name="Header" about="the head of a section">
      <InThemes>
        <Header
          title="门店信息"
          icon="ic_position_fill"
          iconColor="$primary_color"
          arrow
          arrowText="更多"
          showLine
        />
        <Header title="门店信息" icon="ic_help" iconAlign="right" iconColor="$text_color_hint" arrow="left" />
      </InThemes>
    </Piece>
    <Piece name="Grid" about="six cells in four columns">
      <Grid
        data={Object.entries(tools)}
        renderItem={([name, icon]) => (
          <View style={{ alignItems: 'center', gap: 4 }}>
            <CommonIcon name={icon} size={24} color="$primary_color" />
            <Text style={{ fontSize: '$font_size_hint', color: '$text_color' }}>{name}</Text>
          </View>
        )}
      />
    </Piece>
    <Piece name="Tip" about="in its colours">
      <Tip title="请核对入库数量" />
      <Tip title="等待确认" type="waiting" />
      <Tip title="已经完成" type="success" />
    </Piece>
    <Piece name="RedDot" about="0, 5, 42, 100, and without a text" style={{ flexDirection: 'row', gap: 12 }}>
      {[0, 5, 42, 100].map(value => (
        <RedDot key={value} value={value} />
      ))}
      <RedDot value={5} showWithoutValueText />
    </Piece>
    <Piece name="PageView" about="a page's ground, clear of the home bar">
      <InThemes>
        <PageView safe>
          <Tip title="请核对入库数量" />
          <Header title="门店信息" arrow />
        </PageView>
      </InThemes>
    </Piece>
  </>
);

export default {
  name: 'Grid, Header, NavigationBar, PageView, RedDot, Tip',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
