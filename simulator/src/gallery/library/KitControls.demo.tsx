/*
 * Shows the form and list controls of the library, some with live state and the rest with fixed
 * props. Wheels holds the answers of the pickers and Labels holds a list that shrinks; both keep
 * their state to themselves, so a choice in one does not render the other again. Demo sets these
 * beside static samples, and wraps the ones that depend on theme colours in InThemes, which
 * renders its children once for each theme.
 */
import {
  Button,
  Cell,
  CellGroup,
  CheckList,
  DatePicker,
  DatePickerView,
  ListItem,
  NoticeBar,
  Picker,
  type PickerItem,
  popupPicker,
  SearchBar,
  Step,
  Steps,
  Text,
  View,
} from 'common-components';
import { useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

/**
 * Two levels, to go with cols={2}. A city has a short code as its value while a district uses its
 * label, so an initial choice mixes both: ['bj', '海淀区'].
 */
const cities: PickerItem[] = [
  {
    label: '北京市',
    value: 'bj',
    children: ['朝阳区', '海淀区', '丰台区', '大兴区'].map(label => ({ label, value: label })),
  },
  {
    label: '上海市',
    value: 'sh',
    children: ['浦东新区', '闵行区', '宝山区'].map(label => ({ label, value: label })),
  },
];
/**
 * The outer array holds the columns, here a single one with three depots, hence cols: 1 and an
 * initialValue of one entry.
 */
const depots = [['一号仓', '二号仓', '三号仓'].map(label => ({ label, value: label }))];
/**
 * Shared by both cells; the first one spreads it and adds a valueText colour without changing this
 * object.
 */
const cellStyles = {
  wrapper: { backgroundColor: '$container_bg_color' },
  titleText: { color: '$text_color' },
};
const trigger = { padding: 12, color: '$primary_color', backgroundColor: '$container_bg_color' };

/**
 * The two city and depot pickers report into one string, shown under the depot button, so the
 * latest answer replaces the earlier one whichever picker it came from. The date has a state of
 * its own.
 */
function Wheels() {
  const [heard, setHeard] = useState('');
  // Months count from zero in Date, so 11 is December and this is 23 December 2026.
  const [date, setDate] = useState(new Date(2026, 11, 23));
  // Spread into the Picker as props and into popupPicker as options, so both must accept the same
  // two callbacks.
  const answers = {
    // Joins the values, not the labels: ['bj', '海淀区'] becomes "bj 海淀区".
    onOk: (values: readonly unknown[]) => setHeard(values.join(' ')),
    // Dismissing overwrites an earlier choice with 取消 instead of keeping it.
    onDismiss: () => setHeard('取消'),
  };
  return (
    <>
      <Piece name="Picker">
        <Picker data={cities} cols={2} initialValue={['bj', '海淀区']} title="收货城市" {...answers}>
          <Text style={trigger}>选择城市</Text>
        </Picker>
      </Piece>
      <Piece name="popupPicker">
        <Button
          onPress={() =>
            popupPicker({ data: depots, cols: 1, initialValue: ['一号仓'], title: '送货仓库', ...answers })
          }
        >
          选择仓库
        </Button>
        <Text>{`已选：${heard}`}</Text>
      </Piece>
      <Piece name="DatePicker">
        <DatePicker initialValue={date} title="送货日期" onOk={setDate}>
          <Text style={trigger}>{date.toLocaleDateString('zh-CN')}</Text>
        </DatePicker>
      </Piece>
    </>
  );
}

/**
 * The list is controlled: a row goes away only because the items handed to onPressDelete become
 * the new data. They are taken as the whole remaining list, not as the deleted rows.
 */
function Labels() {
  const [data, setData] = useState(['叶菜', '根茎', '菌菇', '冷冻水产'].map(label => ({ label })));
  return <CheckList data={data} onPressDelete={({ items }) => setData(items)} />;
}

/**
 * The inline DatePickerView starts at 6 o'clock on 23 December, the fourth argument of Date being
 * the hour. It and the inline Picker report to nobody here, so what is chosen in them is not kept
 * by this page.
 */
const Demo = () => (
  <>
    <Wheels />
    <Piece name="Picker" about="in place">
      <Picker position="none" data={cities} cols={2} showToolbar={false} visibleItemCount={3} />
    </Piece>
    <Piece name="DatePickerView">
      <DatePickerView initialValue={new Date(2026, 11, 23, 6)} mode="datehour" visibleItemCount={3} />
    </Piece>
    <Piece name="ListItem" about="required, to be filled in, filled in, with an element as its label">
      <InThemes>
        <View>
          <ListItem title="联系人" required placehold="请输入" />
          <ListItem title="仓库" placehold="请选择" clickable onPress={() => {}} />
          <ListItem prefix="车牌号" required value="京A·12345" />
          <ListItem title={<Text style={{ color: '$primary_color', width: 88 }}>温度</Text>} value="-18℃" />
        </View>
      </InThemes>
    </Piece>
    <Piece name="Cell" about="in a CellGroup, with colours of the theme">
      <InThemes>
        <CellGroup>
          <Cell
            title="结算单"
            value="待确认"
            rightIcon="icon_right_outlined"
            rightIconColor="$primary_color"
            styles={{ ...cellStyles, valueText: { color: '$waiting_color' } }}
          />
          <Cell title="发票" value="已寄出" styles={cellStyles} />
        </CellGroup>
      </InThemes>
    </Piece>
    <Piece name="SearchBar">
      <SearchBar placeholder="搜索货品" style={{ backgroundColor: '$container_bg_color' }} />
    </Piece>
    <Piece name="NoticeBar" about="short; too long for its line" style={{ gap: 8 }}>
      <NoticeBar text="门店今日 18:00 截单" />
      <NoticeBar
        type="error"
        text="冷链车辆须提前一天预约，未预约的车辆将无法进入仓库卸货，请各位供应商注意"
      />
    </Piece>
    <Piece name="Steps" about="in a row; one below the other" style={{ gap: 16 }}>
      <Steps active={1}>
        <Step title="待发货" text={1} />
        <Step title="运输中" text={2} />
        <Step title="已入库" text={3} />
      </Steps>
      <Steps active={1} direction="vertical">
        <Step title="已发货" subTitle="12-22 18:30" />
        <Step title="到达一号仓" subTitle="12-23 05:40" />
      </Steps>
    </Piece>
    <Piece name="CheckList" about="each can be taken away">
      <Labels />
    </Piece>
  </>
);

export default {
  name: 'Cell, CellGroup, CheckList, DatePicker, DatePickerView, ListItem, NoticeBar, Picker, popupPicker, SearchBar, Step, Steps',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
