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

/** Registers its content as an element for guides while it is mounted. */
export function GuideWrapper({ children, style, ...described }: Props) {
  const elementWrapperRef = useRef<PlatformView>(null);
  const { guidePage = described.guidePage, isCopy } = useGuide();
  // Runs after every render, because a guide shows the element as it was last rendered.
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
