import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { Button } from '../../../../apps/supplier/src/ui/Button';
import { AlertModal, type AlertModalHandle } from '../../../../apps/supplier/src/ui/overlays/AlertModal';
import { Overlay } from '../../../../apps/supplier/src/ui/overlays/Overlay';
import type { GalleryEntry } from '../entry';

function Demo() {
  const [visible, setVisible] = useState(false);
  const notice = useRef<AlertModalHandle>(null);
  return (
    <View style={{ height: 320, overflow: 'hidden', backgroundColor: '#FFFFFF' }}>
      <Button title="打开遮罩" containerStyle={{ padding: 16 }} onPress={() => setVisible(true)} />
      <Button
        title="打开提示"
        containerStyle={{ padding: 16 }}
        onPress={() => notice.current?.showModal('温馨提示', '请在到期前更新食品经营许可证。')}
      />
      <Overlay visible={visible} onPress={() => setVisible(false)} style={{ justifyContent: 'flex-end' }}>
        <Text style={{ padding: 24, textAlign: 'center', backgroundColor: '#FFFFFF' }}>点按任意处关闭</Text>
      </Overlay>
      <AlertModal ref={notice} />
    </View>
  );
}

export default { name: 'Overlay, AlertModal', kit: 'app', Demo } satisfies GalleryEntry;
