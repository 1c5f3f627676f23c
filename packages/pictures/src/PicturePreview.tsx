import { Modal } from '@zv/phone';
import { useRef, useState } from 'react';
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
  /** The one looked at keeps its place when the window changes. */
  const page = useRef(start);
  return (
    <ScrollView
      ref={scroll}
      horizontal
      pagingEnabled
      contentOffset={{ x: page.current * width, y: 0 }}
      // Android scrolls no further than the pictures reached before the window grew.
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
