/*
 * Shows tables, a mask over disabled content and a progress bar divided into areas. The plain
 * table works on rows of strings, the sortable one on rows of cell objects, and in both the first
 * row holds the headings. Sales and Reached wrap the library components so that Demo can repeat
 * them with one prop changed.
 */
import { AreaProgress, Device, DisableMask, SortableTable, Table, Text, View } from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

const sales = [
  ['货品', '周一', '周二', '周三', '周四', '周五'],
  ['番茄', '120', '132', '101', '134', '190'],
  ['西兰花', '80', '92', '74', '88', '102'],
  ['小白菜', '210', '198', '230', '225', '260'],
];
/**
 * The heading cells carry the sort type of their column. The type matters because contents are
 * strings: as text 1260 would come before 320, as numbers the order is 320, 980.50, 1260. The rows
 * start unsorted in both columns, so that sorting has a visible effect.
 */
const amounts = [
  [
    { content: '货品' },
    { content: '销售额', sort_type: 'number' },
    { content: '入库日期', sort_type: 'date' },
  ],
  [{ content: '番茄' }, { content: '980.50' }, { content: '2026-12-21' }],
  [{ content: '西兰花' }, { content: '1260' }, { content: '2026-12-23' }],
  [{ content: '小白菜' }, { content: '320' }, { content: '2026-12-19' }],
];

/**
 * The first row and first column are bold by their coordinates, whatever leftColumnNum says, so
 * the table without a fixed column looks the same until it scrolls.
 */
const Sales = ({ leftColumnNum = 1 }) => (
  <Table
    data={sales}
    leftColumnNum={leftColumnNum}
    renderItem={({ item, x, y }) => (
      <Text style={{ color: '$text_color', fontWeight: x === 0 || y === 0 ? 'bold' : 'normal' }}>{item}</Text>
    )}
  />
);

const hint = { color: '$text_color_secondary', fontSize: '$font_size_hint' } as const;
/**
 * Three nodes divide the bar into four areas, so areaList needs one more entry than valueList. A
 * value of 85 falls between 80 and 95, in 良好, and 98 lies past the last node, in 优秀.
 */
const Reached = ({ value }: { value: number }) => (
  <AreaProgress
    valueList={[60, 80, 95]}
    curValue={value}
    areaList={['不合格', '合格', '良好', '优秀']}
    renderAreaTag={area => <Text style={[hint, { marginBottom: 6 }]}>{area}</Text>}
    renderValueTag={node => <Text style={[hint, { marginTop: 6 }]}>{`${node}分`}</Text>}
  />
);

const Demo = () => (
  <>
    <Piece name="Table" about="one column stays, none stays" style={{ gap: 12 }}>
      <Sales />
      <Sales leftColumnNum={0} />
    </Piece>
    <Piece name="SortableTable" about="numbers and dates">
      <InThemes>
        <SortableTable data={amounts} width={Device.DEVICE_WIDTH - 56} />
      </InThemes>
    </Piece>
    <Piece name="DisableMask">
      <DisableMask>
        <View style={{ padding: 16, backgroundColor: '$container_bg_color' }}>
          <Text style={{ color: '$text_color' }}>本周已停止报价</Text>
        </View>
      </DisableMask>
    </Piece>
    <Piece name="AreaProgress" about="between two areas; beyond the last; one node; none" style={{ gap: 16 }}>
      <InThemes>
        <Reached value={85} />
      </InThemes>
      <Reached value={98} />
      <AreaProgress valueList={[100]} curValue={30} />
      <AreaProgress curValue={40} />
    </Piece>
  </>
);

export default {
  name: 'AreaProgress, DisableMask, SortableTable, Table',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
