/*
 * Shows the tabbed Navigator in four variants over the same content. Page builds the sections from
 * one table and passes its remaining props on to Navigator, so each sample in Demo differs by
 * props alone. The fixed height of Page gives each sample its own area to scroll in.
 */
import { Navigator, Text, View } from 'common-components';
import type { ComponentProps } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

/**
 * Section names with their row counts. The order written here is the order of the tabs, so
 * initialTab={2}, counted from zero, opens 参数.
 */
const sections = { 商品: 8, 评价: 5, 参数: 9, 说明: 2 };

const Row = ({ children }: { children: string }) => (
  <View style={{ padding: 16, borderBottomWidth: 0.5, borderColor: '$border_color' }}>
    <Text style={{ color: '$text_color', fontSize: '$font_size' }}>{children}</Text>
  </View>
);

/**
 * rows scales the counts and is kept from Navigator. Rounding up leaves at least one row: with
 * 0.1, 8 gives 0.8 and so 1, and 2 gives 0.2 and also 1, which makes the short page.
 */
const Page = ({ rows = 1, ...props }: ComponentProps<typeof Navigator> & { rows?: number }) => (
  <View style={{ height: 400, backgroundColor: '$container_bg_color' }}>
    <Navigator {...props}>
      {Object.entries(sections).map(([label, count]) => (
        <Navigator.Item key={label} label={label}>
          {Array.from({ length: Math.ceil(count * rows) }, (_, row) => (
            <Row key={row}>{`${label} ${row + 1}`}</Row>
          ))}
        </Navigator.Item>
      ))}
    </Navigator>
  </View>
);

const shop = (
  <View style={{ height: 120, padding: 16, backgroundColor: '$primary_color' }}>
    <Text style={{ color: '$text_color_revert', fontSize: '$font_size_xl' }}>新鲜蔬菜供应商</Text>
  </View>
);

const Demo = () => (
  <>
    <Piece name="Navigator" about="the bar stays at the top">
      <Page />
    </Piece>
    <Piece name="Navigator" about="the bar fades in over the page">
      <Page animationType="opacity" />
    </Piece>
    <Piece name="Navigator" about="under a header; a short page gets room for the bar to reach the top">
      <Page animationType="scroll" header={shop} rows={0.1} fixColor="$page_bg_color" />
    </Piece>
    <Piece name="Navigator" about="opened at its third section">
      <Page initialTab={2} />
    </Piece>
  </>
);

export default { name: 'Navigator', kit: 'component library', Demo } satisfies GalleryEntry;
