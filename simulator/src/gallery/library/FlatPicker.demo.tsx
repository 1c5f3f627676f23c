/*
 * Shows the cascading picker as a popup and as a view within the page. One tree is complete from
 * the start; the other holds cities whose districts are asked for through askDistricts, which
 * imitates a slow server. The pickers report a path of values to onOk, and Demo joins it with
 * slashes into one shared line of text.
 */
import { type CascadeEntry, FlatPicker, FlatPickerView, Text, View } from 'common-components';
import { useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

/**
 * Uses the label as the value too, so a path from onOk can be shown as it is and an initial path
 * can be written in plain names.
 */
const entry = (label: string, children?: CascadeEntry[]): CascadeEntry => ({ label, value: label, children });
/**
 * Branches differ in depth on purpose: 鸡蛋 ends at the first level, the long 净菜 entry at the
 * second, and 土豆 at the third.
 */
const goods = () => [
  entry('蔬菜', [
    entry(
      '叶菜',
      ['小白菜', '菠菜', '生菜', '油麦菜', '娃娃菜', '空心菜', '芥蓝'].map(name => entry(name)),
    ),
    entry('根茎', [entry('土豆'), entry('胡萝卜')]),
    entry('净菜（已清洗、切配并按门店分装，冷链配送，当日送达，开袋即可下锅）'),
  ]),
  entry('水产', [entry('冷冻', [entry('带鱼'), entry('虾仁')]), entry('鲜活', [entry('鲈鱼')])]),
  entry('鸡蛋'),
];

/** Loads the districts from a server. The first request for 上海市 fails. */
const cities = (): CascadeEntry[] =>
  ['北京市', '上海市', '三沙市'].map(city => ({ ...entry(city), needQuery: true }));
/**
 * Keyed by city label. 三沙市 has no entry, so that the case of a city without districts can be
 * tried.
 */
const districts: Record<string, string[]> = { 北京市: ['朝阳区', '海淀区'], 上海市: ['浦东新区', '闵行区'] };
/**
 * Lives in the module, so the failure happens once per page load and isn't repeated when Demo
 * mounts again.
 */
let hasFailed = false;
async function askDistricts({ label }: CascadeEntry) {
  // Waits 600 milliseconds, long enough for a loading state to be seen.
  await new Promise(resolve => setTimeout(resolve, 600));
  // The flag is set before the throw, so the next request for the same city gets through.
  if (label === '上海市' && !hasFailed) {
    hasFailed = true;
    throw new Error('No answer');
  }
  // For 三沙市 the lookup gives undefined, and the optional call passes that on in place of an array.
  return districts[label]?.map(name => entry(name));
}

const trigger = { padding: 12, color: '$primary_color', backgroundColor: '$container_bg_color' };

function Demo() {
  // The initializer builds both trees once per mount. Each onOk sets chosen and renders Demo
  // again, and the pickers then still get the same data objects.
  const [[allGoods, allCities]] = useState(() => [goods(), cities()]);
  const [chosen, setChosen] = useState('');
  return (
    <>
      <Piece name="FlatPicker" about="a tree at hand; levels that are asked for" style={{ gap: 8 }}>
        <FlatPicker data={allGoods} onOk={path => setChosen(path.join(' / '))}>
          <Text style={trigger}>选择品类</Text>
        </FlatPicker>
        <FlatPicker data={allCities} getQueryItems={askDistricts} onOk={path => setChosen(path.join(' / '))}>
          <Text style={trigger}>选择城市</Text>
        </FlatPicker>
        <Text>{`已选：${chosen}`}</Text>
      </Piece>
      <Piece name="FlatPickerView" about="with titles, and a path to begin with">
        {/* Removes the page's padding, because the picker is as wide as the window. */}
        <View style={{ marginHorizontal: -16 }}>
          <FlatPickerView
            data={allGoods}
            initialValue={beginning}
            tabTitle={titles}
            okEnable
            onOk={path => setChosen(path.join(' / '))}
          />
        </View>
      </Piece>
    </>
  );
}

/**
 * A path of values from the top level down. It must match entries in goods, and it stops at the
 * second level, leaving the third to be picked.
 */
const beginning = ['蔬菜', '叶菜'];
/**
 * One title per level, three for the deepest branch of the tree.
 */
const titles = ['大类', '小类', '货品'];

export default {
  name: 'FlatPicker, FlatPickerView',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
