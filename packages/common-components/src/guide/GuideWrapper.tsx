import { type ReactNode, useEffect, useRef } from 'react';
import type { View as PlatformView, StyleProp, ViewStyle } from 'react-native';
import { View } from '../primitivesIndex';
import type { Themed } from '../theme/resolve';
import { useGuide } from './guideContext';
import { guideManager } from './guideManager';
import type { GuideNode } from './guideNode';

interface Props extends Omit<GuideNode, 'node' | 'elementWrapperRef'> {
  children?: ReactNode;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** Offers the element in it to guides, for as long as it is mounted. */
export function GuideWrapper({ children, style, ...described }: Props) {
  const elementWrapperRef = useRef<PlatformView>(null);
  const { guidePage = described.guidePage, isCopy } = useGuide();
  // After every drawing: a guide shows the element as it was drawn last.
  useEffect(() => {
    if (isCopy) return;
    return guideManager.addElement({ ...described, guidePage, node: children, elementWrapperRef });
  });
  return (
    <View ref={elementWrapperRef} removeClippedSubviews={false} style={style}>
      {children}
    </View>
  );
}
