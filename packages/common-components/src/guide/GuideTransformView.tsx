import { cloneElement, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../device';
import { TouchableWithoutFeedback, View } from '../primitivesIndex';
import { getModalElementPosition } from '../theme/modalPosition';
import { FlatDesc } from './descIndex';
import { type GuideStepsProps, useGuideSteps } from './useGuideSteps';

const wholeScreen = { x: 0, y: 0, w: DEVICE_WIDTH, h: DEVICE_HEIGHT };

/** Dims the page and moves a window over it, which shows one element after the other. */
export function GuideTransformView(props: GuideStepsProps) {
  const { layer, node, place, layerHeight, next } = useGuideSteps(props);
  const [{ x, y, w, h }] = useState(() => ({
    x: new Animated.Value(wholeScreen.x),
    y: new Animated.Value(wholeScreen.y),
    w: new Animated.Value(wholeScreen.w),
    h: new Animated.Value(wholeScreen.h),
  }));

  useEffect(() => {
    if (!place) return;
    const move = (side: Animated.Value, toValue: number) =>
      // The native driver can't animate sizes.
      Animated.timing(side, { toValue, duration: 600, useNativeDriver: false });
    Animated.parallel([move(x, place.x), move(y, place.y), move(w, place.w), move(h, place.h)]).start();
  }, [place]);

  if (!node) return null;
  const { desc, DescElement, onGuideElementClick } = node;
  const beside = place && [
    { position: 'absolute' } as const,
    getModalElementPosition(place.w, place.h, place.x, place.y, layerHeight),
  ];
  return (
    <TouchableWithoutFeedback accessible={false} onPress={next}>
      <View ref={layer} role="dialog" aria-modal style={[StyleSheet.absoluteFill, { overflow: 'hidden' }]}>
        <Animated.View style={[styles.shade, { height: y }]} />
        <Animated.View style={{ flexDirection: 'row', height: h }}>
          <Animated.View style={[styles.shade, { width: x }]} />
          <Animated.View style={{ width: w }} />
          <View style={[styles.shade, styles.rest]} />
        </Animated.View>
        <View style={[styles.shade, styles.rest]} />
        {place && onGuideElementClick && (
          <TouchableWithoutFeedback
            accessibilityRole="button"
            accessibilityLabel="查看"
            onPress={() => {
              next();
              onGuideElementClick();
            }}
          >
            <View
              style={{ position: 'absolute', left: place.x, top: place.y, width: place.w, height: place.h }}
            />
          </TouchableWithoutFeedback>
        )}
        {beside && desc && <FlatDesc data={desc} style={beside} />}
        {beside && DescElement && cloneElement(DescElement, { style: [DescElement.props.style, beside] })}
      </View>
    </TouchableWithoutFeedback>
  );
}

const styles = StyleSheet.create({
  shade: { backgroundColor: '#00000099' },
  rest: { flex: 1 },
});
