/*
 * Offers a button for each way of opening a dialog. The first group calls functions that open an
 * alert or an action sheet directly, with no state on this page. The last two buttons each own a
 * `ModalView` and show or hide it through their own `visible` state.
 */
import { ActionSheet, Button, InputItem, Modal, ModalView, Toast } from '@zv/legacy-kit';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

/**
 * A component with its own state, because the alert receives its content once, as an element;
 * typing then redraws the input without `Modal.alert` being called again.
 */
const Reason = () => {
  const [reason, setReason] = useState('');
  return (
    <InputItem value={reason} onChange={setReason} placeholder="请填写取消原因">
      原因
    </InputItem>
  );
};

const dialogs = {
  确认: () =>
    Modal.alert('确定取消预约?', '取消后需要重新预约送货时间', [
      { text: '取消' },
      { text: '确定', onPress: () => Toast.success('已取消预约') },
    ]),
  带输入框: () => Modal.alert('取消预约', <Reason />, [{ text: '取消' }, { text: '提交' }]),
  // The sentence is repeated thirty times to give the dialog far more text than the others have.
  长说明: () => Modal.alert('结算规则', '每周一结算上一周已入库的订单，遇节假日顺延。'.repeat(30)),
  单个按钮: () => Modal.alert('提示', '该商品暂不支持报价'),
  三个按钮: () =>
    Modal.alert(
      '联系客服',
      '工作时间 9:00 至 18:00',
      [{ text: '拨打电话', style: { color: '#0DAF52' } }, { text: '在线咨询' }, { text: '取消' }],
      { cancelable: true, styles: { header: { textAlign: 'left' }, bodyContent: { textAlign: 'left' } } },
    ),
  // Indexes count from 0, so `cancelButtonIndex: 2` is the third option, and the toast adds 1:
  // choosing index 0 reports item 1.
  选择图片: () =>
    ActionSheet.showActionSheetWithOptions(
      { title: '选择图片', options: ['拍照', '从相册选择', '取消'], cancelButtonIndex: 2 },
      index => Toast.show(`选择了第${index + 1}项`),
    ),
};

/**
 * `as const` keeps values such as 'absolute' and 'slide-up' as literal types, which the style and
 * animation props need. The keys serve both as the `name` of a `Layer` and as its button text.
 */
const boxes = {
  居中弹层: {
    wrapStyle: { justifyContent: 'center', alignItems: 'center' },
    style: { width: 295, padding: 24, borderRadius: 8, backgroundColor: 'white' },
  },
  底部弹层: {
    animationType: 'slide-up',
    style: {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      padding: 24,
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      backgroundColor: 'white',
    },
  },
} as const;

/**
 * Pressing the button opens the layer; closing it through `onClose` or pressing a city sets the
 * same state back to false.
 */
function Layer({ name }: { name: keyof typeof boxes }) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Button type="primary" onPress={() => setVisible(true)}>
        {name}
      </Button>
      <ModalView visible={visible} maskClosable onClose={() => setVisible(false)} {...boxes[name]}>
        {['北京', '上海', '广州'].map(city => (
          <Text key={city} style={{ paddingVertical: 12 }} onPress={() => setVisible(false)}>
            {city}
          </Text>
        ))}
      </ModalView>
    </>
  );
}

const Demo = () => (
  <View style={{ gap: 8 }}>
    {Object.entries(dialogs).map(([name, open]) => (
      <Button key={name} type="primary" onPress={open}>
        {name}
      </Button>
    ))}
    <Layer name="居中弹层" />
    <Layer name="底部弹层" />
  </View>
);

export default { name: 'Modal, ModalView, ActionSheet', kit: 'legacy kit', Demo } satisfies GalleryEntry;
