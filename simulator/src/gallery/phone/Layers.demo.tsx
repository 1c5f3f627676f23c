/*
 * Lets overlays from several kits be stacked on one another. Openers draws a button for each
 * function in plain, which opens its overlay by a call, and for two overlays that are controlled
 * through a visible prop and its own open state. The popup, the EntrySheet and the DialogView each
 * hold a further Openers with separate state, so any of them can be opened again from inside.
 */
import { ActionSheet, Picker as Wheels } from '@zv/legacy-kit';
import { shortToast } from '@zv/toasts';
import { DialogView } from '@zvrn/sumac';
import { Picker, PushAlert, popupPicker, Toast, ZVModal } from 'common-components';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { EntrySheet } from '../../../../apps/supplier/src/ui/overlays/EntrySheet';
import { showModal } from '../../../../apps/supplier/src/ui/overlays/showModal';
import type { GalleryEntry } from '../entry';

/**
 * The label doubles as the value, so the wheels below can be given 北京 itself as their value.
 */
const cities = ['北京', '上海', '广州'].map(label => ({ label, value: label }));
const ignore = () => {};

/**
 * The names serve as button texts and React keys. The functions run only on a press, so popup can
 * refer to Openers and PushAlert to styles, though both are declared further down.
 */
const plain = {
  showModal: () => showModal({ title: '确认无货', btns: [{ text: '再想想' }, { text: '无货' }] }),
  ActionSheet: () =>
    ActionSheet.showActionSheetWithOptions({ options: ['拍照', '取消'], cancelButtonIndex: 1 }, ignore),
  popup: () => ZVModal.popup({ title: '配送', content: <Openers />, isBackRemove: true }),
  popupPicker: () => popupPicker({ data: cities, cols: 1, title: '城市' }),
  shortToast: () => shortToast('短消息'),
  Toast: () => void Toast.success('已保存'),
  PushAlert: () =>
    PushAlert.show([{ global_msg_id: 1, panel: '{}' }], (_message, close) => (
      <Text style={styles.push} onPress={close}>
        新订单
      </Text>
    )),
};

/** Buttons that open the overlays of each kit, from the page and from overlays that are open already. */
function Openers() {
  // One name for both controlled overlays, so a single Openers shows at most one of them; closing
  // either clears it.
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  // The inner Openers exist only while their overlay is open. Created unconditionally, each could
  // mount another one without end if an overlay renders its content while hidden.
  return (
    <View style={styles.openers}>
      {Object.entries(plain).map(([name, show]) => (
        <Text key={name} accessibilityRole="button" style={styles.opener} onPress={show}>
          {name}
        </Text>
      ))}
      {['EntrySheet', 'DialogView'].map(name => (
        <Text key={name} accessibilityRole="button" style={styles.opener} onPress={() => setOpen(name)}>
          {name}
        </Text>
      ))}
      <Picker data={cities} cols={1} title="城市">
        <Text style={styles.opener}>Picker</Text>
      </Picker>
      <Wheels data={[cities]} value={['北京']}>
        <Text style={styles.opener}>Wheels</Text>
      </Wheels>
      <EntrySheet
        visible={open === 'EntrySheet'}
        title="异议内容"
        confirmText="提交"
        onCancel={close}
        onConfirm={close}
      >
        {open === 'EntrySheet' && <Openers />}
      </EntrySheet>
      <DialogView
        visible={open === 'DialogView'}
        title="提示"
        renderContent={() => open === 'DialogView' && <Openers />}
        onConfirm={close}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  openers: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  opener: { padding: 12, backgroundColor: '#E8F5EC' },
  push: { marginTop: 60, padding: 24, backgroundColor: '#FFE9C2' },
});

export default { name: 'Layers', kit: 'phone', Demo: Openers } satisfies GalleryEntry;
