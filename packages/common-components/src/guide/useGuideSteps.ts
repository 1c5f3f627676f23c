import type { WindowRect } from '@zvrn/sumac/kitUtils';
import { measureWithin } from '@zvrn/sumac/measureWithin';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useBackAnswer } from '../overlays/Portal/backKey';
import type { GuideNode } from './guideNode';

export interface GuideStepsProps {
  guideNodeList: readonly GuideNode[];
  onClose: () => void;
  /** Whether the phone's back key goes on to the next step. */
  backCloseAble?: boolean;
  /** Not called for the last step. */
  onEachNodeGuideEnd?: (node: GuideNode) => void;
}

/** The current step of a guide. A step is shown after its element has been measured. */
export function useGuideSteps(props: GuideStepsProps) {
  const { guideNodeList, onClose, backCloseAble = true, onEachNodeGuideEnd } = props;
  const [index, setIndex] = useState(0);
  const [found, setFound] = useState<{ index: number; place: WindowRect; layerHeight: number }>();
  /** The view that contains the guide. Positions are relative to it. */
  const layer = useRef<View>(null);
  const node = guideNodeList[index];
  const isLast = index === guideNodeList.length - 1;

  function leave() {
    setIndex(index + 1);
    if (isLast) onClose();
  }
  function next() {
    if (!node) return;
    if (!isLast) onEachNodeGuideEnd?.(node);
    leave();
  }

  useEffect(() => {
    if (!node) return;
    let isCurrent = true;
    measureWithin(layer.current, node.elementWrapperRef?.current).then(
      ([{ h: layerHeight }, place]) => isCurrent && place && setFound({ index, place, layerHeight }),
      // Skips an element that has been removed from the page.
      () => isCurrent && leave(),
    );
    return () => {
      isCurrent = false;
    };
  }, [index]);

  useBackAnswer(() => {
    if (backCloseAble) next();
    return true;
  });

  return {
    layer,
    node,
    place: found?.index === index ? found.place : undefined,
    layerHeight: found?.layerHeight,
    next,
  };
}
