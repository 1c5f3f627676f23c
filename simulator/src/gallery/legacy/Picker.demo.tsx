/*
 * Shows pickers for a city, a two-level class and several kinds of date, then a date picker and a
 * menu drawn directly on the page. The pickers that wrap a list row open from it, and confirming
 * stores the result in state, which gives both the next `value` and the text of the row. The menu
 * on the page reports each change through `onChange` instead.
 */
import { List, Picker } from '@zv/legacy-kit';
import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';

const cities = ['北京', '上海', '广州', '深圳', '杭州', '成都', '武汉', '南京'].map((cityName, index) => ({
  cityName,
  cityId: index + 1,
}));
/**
 * The third class has no `class2List`, which covers an entry without a second level. Ids stay
 * distinct across levels: 1 to 3 above, then 10 to 12 and 20 to 21 below.
 */
const classes = [
  { id: 1, name: '蔬菜', class2List: ['叶菜', '根茎', '菌菇'].map((name, i) => ({ id: 10 + i, name })) },
  { id: 2, name: '肉禽蛋', class2List: ['猪肉', '鸡蛋'].map((name, i) => ({ id: 20 + i, name })) },
  { id: 3, name: '冻品' },
];
/**
 * Each key is the `mode` of a picker; the format only shapes the text shown in its row.
 */
const dates = {
  year: 'YYYY年',
  month: 'YYYY年MM月',
  date: 'YYYY-MM-DD',
  'date-hour': 'MM-DD HH:mm',
  'date-minute': 'MM-DD HH:mm',
  time: 'HH:mm',
};

function DateRow({ mode, format }: { mode: string; format: string }) {
  // Undefined until the first confirmation, so the row shows its placeholder. The limit of seven
  // days ahead applies to modes starting with "date-", which takes in 'date-hour' and
  // 'date-minute' but not plain 'date'.
  const [value, setValue] = useState<Date>();
  return (
    <Picker.DatePicker
      mode={mode}
      minDate="2019-11-01"
      maxDate={mode.startsWith('date-') ? dayjs().add(7, 'day') : undefined}
      value={value}
      onOk={setValue}
      hitSlop={0}
    >
      <List.Item arrow="right" extra={value ? dayjs(value).format(format) : '请选择'}>
        {mode}
      </List.Item>
    </Picker.DatePicker>
  );
}

function Demo() {
  // Keeps the whole option, because the row needs its name and the picker its id. With a single
  // column, `onOk` takes just the first option.
  const [city, setCity] = useState<(typeof cities)[number]>();
  const [names, setNames] = useState<string[]>([]);
  const [ids, setIds] = useState<unknown[]>([]);
  // Starts with the id of the first class and no second-level id.
  const [path, setPath] = useState<unknown[]>([1]);
  return (
    <View>
      <Picker
        data={[cities]}
        fieldNames={{ label: 'cityName', value: 'cityId' }}
        value={[city?.cityId]}
        hitSlop={0}
        onOk={(_, [option]: (typeof cities)[number][]) => setCity(option)}
      >
        <List.Item arrow="right" extra={city?.cityName ?? '请选择'}>
          城市
        </List.Item>
      </Picker>
      <Picker
        data={[classes]}
        cols={2}
        cascade
        fieldNames={{ label: 'name', value: 'id', children: 'class2List' }}
        value={ids}
        hitSlop={0}
        onOk={(values, options: { name: string }[]) => {
          // Ids and names are set together so that the picker's selection and the row's text stay
          // in step.
          setIds(values);
          setNames(options.map(option => option.name));
        }}
      >
        <List.Item arrow="right" extra={names.join(' ') || '请选择'}>
          品类
        </List.Item>
      </Picker>
      {Object.entries(dates).map(([mode, format]) => (
        <DateRow key={mode} mode={mode} format={format} />
      ))}
      <Picker.PureDatePicker mode="month" minDate="2019-11-01" needToolBar={false} />
      <View style={{ height: 180 }}>
        <Picker.Menu
          data={classes}
          level={2}
          fieldNames={{ label: 'name', value: 'id', children: 'class2List' }}
          value={path}
          onChange={setPath}
        />
      </View>
    </View>
  );
}

export default { name: 'Picker, DatePicker', kit: 'legacy kit', Demo } satisfies GalleryEntry;
