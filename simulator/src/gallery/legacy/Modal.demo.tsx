import { ActionSheet, Button, InputItem, Modal, ModalView, Toast } from '@zv/legacy-kit';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

const Reason = () => {
  const [reason, setReason] = useState('');
  return (
    <InputItem value={reason} onChange={setReason} placeholder="请填写取消原因">
      原因
    </InputItem>
  );
};

function Demo() {
  const [visible, setVisible] = useState(false);
  const [sheet, setSheet] = useState(false);
  return (
    <View style={{ gap: 8 }}>
      <Button
        onPress={() =>
          Modal.alert('确定取消预约?', '取消后需要重新预约送货时间', [
            { text: '取消' },
            { text: '确定', onPress: () => Toast.success('已取消预约') },
          ])
        }
      >
        确认
      </Button>
      <Button onPress={() => Modal.alert('取消预约', <Reason />, [{ text: '取消' }, { text: '提交' }])}>
        带输入框
      </Button>
      <Button onPress={() => Modal.alert('提示', '该商品暂不支持报价')}>单个按钮</Button>
      <Button
        onPress={() =>
          ActionSheet.showActionSheetWithOptions(
            { title: '选择图片', options: ['拍照', '从相册选择', '取消'], cancelButtonIndex: 2 },
            index => Toast.show(`选择了第${index + 1}项`),
          )
        }
      >
        选择图片
      </Button>
      <Button onPress={() => setVisible(true)}>居中弹层</Button>
      <Button onPress={() => setSheet(true)}>底部弹层</Button>
      <ModalView
        visible={visible}
        maskClosable
        onClose={() => setVisible(false)}
        wrapStyle={{ justifyContent: 'center', alignItems: 'center' }}
        style={{ width: 295, padding: 24, borderRadius: 8, backgroundColor: 'white' }}
      >
        <Text>点击遮罩关闭</Text>
      </ModalView>
      <ModalView
        visible={sheet}
        maskClosable
        animationType="slide-up"
        onClose={() => setSheet(false)}
        style={{
          position: 'absolute',
          bottom: 0,
          width: '100%',
          padding: 24,
          borderTopLeftRadius: 12,
          borderTopRightRadius: 12,
          backgroundColor: 'white',
        }}
      >
        {['北京', '上海', '广州'].map(city => (
          <Text key={city} style={{ paddingVertical: 12 }}>
            {city}
          </Text>
        ))}
      </ModalView>
    </View>
  );
}

export default { name: 'Modal, ModalView, ActionSheet', kit: 'legacy kit', Demo } satisfies GalleryEntry;
