import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { DEVICE_WIDTH } from '../device';
import { CStyleSheet, TouchableOpacity, TouchableWithoutFeedback, View } from '../primitivesIndex';
import { CommonDesc, hasCard } from './CommonDesc';
import { GuideCopy } from './guideContext';
import { placeHighlight } from './placement';
import { type GuideStepsProps, useGuideSteps } from './useGuideSteps';

export interface GuideCommonViewProps extends GuideStepsProps {
  /** If there is a card, only its button goes on to the next step. */
  onlyConfirmCloseModal?: boolean;
}

/** Shows a copy of each element above the dimmed page, with a card beside it. */
export function GuideCommonView(props: GuideCommonViewProps) {
  const { layer, node, place, layerHeight, next } = useGuideSteps(props);
  const [shade] = useState(() => new Animated.Value(0));
  useEffect(() => Animated.timing(shade, { toValue: 1, duration: 500, useNativeDriver: true }).start(), []);
  if (!node) return null;

  const { onGuideElementClick, confirmEqualWithElementClick } = node;
  const pressElement = () => {
    next();
    onGuideElementClick?.();
  };
  const box = place && placeHighlight(place);
  return (
    <TouchableWithoutFeedback
      accessible={false}
      onPress={() => !(props.onlyConfirmCloseModal && hasCard(node)) && next()}
    >
      <View ref={layer} testID="guide" role="dialog" aria-modal style={StyleSheet.absoluteFill}>
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: shade }]}>
          <View style={[StyleSheet.absoluteFill, styles.mask]} />
        </Animated.View>
        {box && (
          <>
            <TouchableOpacity
              activeOpacity={1}
              accessible={!!onGuideElementClick}
              disabled={!onGuideElementClick}
              accessibilityRole={onGuideElementClick && 'button'}
              style={[
                styles.highlight,
                { top: box.pageY, left: box.pageX, paddingHorizontal: box.paddingHorizontal },
                node.guideNodeBgStyle,
              ]}
              onPress={pressElement}
            >
              <View pointerEvents="none" style={{ width: place.w, height: place.h }}>
                <GuideCopy>{node.node}</GuideCopy>
              </View>
            </TouchableOpacity>
            <CommonDesc
              title={node.title}
              desc={node.desc}
              btnName={node.btnName}
              positionInfo={box}
              layerHeight={layerHeight}
              onConfirmPress={confirmEqualWithElementClick ? pressElement : next}
            />
          </>
        )}
      </View>
    </TouchableWithoutFeedback>
  );
}

const styles = CStyleSheet.create({
  mask: { backgroundColor: '$mask_color' },
  highlight: {
    position: 'absolute',
    maxWidth: DEVICE_WIDTH,
    paddingVertical: 8,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '$container_bg_color',
  },
});
