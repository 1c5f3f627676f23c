/*
 * Draws the same six cells in three grid configurations, then a grid whose items have just text or
 * just content.
 */
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const cells = ['订单', '账单', '罚款', '商品', '仓库', '消息'];

/**
 * The empty object shows the grid's defaults. Direction needs "as const", or it would widen to
 * string.
 */
const grids = [
  {},
  { columnNum: 3, border: 1, borderColor: '#D9D9D9' },
  { columnNum: 2, gutter: 8, direction: 'row' as const },
];

/**
 * The cell text is also the React key, so no two cells may share it.
 */
const Demo = bothReleases(({ Grid, GridItem, Icon }) => (
  <View style={{ gap: 16 }}>
    {grids.map((grid, at) => (
      <Grid key={at} {...grid}>
        {cells.map(text => (
          <GridItem
            key={text}
            text={text}
            renderContent={<Icon icon="icon_time_outlined" size={24} color="#15BB5C" />}
            onPress={() => undefined}
          />
        ))}
      </Grid>
    ))}
    <Grid columnNum={2}>
      <GridItem text="只有文字" />
      <GridItem renderContent={<Text>只有内容，两行高{'\n'}第二行</Text>} />
    </Grid>
  </View>
));

export default { name: 'Grid, GridItem', kit: 'sumac', Demo } satisfies GalleryEntry;
