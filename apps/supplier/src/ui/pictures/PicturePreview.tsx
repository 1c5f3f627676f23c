import { useState } from 'react';
import { Modal, ScrollView, StyleSheet } from 'react-native';
import { ZoomablePicture } from './ZoomablePicture';

interface Props {
  /** None: the preview is hidden. */
  pictures: string[];
  onClose: () => void;
}

/** Pictures full screen, one beside the other from the first; a tap closes them, two fingers enlarge one. */
export function PicturePreview({ pictures, onClose }: Props) {
  const [isEnlarged, setIsEnlarged] = useState(false);
  const close = () => {
    setIsEnlarged(false);
    onClose();
  };
  return (
    <Modal
      visible={pictures.length > 0}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={close}
    >
      <ScrollView
        horizontal
        pagingEnabled
        scrollEnabled={!isEnlarged}
        showsHorizontalScrollIndicator={false}
        style={styles.ground}
      >
        {pictures.map((uri, at) => (
          <ZoomablePicture key={at} uri={uri} onPress={close} onZoom={setIsEnlarged} />
        ))}
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: '#000000' } });
