/*
 * Shows arrows in four directions and in other sizes and colours, an alert of each of three types,
 * and two cards. The second card sets `full` and takes an element as its title where the first
 * takes a string. Nothing here holds state.
 */
import { Alert, Arrow, Card } from '@zv/legacy-kit';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

const directions = ['right', 'top', 'bottom', 'left'] as const;

const Demo = () => (
  <View style={{ gap: 12 }}>
    <View style={{ flexDirection: 'row', gap: 24, padding: 16, alignItems: 'center' }}>
      {directions.map(direction => (
        <Arrow key={direction} direction={direction} size={10} />
      ))}
      <Arrow size={12} weight={2} color="#0DAF52" />
      <Arrow size={6} color="#999999" direction="bottom" />
    </View>
    {(['default', 'error', 'important'] as const).map(type => (
      <Alert
        key={type}
        type={type}
        title="资质即将到期"
        msg="请在到期前更新食品经营许可证，以免影响接单。"
        wrapperStyle={{ padding: 12 }}
      />
    ))}
    <Card>
      <Card.Header title="基本信息" extra="编辑" />
      <Card.Body>
        <Text>公司名称：绿源农产品有限公司</Text>
      </Card.Body>
    </Card>
    <Card full>
      <Card.Header title={<Text style={{ color: '#0DAF52' }}>无内边距的内容</Text>} />
      <Card.Body>
        <Text style={{ backgroundColor: '#E5F3FF' }}>full</Text>
      </Card.Body>
    </Card>
  </View>
);

/**
 * The list splits this text at a comma followed by one space, so it yields three entries, "Card",
 * "Alert" and "Arrow". Loading any of them gives this same object.
 */
export default { name: 'Card, Alert, Arrow', kit: 'legacy kit', Demo } satisfies GalleryEntry;
