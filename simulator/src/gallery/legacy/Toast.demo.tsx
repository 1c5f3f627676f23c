/*
 * Offers a button for each kind of toast, and one whose toast is shown with `false` as its third
 * argument. The counter at the end shows whether presses still reach the page while a toast is up.
 */
import { Button, Toast } from '@zv/legacy-kit';
import { useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';

const toasts = {
  文字: () => Toast.show('请先选择仓库'),
  成功: () => Toast.success('报价已提交', 2),
  失败: () => Toast.fail('网络异常，请稍后重试'),
  警告: () => Toast.warning('送货时间不能早于今天'),
  // The loading toast is taken down by the timer after 3000 ms, standing in for work that ends
  // later.
  加载: () => {
    Toast.loading('上传中', 0);
    setTimeout(Toast.hide, 3000);
  },
  只有图标: () => Toast.loading('', 2),
};

function Demo() {
  const [count, setCount] = useState(0);
  return (
    <View style={{ gap: 8 }}>
      {Object.entries(toasts).map(([name, show]) => (
        <Button key={name} type="primary" onPress={show}>
          {name}
        </Button>
      ))}
      <Button type="primary" onPress={() => Toast.show('页面仍可操作', Toast.LONG, false)}>
        不遮挡页面
      </Button>
      <Button onPress={() => setCount(count + 1)}>{`页面上的按钮，已点击 ${count} 次`}</Button>
    </View>
  );
}

export default { name: 'Toast', kit: 'legacy kit', Demo } satisfies GalleryEntry;
