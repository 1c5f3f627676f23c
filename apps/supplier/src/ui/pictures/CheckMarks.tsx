/*
 * Draws the two states of a round check mark in the same box of 20, so that swapping them doesn't
 * shift the layout.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { color } from '../theme/color';

export const Checked = ({ size = 20 }) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Circle cx={10} cy={10} r={9.5} fill={color.theme} />
    <Path
      d="m5.5 10.4 3.1 3.1 6-6.4"
      stroke="#FFFFFF"
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);

/**
 * Half the stroke lies outside the radius, so the ring reaches 9 + 0.6 = 9.6 of the 10 available.
 */
export const Unchecked = ({ size = 20 }) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Circle cx={10} cy={10} r={9} fill="#FFFFFF" stroke="#CCCCCC" strokeWidth={1.2} />
  </Svg>
);
