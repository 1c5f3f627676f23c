/*
 * Puts the library's Filter above a list of goods and lets the user switch between two looks of
 * the bar. A selection travels from Filter through onSelect into the params of Goods, findGoods
 * turns them into a list, and the page shows the count, the first rows and the raw params. Demo
 * holds the chosen look and gives Goods the matching props.
 */
import { Filter, Form, Text, View } from 'common-components';
import { type ComponentProps, useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { filters, findGoods, queryStores, simpleFilters } from './filterData';

/**
 * Gives the list its params for the first render, before onSelect has been called. Both looks
 * start from these defaults, which are taken from the full set of filters.
 */
const { serverActive: atFirst } = Filter.getDefaultActive(filters);

/** A list of goods with its filter bar. */
function Goods(props: ComponentProps<typeof Filter>) {
  // Holds serverActive as Filter reports it, the same form as atFirst and the one findGoods takes.
  const [params, setParams] = useState(atFirst);
  // Computed in each render and not stored, so it can't fall out of step with params. The count
  // shows all matches, though just ten rows are drawn.
  const found = findGoods(params);
  return (
    <>
      <Filter
        {...props}
        getQueryItems={queryStores}
        renderEmpty={() => <Text style={{ padding: 20, color: '$text_color_hint' }}>暂无门店</Text>}
        onSelect={({ serverActive }) => setParams(serverActive)}
      />
      <Text style={{ padding: 12, color: '$text_color_secondary' }}>{`共 ${found.length} 种商品`}</Text>
      {found.slice(0, 10).map(({ name, price, sales, stock }) => (
        <View key={name} style={row}>
          <Text style={{ flex: 1, color: '$text_color' }}>{name}</Text>
          <Text style={{ color: '$text_color_secondary' }}>{`已售 ${sales} · 库存 ${stock}`}</Text>
          <Text
            style={{ width: 70, textAlign: 'right', color: '$text_color' }}
          >{`¥${price.toFixed(2)}`}</Text>
        </View>
      ))}
      <Text style={{ padding: 12, color: '$text_color_hint' }}>{JSON.stringify(params)}</Text>
    </>
  );
}

/**
 * Declared below Goods, which is fine because Goods reads it while rendering, after the module has
 * finished loading.
 */
const row = { flexDirection: 'row', padding: 12, backgroundColor: '$container_bg_color' } as const;
const edgeToEdge = { marginHorizontal: -16 };

/**
 * Each key serves three times: as the label in the CheckBox, as the state in Demo, and as the
 * React key of Goods.
 */
const looks = {
  顶部展开: { data: filters, resetType: 'default' },
  原位下拉: {
    data: simpleFilters,
    modalMode: 'drop',
    headerType: 'ellipse',
    style: { marginLeft: 16 },
    // Without a background, the list would show between the bar and its open panel.
    styles: { modalFilterStyle: { backgroundColor: '$page_bg_color' } },
  },
} as const;

/**
 * CheckBox works with positions, so the look is turned into its index in Object.keys(looks), 0 or
 * 1, and comes back as an item. The key on Goods remounts it when the look changes, which resets
 * its params; without it, one look would inherit the other's selection.
 */
function Demo() {
  const [look, setLook] = useState<keyof typeof looks>('顶部展开');
  return (
    <Piece name="Filter" about="over a list, with every type of filter" style={edgeToEdge}>
      <Form.CheckBox
        data={Object.keys(looks)}
        value={[Object.keys(looks).indexOf(look)]}
        multiple={false}
        allowDeselected={false}
        columns={2}
        onChange={({ item }) => setLook(item as typeof look)}
      />
      <Goods key={look} {...looks[look]} />
    </Piece>
  );
}

export default { name: 'Filter, FilterBean', kit: 'component library', Demo } satisfies GalleryEntry;
