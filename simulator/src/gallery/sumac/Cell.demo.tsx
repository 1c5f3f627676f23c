/*
 * Lays out cells in two groups, one with default settings and one large and filled. It holds no
 * state; the cells differ in their props alone.
 */
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * The long address, the overlong title and the natural-width title put text under pressure, so
 * keep them long when editing. The address cell's empty handler makes it a pressable one without
 * any effect, and valueSlot puts an icon where the others have text.
 */
const Demo = bothReleases(({ Cell, CellGroup, Icon }) => (
  <View style={{ gap: 12 }}>
    <CellGroup>
      <Cell title="Supplier" value="Green Valley Vegetables" />
      <Cell title="Delivery" subTitle="Next slot" value="06:00" subValue="Gate 4" />
      <Cell
        title="Address"
        value="No. 18 Market Road, East District, third warehouse on the left behind the fish hall"
        rightIcon="icon_right_outlined"
        onPress={() => {}}
      />
      <Cell title="A title that is too long for its two lines and is cut" leftIcon="icon_location_outlined" />
    </CellGroup>
    <CellGroup size="lg" fill>
      <Cell title="Large" value="Left" valueAlign="left" rightIcon="icon_right_outlined" />
      <Cell
        title="A title of natural width that would fill the whole row"
        titleWidthType="auto"
        value="12.00"
        subValue="kg"
      />
      <Cell title="Slot" valueSlot={<Icon icon="icon_star_filled" size="md" color="#FF9D21" />} border />
    </CellGroup>
  </View>
));

export default { name: 'Cell, CellGroup', kit: 'sumac', Demo } satisfies GalleryEntry;
