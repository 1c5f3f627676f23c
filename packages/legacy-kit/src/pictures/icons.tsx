/*
 * Draws a few icons as vectors and finds them by path in one table. Path data and stroke widths
 * are in units of each icon's `viewBox`, so lines grow thicker along with the icon. A name that is
 * not in the table gives `undefined`, and the table's type makes callers handle that.
 */
import type { ComponentType } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';

/** `color` replaces the icon's own colour. An icon fills its container and keeps its proportions. */
type Icon = ComponentType<{ color?: string }>;

/**
 * Without `fill: 'none'` SVG would fill the area inside an open path with black.
 */
const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
/**
 * The container sets the size: in a square of 36, a `viewBox` of 11 by 18 is drawn 22 wide and 36
 * high.
 */
const full = { width: '100%', height: '100%' } as const;

const BlackArrowLeft: Icon = ({ color = '#333333' }) => (
  <Svg viewBox="0 0 11 18" {...full}>
    <Path d="M9.5 1.5 2 9l7.5 7.5" stroke={color} strokeWidth={2} {...line} />
  </Svg>
);

const GreyArrowRight: Icon = ({ color = '#BBBBBB' }) => (
  <Svg viewBox="0 0 7 12" {...full}>
    <Path d="m1 1 5 5-5 5" stroke={color} strokeWidth={1.4} {...line} />
  </Svg>
);

/**
 * `color` changes only the disc; the cross on it stays white.
 */
const CloseCircle: Icon = ({ color = '#CCCCCC' }) => (
  <Svg viewBox="0 0 16 16" {...full}>
    <Circle cx={8} cy={8} r={8} fill={color} />
    <Path d="m5.4 5.4 5.2 5.2m0-5.2-5.2 5.2" stroke="#FFFFFF" strokeWidth={1.3} {...line} />
  </Svg>
);

const Search: Icon = ({ color = '#999999' }) => (
  <Svg viewBox="0 0 16 16" {...full}>
    <Circle cx={7} cy={7} r={5.3} stroke={color} strokeWidth={1.4} fill="none" />
    <Path d="m11 11 3.6 3.6" stroke={color} strokeWidth={1.4} {...line} />
  </Svg>
);

const WhiteChecked: Icon = ({ color = '#FFFFFF' }) => (
  <Svg viewBox="0 0 16 16" {...full}>
    <Path d="m2.5 8.5 3.8 3.8 7.2-8" stroke={color} strokeWidth={2} {...line} />
  </Svg>
);

const WhiteClose: Icon = ({ color = '#FFFFFF' }) => (
  <Svg viewBox="0 0 8 8" {...full}>
    <Path d="m1 1 6 6m0-6L1 7" stroke={color} strokeWidth={1.2} {...line} />
  </Svg>
);

/** The kit's own drawings, under the names that the remote folder gives them. */
export const icons: Record<string, Icon | undefined> = {
  '/icon/new/icon_black_arrow_left': BlackArrowLeft,
  '/icon/new/icon_grey_arrow_right': GreyArrowRight,
  '/icon/new/icon_close_circle': CloseCircle,
  '/icon/new/icon_search': Search,
  '/icon/new/icon_white_checked': WhiteChecked,
  '/icon/new/icon_white_close': WhiteClose,
};
