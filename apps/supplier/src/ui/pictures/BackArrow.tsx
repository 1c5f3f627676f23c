/*
 * Draws the arrow as one open stroke in a box of 12 by 21, which scales to the given width and
 * height.
 */
import Svg, { Path } from 'react-native-svg';

interface Props {
  width?: number;
  height?: number;
  color?: string;
}

/** The arrow that leads back one screen. */
export const BackArrow = ({ width = 12, height = 21, color = '#333333' }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 12 21">
    <Path
      d="M10.5 1.5 1.5 10.5l9 9"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);
