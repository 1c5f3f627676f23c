import type { WindowRect } from '@zvrn/sumac/kitUtils';
import { measureWithin } from '@zvrn/sumac/measureWithin';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useBackAnswer } from '../overlays/Portal/backKey';
import type { GuideNode } from './guideNode';

export interface GuideStepsProps {
  guideNodeList: readonly GuideNode[];
  onClose: () => void;
  /** The phone's back key leads on. */
  backCloseAble?: boolean;
  /** Not called for the last step. */
  onEachNodeGuideEnd?: (node: GuideNode) => void;
}

/** One step after the other, each once its element has been found on the screen. After the last there is none. */
export function useGuideSteps(props: GuideStepsProps) {
  const { guideNodeList, onClose, backCloseAble = true, onEachNodeGuideEnd } = props;
  const [index, setIndex] = useState(0);
  const [found, setFound] = useState<{ index: number; place: WindowRect; layerHeight: number }>();
  /** The view that the guide is drawn in: places count from its corner. */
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
      // It has gone from the page: nobody could see what the step speaks of.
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
