/*
 * Offers one button for each kind of toast: plain, success, failure, a loading sequence, and plain
 * ones at the top and bottom.
 */
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const Demo = bothReleases(({ Toast, Button }) => {
  const request = async () => {
    // The key has to be awaited first, since it is what hides this loading toast. After 1200 ms
    // the loading toast is hidden and a success toast follows with a duration of 1000.
    const key = await Toast.loading('正在提交', 0, true);
    setTimeout(() => {
      Toast.hide(key);
      Toast.success('提交成功', 1000);
    }, 1200);
  };
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      <Button size="sm" onPress={() => Toast.msg('请输入手机号')}>
        文字
      </Button>
      <Button size="sm" onPress={() => Toast.success('保存成功')}>
        成功
      </Button>
      <Button size="sm" onPress={() => Toast.fail('网络异常，请稍后重试')}>
        失败
      </Button>
      <Button size="sm" onPress={request}>
        提交
      </Button>
      <Button size="sm" onPress={() => Toast.msg('顶部', undefined, false, 'top')}>
        顶部
      </Button>
      <Button size="sm" onPress={() => Toast.msg('底部', undefined, false, 'bottom')}>
        底部
      </Button>
    </View>
  );
});

export default { name: 'Toast', kit: 'sumac', Demo } satisfies GalleryEntry;
