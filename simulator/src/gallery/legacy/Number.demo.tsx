/*
 * Shows numbers and a numeric string with different decimals, directions and units. The import is
 * renamed so that it does not hide the global `Number` in this module.
 */
import { Number as Figure } from '@zv/legacy-kit';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';

/**
 * The first range ends where the second begins, at 100000000, so 356000000 belongs to the second.
 */
const units = [
  { min: 10000, max: 100000000, unit: '万' },
  { min: 100000000, unit: '亿' },
];

const Demo = () => (
  <View style={{ gap: 8, padding: 16, backgroundColor: 'white' }}>
    <Figure value={9999.5} />
    <Figure value={12345} />
    <Figure value={12345.6} />
    <Figure value="1288.00" />
    <Figure value={19999.99} bits={2} up />
    <Figure value={86.4} up={false} />
    <Figure value={356000000} bits={2} range={units} />
  </View>
);

export default { name: 'Number', kit: 'legacy kit', Demo } satisfies GalleryEntry;
