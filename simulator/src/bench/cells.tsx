/*
 * Compares the mounting time of the library's cells with that of hand-made views. `measure` gets
 * `draw` from the bench page, which removes the old element first, so each round is a fresh mount
 * and not an update. Both trees share `texts` and have to look alike, or the two figures say
 * nothing about the cost of the library.
 */
import { Badge, Cell } from '@zvrn/sumac';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { IconRegistry } from '../../../packages/sumac/src/Icon/registry';
import { type Draw, median } from './BenchPage';

const texts = Array.from({ length: 500 }, (_, at) => `商品 ${at}`);
/**
 * The cast takes for granted that the icon's first entry is the text of a path.
 */
const outline = IconRegistry.icon_camera_outlined[0] as string;

/** The same picture as a cell with an icon and a badge, made of plain views. */
const plain = () => (
  <View>
    {texts.map(text => (
      <View key={text} style={styles.cell}>
        <View style={styles.left}>
          <Svg width={16} height={16} viewBox="0 0 1024 1024" fill="#333333">
            <Path d={outline} fillRule="evenodd" />
          </Svg>
          <Text numberOfLines={2} style={styles.title}>
            {text}
          </Text>
        </View>
        <View style={styles.right}>
          <View style={styles.badge}>
            <Text numberOfLines={1} style={styles.number}>
              9
            </Text>
          </View>
        </View>
      </View>
    ))}
  </View>
);

/**
 * The counterpart of `plain`: a change to the icon, title or badge belongs in both.
 */
const cells = () => (
  <View>
    {texts.map(text => (
      <Cell key={text} title={text} leftIcon="icon_camera_outlined" valueSlot={<Badge text={9} />} />
    ))}
  </View>
);

/** Mounting 500 cells with icon and badge against the same picture from plain views. */
export async function measure(draw: Draw) {
  const ours: number[] = [];
  const bare: number[] = [];
  // The two kinds take turns, so a slowdown that lasts for several rounds affects both. With 11
  // rounds the median is the sixth value after sorting, which keeps a slow first round out of the
  // result.
  for (let round = 0; round < 11; round += 1) {
    bare.push(draw(plain()));
    ours.push(draw(cells()));
  }
  return { ours: median(ours), bare: median(bare) };
}

/**
 * Stands below the functions that read it, which works because they run only after the module has
 * loaded.
 */
const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: 12,
    paddingVertical: 12,
    backgroundColor: '#FFFFFF',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#F5F5F5',
  },
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, marginRight: 12 },
  title: { marginLeft: 8, width: 80, fontSize: 14, lineHeight: 20, color: '#262626' },
  right: { flexGrow: 1, flexShrink: 0, flexBasis: 0, justifyContent: 'center' },
  badge: {
    alignSelf: 'flex-start',
    minWidth: 18,
    paddingHorizontal: 5,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: '#FFFFFF',
    backgroundColor: '#F5222D',
  },
  number: { fontSize: 12, lineHeight: 16, color: '#FFFFFF', textAlign: 'center' },
});
