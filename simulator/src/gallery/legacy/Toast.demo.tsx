import { Button, Toast } from '@zv/legacy-kit';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';

const toasts = {
  文字: () => Toast.show('请先选择仓库'),
  成功: () => Toast.success('报价已提交', 2),
  失败: () => Toast.fail('网络异常，请稍后重试'),
  警告: () => Toast.warning('送货时间不能早于今天'),
  加载: () => {
    Toast.loading('上传中', 0);
    setTimeout(Toast.hide, 3000);
  },
};

const Demo = () => (
  <View style={{ gap: 8 }}>
    {Object.entries(toasts).map(([name, show]) => (
      <Button key={name} onPress={show}>
        {name}
      </Button>
    ))}
  </View>
);

export default { name: 'Toast', kit: 'legacy kit', Demo } satisfies GalleryEntry;
