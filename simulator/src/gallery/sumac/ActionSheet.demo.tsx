/*
 * Opens three action sheets from three buttons: a short one, one with a description and both
 * header and footer actions, and one with a long list. A single state names the open sheet, so two
 * can't be visible together.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const Demo = bothReleases(({ ActionSheet, Button }) => {
  const [shown, setShown] = useState<'picture' | 'full' | 'long' | null>(null);
  // The sheets follow the shown state, so each handler that should end one has to come through
  // here.
  const close = () => setShown(null);
  // The actions of the full sheet have no onPress, so choosing 上午 or 下午 runs nothing here; its
  // cancel, confirm and close handlers reset the state. The long list counts from 1, from 1 号仓 to
  // 20 号仓.
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      <Button size="sm" onPress={() => setShown('picture')}>
        选图片
      </Button>
      <Button size="sm" onPress={() => setShown('full')}>
        全部件
      </Button>
      <Button size="sm" onPress={() => setShown('long')}>
        长列表
      </Button>
      <ActionSheet
        visible={shown === 'picture'}
        onClose={close}
        footerAction="cancel"
        onCancel={close}
        actions={[
          { title: '拍照', onPress: close },
          { title: '从相册选择', desc: '最多九张', onPress: close },
        ]}
      />
      <ActionSheet
        visible={shown === 'full'}
        title="送货时间"
        desc="请选择一个能按时送达的时间，超过时间将影响评分，连续三次超时会暂停接单，直到重新通过审核"
        headerAction="cancel&confirm"
        footerAction="confirm"
        onClose={close}
        onCancel={close}
        onConfirm={close}
        actions={[{ title: '上午' }, { title: '下午', titleStyle: { color: '#F45E33' } }]}
      />
      <ActionSheet
        visible={shown === 'long'}
        title="选择仓库"
        headerAction="close"
        onClose={close}
        footerAction="cancel"
        onCancel={close}
        actions={Array.from({ length: 20 }, (_, at) => ({ title: `${at + 1} 号仓`, onPress: close }))}
      />
    </View>
  );
});

export default { name: 'ActionSheet', kit: 'sumac', Demo } satisfies GalleryEntry;
