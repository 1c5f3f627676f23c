import type { ReactElement, ReactNode, RefObject } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import type { Themed } from '../theme/resolve';

/** The types of elements that the library registers itself. */
export const GUIDE_COMPONENTS_TYPES = {
  'store-quota': 'store-quota',
  'store-quotas': 'store-quotas',
  filter: 'filter',
  'tools-item': 'tools-item',
} as const;

/** Where an element's top left corner must be for a guide to show it. 0 counts as not given. */
export interface VisibleWindow {
  minVisiblePageX?: number;
  maxVisiblePageX?: number;
  minVisiblePageY?: number;
  maxVisiblePageY?: number;
}

/** Describes an element. A missing field matches everything. */
export interface ElementMarks extends VisibleWindow {
  elementType?: keyof typeof GUIDE_COMPONENTS_TYPES | (string & {});
  /** Tells elements of the same type apart. */
  elementKey?: string | number | null;
  /** The record that it shows. */
  elementData?: unknown;
  guidePage?: string;
}

/** How a step explains its element. */
export interface GuideText {
  title?: string;
  desc?: string | readonly string[];
  /** The label of the button that goes on. */
  btnName?: string;
  onGuideElementClick?: () => void;
  /** A press on the card's button also calls `onGuideElementClick`. */
  confirmEqualWithElementClick?: boolean;
  /** The style of the box behind the element. */
  guideNodeBgStyle?: StyleProp<Themed<ViewStyle>>;
  /** Shown beside the element if `focusAnimeType` is "transform". */
  DescElement?: ReactElement<{ style?: unknown }>;
}

/** An element that guides can show while it is mounted. */
export interface GuideNode extends ElementMarks, GuideText {
  node?: ReactNode;
  elementWrapperRef?: RefObject<View | null>;
}
