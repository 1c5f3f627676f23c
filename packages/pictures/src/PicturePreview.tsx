import { Modal } from '@zv/phone';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { ZoomablePicture } from './ZoomablePicture';

interface Props {
  /** None: the preview is hidden. */
  pictures: readonly string[];
  /** The one that is seen first. */
  start?: number;
  onClose: () => void;
}

/** Pictures full screen, one beside the other; a tap closes them, two fingers enlarge one. */
export function PicturePreview({ pictures, start = 0, onClose }: Props) {
  const { width } = useWindowDimensions();
  const [isHeld, setIsHeld] = useState(false);
  return (
    <Modal
      visible={pictures.length > 0}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <ScrollView
        horizontal
        pagingEnabled
        contentOffset={{ x: start * width, y: 0 }}
        scrollEnabled={pictures.length > 1 && !isHeld}
        showsHorizontalScrollIndicator={false}
        style={styles.ground}
      >
        {pictures.map((uri, at) => (
          <ZoomablePicture key={at} uri={uri} onPress={onClose} onHold={setIsHeld} />
        ))}
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: '#000000' } });
