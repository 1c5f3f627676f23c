import { Modal } from '@zv/phone';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { ZoomablePicture } from './ZoomablePicture';

interface Props {
  /** The preview is hidden while this is empty. */
  pictures: readonly string[];
  /** The index of the picture that is shown first. */
  start?: number;
  onClose: () => void;
}

/** Pictures full screen, one beside the other; a tap closes them, two fingers enlarge one. */
export const PicturePreview = (props: Props) => (
  <Modal
    visible={props.pictures.length > 0}
    transparent
    statusBarTranslucent
    animationType="fade"
    onRequestClose={props.onClose}
  >
    <Pages {...props} />
  </Modal>
);

function Pages({ pictures, start = 0, onClose }: Props) {
  const { width } = useWindowDimensions();
  const [isHeld, setIsHeld] = useState(false);
  const scroll = useRef<ScrollView>(null);
  /** The index of the shown picture, which must stay in view when the window changes. */
  const page = useRef(start);
  return (
    <ScrollView
      ref={scroll}
      horizontal
      pagingEnabled
      contentOffset={{ x: page.current * width, y: 0 }}
      // Android can only scroll to the new offset after the content has grown with the window.
      onContentSizeChange={() => scroll.current?.scrollTo({ x: page.current * width, animated: false })}
      onMomentumScrollEnd={({ nativeEvent }) => {
        page.current = Math.round(nativeEvent.contentOffset.x / width);
      }}
      scrollEnabled={pictures.length > 1 && !isHeld}
      showsHorizontalScrollIndicator={false}
      style={styles.ground}
    >
      {pictures.map((uri, at) => (
        <ZoomablePicture key={at} uri={uri} onPress={onClose} onHold={setIsHeld} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: '#000000' } });
