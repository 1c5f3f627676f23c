/*
 * Shows dialogs opened in two ways: by calling Dialog.show, and by rendering a DialogView whose
 * visibility follows state. The called ones close through Dialog.hideAll, the rendered ones by
 * clearing the state.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * Shared by the called and the rendered dialogs, so an edit here changes both kinds.
 */
const title = '服务协议和隐私政策';
const content = '请您务必审慎阅读、充分理解各条款，点击确定即表示您已阅读并同意。';

const Demo = bothReleases(({ Dialog, DialogView, Button }) => {
  // One state names the open view, so the consent and the picture dialogs can't be visible
  // together; null means neither is.
  const [shown, setShown] = useState<'consent' | 'picture' | null>(null);
  // Cancel, confirm and the close button all end here. Without it the views would stay visible,
  // since their visible prop depends on this state.
  const close = () => setShown(null);
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      <Button size="sm" onPress={() => Dialog.show({ title, content, onConfirm: Dialog.hideAll })}>
        通知
      </Button>
      <Button
        size="sm"
        onPress={() =>
          Dialog.show({
            title,
            optionsDirection: 'vertical',
            options: ['现在更新', '稍后提醒', '不再提醒'].map(text => ({
              title: text,
              onPress: Dialog.hideAll,
            })),
          })
        }
      >
        竖排
      </Button>
      <Button size="sm" onPress={() => setShown('consent')}>
        确认
      </Button>
      <Button size="sm" onPress={() => setShown('picture')}>
        自定义
      </Button>
      <DialogView
        visible={shown === 'consent'}
        title={title}
        content={content}
        options="cancel&confirm"
        onCancel={close}
        onConfirm={close}
      />
      <DialogView
        visible={shown === 'picture'}
        showClose
        onClose={close}
        renderDialog={() => (
          <View style={{ width: 280, height: 200, borderRadius: 8, backgroundColor: '#BAE7FF' }}>
            <Text style={{ margin: 'auto' }}>图片预览</Text>
          </View>
        )}
      />
    </View>
  );
});

export default { name: 'Dialog, DialogView', kit: 'sumac', Demo } satisfies GalleryEntry;
