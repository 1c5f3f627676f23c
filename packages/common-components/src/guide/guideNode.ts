import type { ReactElement, ReactNode, RefObject } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import type { Themed } from '../theme/resolve';

/** The kinds of elements that the library itself offers to guides. */
export const GUIDE_COMPONENTS_TYPES = {
  'store-quota': 'store-quota',
  'store-quotas': 'store-quotas',
  filter: 'filter',
  'tools-item': 'tools-item',
} as const;

/** Where the top left corner of an element must lie to be guided. 0 counts as not given. */
export interface VisibleWindow {
  minVisiblePageX?: number;
  maxVisiblePageX?: number;
  minVisiblePageY?: number;
  maxVisiblePageY?: number;
}

/** Which element is meant. What is left out fits all. */
export interface ElementMarks extends VisibleWindow {
  elementType?: keyof typeof GUIDE_COMPONENTS_TYPES | (string & {});
  /** Tells it from others of its type. */
  elementKey?: string | number | null;
  /** The record that it shows. */
  elementData?: unknown;
  guidePage?: string;
}

/** How a step explains its element. */
export interface GuideText {
  title?: string;
  desc?: string | readonly string[];
  /** On the text that leads on. */
  btnName?: string;
  onGuideElementClick?: () => void;
  /** The text that leads on does what a press on the element does. */
  confirmEqualWithElementClick?: boolean;
  /** Of the box behind the element. */
  guideNodeBgStyle?: StyleProp<Themed<ViewStyle>>;
  /** Stands beside the element where the page's own element shows through the mask. */
  DescElement?: ReactElement<{ style?: unknown }>;
}

/** An element that can be guided, for as long as it is mounted. */
export interface GuideNode extends ElementMarks, GuideText {
  node?: ReactNode;
  elementWrapperRef?: RefObject<View | null>;
}
