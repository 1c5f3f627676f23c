import type { ScreenProps } from '@zv/host';
import { Table } from '@zv/legacy-kit';
import { ScrollView, View } from 'react-native';
import { ZVHeader } from '../../../ui/headers/ZVHeader';
import { blocks } from '../../../ui/theme/blocks';
import type { Place, RealtimeOrderDetail } from './api';
import { sectionsOf } from './sections';

type Params = Place & RealtimeOrderDetail & { title: string };

declare module '@zv/host' {
  interface ScreenParams {
    NewCountMore: Params;
  }
}

/** One breakdown of today's orders, whole. */
export function NewCountMore({ history, params }: ScreenProps<'NewCountMore'>) {
  const section = sectionsOf(history, params, params).find(({ title }) => title === params.title);
  return (
    <View style={blocks.page}>
      <ZVHeader title={params.title} />
      <ScrollView>
        {section ? <Table columns={section.columns} dataSource={section.rows} /> : null}
      </ScrollView>
    </View>
  );
}
