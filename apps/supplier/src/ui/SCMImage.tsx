/*
 * Shows a thumbnail and, after a press on it, the same picture in a full screen modal. The natural
 * size is fetched on mount, and a double tap flips `zoomIn`. The preview uses the scrollable
 * natural size only if `zoomIn` is set and the size is known; otherwise it fits the picture to the
 * screen.
 */
import { hasNotch } from '@zv/app-theme';
import { Flex, ModalView } from '@zv/legacy-kit';
import { Thumbnail } from '@zv/pictures';
import { useEffect, useRef, useState } from 'react';
import { Image, type ImageProps, ScrollView, StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { pictureUrl } from '../core/config/addresses';
import { BackArrow } from './pictures/BackArrow';

/**
 * The other image props go to the thumbnail; the preview takes only the source from here.
 */
interface Props extends Omit<ImageProps, 'source'> {
  /** A whole address, or a path on the image server. */
  imageURL?: string;
}

const doubleTapTime = 200;

/** A picture that opens full screen. There a double tap switches between fitted and natural size. */
export function SCMImage({ imageURL, ...props }: Props) {
  const uri = pictureUrl(imageURL) || undefined;
  const [largerPreviewVisible, setLargerPreviewVisible] = useState(false);
  // A width of 0 means not known yet, and keeps the preview fitted.
  const [size, setSize] = useState({ width: 0, height: 0 });
  // Lives outside the modal's content, so the preview opens again in the mode it was left in.
  const [zoomIn, setZoomIn] = useState(false);

  // Without an address there is nothing to measure. A failed request is ignored on purpose: the
  // size stays 0 and the picture can still be seen fitted.
  useEffect(() => {
    if (!uri) return;
    Image.getSize(
      uri,
      (width, height) => setSize({ width, height }),
      () => {},
    );
  }, []);

  // The same handlers serve both views below, so a double tap leads back as well.
  const taps = useDoubleTap(() => setZoomIn(zoomed => !zoomed));
  const picture = { source: { uri } };

  return (
    <>
      <TouchableWithoutFeedback
        accessibilityRole="imagebutton"
        accessibilityLabel="查看图片"
        onPress={() => setLargerPreviewVisible(true)}
      >
        <Thumbnail {...props} {...picture} />
      </TouchableWithoutFeedback>
      <ModalView
        visible={largerPreviewVisible}
        animationType="none"
        onClose={() => setLargerPreviewVisible(false)}
        style={styles.preview}
      >
        <Flex accessibilityLabel="返回" style={styles.bar} onPress={() => setLargerPreviewVisible(false)}>
          <BackArrow color="#FFFFFF" />
        </Flex>
        <View style={styles.ground}>
          {zoomIn && size.width > 0 ? (
            // Android's scroll views scroll in one direction only, so there are two.
            <ScrollView horizontal style={styles.window} contentContainerStyle={styles.across}>
              <ScrollView style={{ width: size.width }} contentContainerStyle={styles.centred}>
                <View {...taps} testID="preview">
                  <Image {...picture} style={size} />
                </View>
              </ScrollView>
            </ScrollView>
          ) : (
            <View {...taps} testID="preview" style={styles.window}>
              <Image {...picture} resizeMode="contain" style={styles.fitted} />
            </View>
          )}
        </View>
      </ModalView>
    </>
  );
}

/** Calls back when two taps end within `doubleTapTime`. */
function useDoubleTap(onDoubleTap: () => void) {
  // Holds the running timer after a first tap; undefined means that the next tap starts a new
  // pair.
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  // Stops a timer that is still running when the picture unmounts.
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    // A plain view gets `onResponderRelease` only after it has claimed the touch.
    onStartShouldSetResponder: () => true,
    onMoveShouldSetResponder: () => true,
    onResponderRelease() {
      if (timer.current === undefined) {
        timer.current = setTimeout(() => {
          timer.current = undefined;
        }, doubleTapTime);
        return;
      }
      // Without this the old timer could cut the next pair short: after taps at 0 and 100 ms, a
      // tap at 150 ms would be forgotten at 200 ms.
      clearTimeout(timer.current);
      timer.current = undefined;
      onDoubleTap();
    },
  };
}

/**
 * The content containers grow to fill the window, so that a picture smaller than the screen can be
 * centred.
 */
const styles = StyleSheet.create({
  // As large as the screen: a scroll view as large as its picture has nothing to scroll.
  window: { flex: 1, alignSelf: 'stretch' },
  fitted: { width: '100%', height: '100%' },
  across: { flexGrow: 1 },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  preview: { flex: 1, width: '100%' },
  bar: { backgroundColor: '#000000', paddingTop: hasNotch ? 54 : 30, paddingBottom: 12, paddingLeft: 20 },
  ground: { flex: 1, backgroundColor: '#000000', alignItems: 'center', justifyContent: 'center' },
});
