import { Image, Modal, Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

interface Props {
  /** None: the preview is hidden. */
  pictures: string[];
  onClose: () => void;
}

/** Pictures full screen, one beside the other from the first; a tap closes them, two fingers enlarge. */
export function PicturePreview({ pictures, onClose }: Props) {
  const window = useWindowDimensions();
  return (
    <Modal visible={pictures.length > 0} transparent animationType="fade" onRequestClose={onClose}>
      <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false} style={styles.ground}>
        {pictures.map(uri => (
          <ScrollView key={uri} maximumZoomScale={3} style={{ width: window.width }}>
            <Pressable accessibilityRole="imagebutton" accessibilityLabel="关闭图片" onPress={onClose}>
              <Image
                source={{ uri }}
                resizeMode="contain"
                style={{ width: window.width, height: window.height }}
              />
            </Pressable>
          </ScrollView>
        ))}
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: '#000000' } });
