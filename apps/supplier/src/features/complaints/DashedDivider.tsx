/*
 * Draws a dashed line in which a dash and its gap share width / len: 350 wide with 50 dashes gives
 * 5 + 2.
 */
import Svg, { Line } from 'react-native-svg';

interface Props {
  /** How many dashes share the width. */
  len: number;
  backgroundColor: string;
  width: number;
}

const gap = 2;

export const DashedDivider = ({ len, backgroundColor, width }: Props) => (
  <Svg width={width} height={1}>
    <Line
      x1={0}
      y1={0.5}
      x2={width}
      y2={0.5}
      stroke={backgroundColor}
      strokeDasharray={[width / len - gap, gap]}
    />
  </Svg>
);
