/*
 * Draws the home tab's icons as SVG components without props. The outlined ones share the stroke
 * style in `line`; the others are filled shapes with details painted on top.
 */
import Svg, { Path, Rect } from 'react-native-svg';
import { color } from '../../ui/theme/color';

/**
 * `as const` keeps values such as 'round' as literal types, which the props of `Path` require. A
 * plain object would widen them to string.
 */
const line = {
  stroke: '#333333',
  strokeWidth: 1.5,
  strokeLinejoin: 'round',
  strokeLinecap: 'round',
  fill: 'none',
} as const;

export const PlaceIcon = () => (
  <Svg width={18} height={20} viewBox="0 0 18 20">
    <Path
      d="M9 1.5A6.5 6.5 0 0 0 2.5 8c0 4.8 6.5 10.5 6.5 10.5S15.5 12.8 15.5 8A6.5 6.5 0 0 0 9 1.5z"
      {...line}
    />
    <Path d="M9 10.2a2.2 2.2 0 1 0 0-4.4 2.2 2.2 0 0 0 0 4.4z" {...line} />
  </Svg>
);

export const MessageIcon = () => (
  <Svg width={18} height={20} viewBox="0 0 18 20">
    <Path d="M9 2a5.5 5.5 0 0 0-5.5 5.5V12L2 15h14l-1.5-3V7.5A5.5 5.5 0 0 0 9 2zM7 17.5h4" {...line} />
  </Svg>
);

export const SmallBillIcon = () => (
  <Svg width={16} height={16} viewBox="0 0 16 16">
    <Path d="M3 1.5h10v13l-2.5-1.5L8 14.5 5.5 13 3 14.5z" fill={color.theme} />
    <Path d="M5.5 5.5h5M5.5 8.5h5" stroke="#FFFFFF" strokeWidth={1.2} />
  </Svg>
);

/**
 * A corner radius of 20 on a square of 40 makes the background a full disc.
 */
export const ContractIcon = () => (
  <Svg width={40} height={40} viewBox="0 0 40 40">
    <Rect width={40} height={40} rx={20} fill="#E3F0FF" />
    <Path d="M13 10h10l5 5v15H13z" fill="#3D8BFF" />
    <Path d="M16.5 18h8M16.5 22h8M16.5 26h5" stroke="#FFFFFF" strokeWidth={1.6} strokeLinecap="round" />
  </Svg>
);

/**
 * Later shapes cover earlier ones. The last path repeats the two handles in green over their white
 * strokes, so that only the tick stays white.
 */
export const OrderIcon = () => (
  <Svg width={40} height={40} viewBox="0 0 40 40">
    <Rect width={40} height={40} rx={20} fill="#E1F6EA" />
    <Path d="M11 17h18l-2 12H13z" fill="#0DAF52" />
    <Path
      d="M15 17l3.5-6M25 17l-3.5-6M17 23l2.2 2.2 4-4.2"
      stroke="#FFFFFF"
      strokeWidth={1.8}
      strokeLinecap="round"
      fill="none"
    />
    <Path d="M15 17l3.5-6M25 17l-3.5-6" stroke="#0DAF52" strokeWidth={1.8} strokeLinecap="round" />
  </Svg>
);
