/*
 * Lays the same three boxes out in a row with four ways of justifying, then in a stretched column
 * between side margins. Vertical gaps separate the parts, and two bars at the end show how `flex`
 * divides a row.
 */
import { Flex, WhiteSpace, WingBlank } from '@zv/legacy-kit';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

const Box = ({ text }: { text: string }) => (
  <View style={{ backgroundColor: '#0091ff', borderRadius: 4, padding: 8, margin: 2 }}>
    <Text style={{ color: 'white' }}>{text}</Text>
  </View>
);
/**
 * Built once and used in all five layouts, which works because React elements are only
 * descriptions and each place mounts its own boxes.
 */
const boxes = ['番茄', '土豆', '大白菜'].map(text => <Box key={text} text={text} />);

const Demo = () => (
  <View style={{ backgroundColor: 'white' }}>
    {(['start', 'center', 'end', 'between'] as const).map(justify => (
      <Flex key={justify} justify={justify}>
        {boxes}
      </Flex>
    ))}
    <WhiteSpace size="md" />
    <WingBlank size="lg">
      <Flex direction="column" align="stretch">
        {boxes}
      </Flex>
    </WingBlank>
    <WhiteSpace />
    <Flex>
      <Flex flex={30} style={{ height: 8, backgroundColor: '#0091ff' }} />
      <Flex flex={70} style={{ height: 8, backgroundColor: '#DDDDDD' }} />
    </Flex>
  </View>
);

export default { name: 'Flex, WhiteSpace, WingBlank', kit: 'legacy kit', Demo } satisfies GalleryEntry;
