import { Badge, Cell } from '@zvrn/sumac';
import { Text, View } from 'react-native';
import { type Draw, median } from './BenchPage';

const texts = Array.from({ length: 500 }, (_, at) => `商品 ${at}`);
const row = { flexDirection: 'row', justifyContent: 'space-between', padding: 12 } as const;

const bare = (
  <View>
    {texts.map(text => (
      <View key={text} style={row}>
        <Text>{text}</Text>
        <Text>9</Text>
      </View>
    ))}
  </View>
);

const cells = (
  <View>
    {texts.map(text => (
      <Cell key={text} title={text} leftIcon="icon_camera_outlined" valueSlot={<Badge text={9} />} />
    ))}
  </View>
);

/** Mounting 500 cells with icon and badge against 500 bare rows of the same texts. */
export async function measure(draw: Draw) {
  const ours: number[] = [];
  const plain: number[] = [];
  for (let round = 0; round < 7; round += 1) {
    plain.push(draw(bare));
    ours.push(draw(cells));
  }
  return { ours: median(ours), bare: median(plain) };
}
